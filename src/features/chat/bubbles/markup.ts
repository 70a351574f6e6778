/** A stretch of text that looks and behaves the same throughout. */
interface Run {
  text: string;
  isBold: boolean;
  href?: string;
}

const entities = new Map(
  Object.entries({ amp: '&', lt: '<', gt: '>', quot: '"', apos: "'", nbsp: '\u00a0' }),
);

const LAST_CODE_POINT = 0x10ffff;

const decode = (text: string) =>
  text.replace(/&(?:#(x[\da-f]+|\d+)|(\w+));/gi, (whole, code?: string, name = '') => {
    const point = Number(code && `0${code}`);
    if (point <= LAST_CODE_POINT) return String.fromCodePoint(point);
    return entities.get(name) ?? whole;
  });

const unspoken = /<(script|style)\b[^]*?(?:<\/\1>|$)/gi;
const tagOrText = /<(\/?)([a-z]\w*)([^<>]*)>|<?[^<]*/gi;

function readHref(attributes: string) {
  const [, ...forms] = /\shref\s*=\s*(?:"([^"]*)"|'([^']*)'|(\S+))/i.exec(attributes) ?? [];
  return decode(forms.join('')).replace('about:///', '') || undefined;
}

/** Keeps the links, bold type and line breaks of a text, and of all other tags only their words. */
export function parseMarkup(html: string): Run[] {
  const runs: Run[] = [];
  let isBold = false;
  let href: string | undefined;
  for (const [whole, slash, name, attributes = ''] of html
    .replace(unspoken, '')
    .matchAll(tagOrText)) {
    const tag = name?.toLowerCase();
    if (tag === 'a') href = slash ? undefined : readHref(attributes);
    else if (tag === 'b' || tag === 'strong') isBold = !slash;
    else if (tag === 'br' || (slash && (tag === 'p' || tag === 'li'))) {
      runs.push({ text: '\n', isBold });
    } else if (!tag && whole) runs.push({ text: decode(whole), isBold, href });
  }
  return runs;
}

/** A text without its markup, to be spoken. */
export const toPlainText = (html: string) =>
  parseMarkup(html)
    .map(({ text }) => text)
    .join('');

export const hasMarkup = (text: string) => text.includes('<a href=') || text.includes('<b>');
