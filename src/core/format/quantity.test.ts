/*
 * Checks the formatters for amounts as the services send them, and the guard in front of rounding.
 * The expected texts are Czech, so the locale is set before each test on the catalogue that all of
 * them share.
 */
import { setupI18n } from '@/core/language/setupI18n';
import { messageCatalogue } from '@/packages/foundation/services/messageCatalogue';
import { localizeValue } from './localizeValue';
import { formatUnitOfMeasurement, quantityFormatter, roundQuantity } from './quantity';

beforeAll(setupI18n);
beforeEach(() => (messageCatalogue.locale = 'cs'));

// The unit is lowercased before the lookup, so 'PC' finds none here, as the table has no 'pc'. A
// missing amount counts as 0, but a text that is no number gives NaN.
it.each([
  [{ amount: 12.5, units: 'MIN' }, '12.5', 'units_minutes', 12.5],
  [{ amount: '30', units: 'Kč' }, '30', 'units_kc', 30],
  [{ amount: 5, units: 'PC' }, '5', '', 5],
  [{ amount: 'many' }, 'NaN', '', NaN],
  [undefined, '0', '', 0],
])('formats %j', (quantity, value, units, numberValue) => {
  expect(quantityFormatter(quantity)).toEqual({ value, units, numberValue });
});

// The value -1 means unlimited and replaces the unit as well.
it.each([
  [{ value: 250, unit: 'Mbps' }, '250 Mb/s'],
  [{ value: 1, unit: 'gbps' }, '1 Gb/s'],
  [{ value: 20, unit: 'GB' }, '20 GB'],
  [{ value: -1, unit: 'Mbps' }, 'Neomezeně'],
  [{ value: NaN, unit: 'Mbps' }, ''],
  [{ value: 5, unit: '' }, ''],
  [undefined, ''],
])('shows %j as "%s"', (quantity, text) => {
  expect(formatUnitOfMeasurement(quantity)).toBe(text);
});

// Here units are looked up as they are written, so 'PC' is known and 'pc' is not. Data goes
// through megabytes first: 0.5 GB are 512 MB, less than 1024, and stay in MB.
it.each([
  [{ amount: 90, units: 'PC' }, '90', 'ks'],
  [{ amount: 43.6, units: 'MIN' }, '43', 'min'],
  [{ amount: 2048, units: 'MB' }, '2', 'GB'],
  [{ amount: 0.5, units: 'GB' }, '512', 'MB'],
  [{ units: 'GB' }, '0', 'MB'],
  [{ amount: 5, units: 'pc' }, '5', ''],
  [undefined, '0', ''],
])('localizes %j', (quantity, value, unit) => {
  expect(localizeValue(quantity)).toEqual({ value, unit });
});

it('rounds only what is a quantity', () => {
  expect(roundQuantity({ value: 1.9, unit: 'CZK' })).toEqual({ value: 1, unit: 'CZK' });
  expect(roundQuantity({ value: 1.1, unit: 'CZK' }, Math.ceil)).toEqual({ value: 2, unit: 'CZK' });
  expect([{ value: '1', unit: 'CZK' }, { value: 1 }, null].map((it) => roundQuantity(it))).toEqual([
    undefined,
    undefined,
    undefined,
  ]);
});
