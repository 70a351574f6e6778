/*
 * Turns the text of a vCard file into contacts using regular expressions. Broken lines are joined
 * first, because the later search for properties works line by line; then the text is cut into
 * cards and each is searched for its names and numbers.
 */
import type { Contact } from './contract';

const unescape = (text = '') => text.replace(/\\(.)/g, '$1').trim();

/** Android writes names with accents as "=C4=8C". */
function decode(value: string, parameters: string) {
  if (!/QUOTED-PRINTABLE/i.test(parameters)) return value;
  try {
    // Percent signs already in the text are escaped first so that they survive: "=C4=8C" becomes
    // "%C4%8C" and then "Č", while "5%" stays "5%".
    return decodeURIComponent(value.replace(/%/g, '%25').replace(/=(?=[0-9A-F]{2})/gi, '%'));
  } catch {
    return value;
  }
}

/**
 * The optional prefix lets "item1.TEL" count as TEL.
 */
const valuesOf = (card: string, property: string) =>
  [...card.matchAll(new RegExp(`^(?:\\w+\\.)?${property}(;[^:\\n]*)?:(.*)$`, 'gim'))].map(
    ([, parameters = '', value = '']) => decode(value, parameters),
  );

/** The names and numbers in a vCard file, of those who have a number. */
export function readVCards(file: string): Contact[] {
  const unfolded = file.replace(/\r?\n[ \t]|=\r?\n(?==)/g, '');
  return unfolded
    .split(/^BEGIN:VCARD/im)
    .slice(1)
    .map((card, index) => {
      // The family name comes first in N; FN is used only when both parts are empty.
      const [family, given] = (valuesOf(card, 'N')[0] ?? '').split(';');
      return {
        recordID: String(index),
        givenName: unescape(given || (family ? '' : valuesOf(card, 'FN')[0])),
        familyName: unescape(family),
        phoneNumbers: valuesOf(card, 'TEL').map((number) => ({
          label: '',
          number: number.replace(/^tel:/i, '').trim(),
        })),
      };
    })
    .filter(({ phoneNumbers }) => phoneNumbers.length > 0);
}
