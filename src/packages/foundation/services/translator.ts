import type { TranslateOptions } from 'i18n-js';

import type { KeyOrText } from '@/i18n/textKey';
import { messageCatalogue } from './messageCatalogue';

export type { TranslateOptions };
export type PlaceHolders = readonly (string | number | null | undefined)[] | string | number;

const positionalMarker = /%(\d+)\$s/g;

function fillPositions(text: string, placeHolders: PlaceHolders) {
  const values = Array.isArray(placeHolders) ? placeHolders : [placeHolders];
  return values.length === 0
    ? text
    : text.replace(positionalMarker, (_, position) => String(values[Number(position) - 1] ?? ''));
}

/** In Czech no line ends with a one-letter word, or after the day or the month of a date. */
const isBound = (word: string) => /(^|[(„])[aikosuvz]$|\d\.$/i.test(word);

const bindWords = (text: string) =>
  messageCatalogue.locale === 'cs'
    ? text.replace(/(\S*) (?=\S)/g, (same, word) => (isBound(word) ? `${word}\u00a0` : same))
    : text;

/** A key without an entry comes back unchanged: callers also pass amounts and finished texts. */
function translate<Key extends string>(
  key: KeyOrText<Key> | number,
  placeHolders: PlaceHolders = [],
  options?: TranslateOptions,
): string {
  const text: unknown = messageCatalogue.t(String(key), options);
  return bindWords(fillPositions(typeof text === 'string' ? text : String(key), placeHolders));
}

export const Translator = { translate };
