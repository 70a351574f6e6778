/*
 * Checks how amounts are written in Czech and English, and that a day's number can be read back as
 * a number.
 */
import { dateCurrencyFromatter } from './dateCurrencyFromatter';
import { messageCatalogue } from './messageCatalogue';

const { currencyTransformer, dateFormats, dateTransformer } = dateCurrencyFromatter;

it.each<[string, Parameters<typeof currencyTransformer>, string]>([
  ['cs', [1234.5], '1 234,50'],
  ['cs', [799], '799'],
  ['cs', [9.5, 0], '9,5'],
  ['cs', [1234, 2, true, 'CZK'], '1 234,00 Kč'],
  ['cs', [1234, 0, true, 'Kč'], '1 234 Kč'],
  ['en', [1234.5, 2, true, 'CZK'], 'CZK 1,234.50'],
  ['en', ['unlimited'], 'unlimited'],
])('writes in %s the amount %j as %s', (language, amount, text) => {
  // The formatter reads the language from the shared catalogue at each call, so it must be set
  // first.
  messageCatalogue.locale = language;
  // Intl may separate groups with no-break spaces, which would not equal the plain ones typed
  // above.
  expect(currencyTransformer(...amount).replace(/\s/g, ' ')).toBe(text);
});

it('gives the number of the day', () => {
  expect(Number(dateTransformer('2024-03-05', dateFormats.dayNumber))).toBe(5);
});
