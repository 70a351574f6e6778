/*
 * Checks the order and the search of the countries with Czech names, going through mapCountries
 * first so that the search runs on sorted input.
 */
import { filterBasedTextInput, mapCountries } from './countries';

const getEnumeration = ['Chile', 'Čad', 'Irsko', 'Dánsko', 'Curaçao', 'Hongkong'].map((name) => ({
  code: name,
  name,
  prodSpecCharValueUse: null,
}));
const countries = mapCountries({ getEnumeration }, 'cs');
/**
 * An empty text keeps all six, which lets the first test read the bare order.
 */
const find = (text: string) => filterBasedTextInput(countries, text).map(({ name }) => name);

test('countries follow the Czech alphabet', () => {
  expect(find('')).toEqual(['Curaçao', 'Čad', 'Dánsko', 'Hongkong', 'Chile', 'Irsko']);
});

test.each([
  ['SKO', ['Dánsko', 'Irsko']],
  ['čad ', ['Čad']],
  ['Atlantida', []],
])('"%s" finds %j', (text, names) => expect(find(text)).toEqual(names));
