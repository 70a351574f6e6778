/**
 * Turns a text with placeholders into an ordered list of plain pieces and links. The first step
 * only builds the catalogue keys of each link, numbered from 1 by position; the second looks them
 * up through the `translate` it is given.
 */
interface PlainPart {
  text: string;
}
interface UntranslatedLink {
  i18KeyText: string;
  i18KeyLink: string;
}
interface LinkPart extends PlainPart {
  link: string;
}

/** Cuts a text at its placeholders: the n-th stands for the link whose keys end in n. */
export const parseTextWithLinkUntranslated = (
  text: string,
  key: string,
  placeholder = '%1$s',
): (PlainPart | UntranslatedLink)[] =>
  text
    .split(placeholder)
    .flatMap((piece, index) => [
      ...(index > 0
        ? [{ i18KeyLink: `${key}_link${index}`, i18KeyText: `${key}_text${index}` }]
        : []),
      ...(piece ? [{ text: piece }] : []),
    ]);

/**
 * An omitted `placeholder` is passed on as undefined, so the default of the first step applies.
 * Plain parts go through untranslated, so `text` must be translated beforehand.
 */
export const parseTextWithLink = (
  text: string,
  key: string,
  translate: (key: string) => string,
  placeholder?: string,
): (PlainPart | LinkPart)[] =>
  parseTextWithLinkUntranslated(text, key, placeholder).map((part) =>
    'i18KeyLink' in part
      ? { text: translate(part.i18KeyText), link: translate(part.i18KeyLink) }
      : part,
  );
