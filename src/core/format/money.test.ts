/*
 * Checks the money texts in both languages of the app. The catalogue is set up once; inBoth then
 * switches its shared locale and formats again, so that one row holds the Czech and the English
 * text of the same amount.
 */
import { setupI18n } from '@/core/language/setupI18n';
import { messageCatalogue } from '@/packages/foundation/services/messageCatalogue';
import { amountFormatter, currencyFormatter, simpleFormat } from './money';

beforeAll(setupI18n);

/**
 * Takes a function and not a text, because the unit is translated while the format runs. The
 * locale stays at 'en' afterwards.
 */
const inBoth = (format: () => string) =>
  ['cs', 'en'].map((language) => {
    messageCatalogue.locale = language;
    return format();
  });

it.each<[number | undefined, string | undefined, number | undefined, string, string]>([
  [1234.567, 'CZK', undefined, '1\u00a0234.57 Kč', '1\u00a0234.57 CZK'],
  [1234.567, 'CZK', 0, '1\u00a0235 Kč', '1\u00a0235 CZK'],
  [12.5, 'czk', undefined, '12.5 Kč', '12.5 CZK'],
  [13, 'Kč', undefined, '13 Kč', '13 KC'],
  [-1234567, 'czk', undefined, '-1\u00a0234\u00a0567 Kč', '-1\u00a0234\u00a0567 CZK'],
  [-123, 'czk', undefined, '-123 Kč', '-123 CZK'],
  [-0.001, 'czk', undefined, '0 Kč', '0 CZK'],
  [
    123456789012,
    'czk',
    undefined,
    '123\u00a0456\u00a0789\u00a0012 Kč',
    '123\u00a0456\u00a0789\u00a0012 CZK',
  ],
  [1, 'sec', undefined, '1 sekunda', '1 second'],
  [3, 'sec', undefined, '3 sekundy', '3 seconds'],
  [5, 'sec', undefined, '5 sekund', '5 seconds'],
  [7, 'toString', undefined, '7', '7'],
  [undefined, undefined, undefined, '0', '0'],
  [NaN, 'czk', undefined, '', ''],
])('shows %s %s with %s decimals as %s and %s', (value, unit, digits, czech, english) => {
  expect(inBoth(() => simpleFormat({ value, unit }, digits))).toEqual([czech, english]);
});

// Math.ceil goes towards the greater number, so 1234.01 becomes 1235 but -99.5 becomes -99.
it.each([
  [{ amount: 1234.01, units: 'czk' }, undefined, '1\u00a0235 Kč', '1\u00a0235 CZK'],
  [{ amount: 1234.01, units: 'czk' }, Math.floor, '1\u00a0234 Kč', '1\u00a0234 CZK'],
  [{ amount: -99.5, units: 'czk' }, undefined, '-99 Kč', '-99 CZK'],
  [{ amount: 3, units: 'PC' }, undefined, '3', '3'],
  [undefined, undefined, '0', '0'],
])('rounds %j with %p to %s and %s', (quantity, round, czech, english) => {
  expect(inBoth(() => amountFormatter(quantity, round))).toEqual([czech, english]);
});

// The fraction is cut towards zero, and a missing or empty unit counts as CZK.
it.each([
  [{ value: '99.90' }, { value: 99, unit: 'CZK' }],
  [
    { value: -99.9, unit: 'EUR' },
    { value: -99, unit: 'EUR' },
  ],
  [{ unit: '' }, { value: 0, unit: 'CZK' }],
])('takes the whole part of %j', (amount, whole) => {
  expect(currencyFormatter(amount)).toEqual(whole);
});
