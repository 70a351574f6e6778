/*
 * Answers the operator's address search from the fixed list in `addresses`.
 */
import { json } from '../http/messages';
import type { Service } from '../http/routes';
import { addresses } from './addresses';

const MOST_FOUND = 10;

/**
 * NFD parts a letter from its accent, which is then dropped: "Vodičkova 5" gives "vodickova" and
 * "5".
 */
const wordsOf = (text: string) =>
  text
    .normalize('NFD')
    .replace(/\p{M}/gu, '')
    .toLowerCase()
    .split(/[^a-z0-9]+/)
    .filter(Boolean);

/** Every word that is sought has to begin some word of the address; accents don't matter. */
function search(text: string) {
  // Without any words `every` holds for each address, so an empty search returns the first ten.
  const sought = wordsOf(text);
  return addresses
    .filter(({ id: _id, ...parts }) => {
      // The postcode is added again without its blank, so that "11000" finds "110 00".
      const words = wordsOf(`${Object.values(parts).join(' ')} ${parts.postcode.replace(' ', '')}`);
      return sought.every((start) => words.some((word) => word.startsWith(start)));
    })
    .slice(0, MOST_FOUND);
}

export const addressRegister = (): Service => ({
  name: 'addresses',
  routes: [
    {
      method: 'GET',
      path: '/addresses/geographicAddress',
      operation: 'geographicAddress',
      answer: ({ url }) => json(search(url.searchParams.get('.fullText') ?? '')),
    },
  ],
});
