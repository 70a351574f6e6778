type Translate = (key: string, values?: (string | number)[]) => string;

let translate: Translate = (key) => key;

/** The catalogues live above this layer, which is handed the way to read them. */
export function setPlatformTranslator(given: Translate) {
  translate = given;
}

/** The text of a catalogue key, for the few things that this layer says by itself. */
export const platformText: Translate = (key, values) => translate(key, values);
