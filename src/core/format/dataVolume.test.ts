/*
 * Pins down how megabytes become a text, a unit and a number, and how gigabytes become comparable
 * megabytes.
 */
import { convertDataToMB, dataFormatter } from './dataVolume';

// Amounts are cut, not rounded: 1600 MB are 15.625 tenths of a GB, hence 1.5. From 1000 tenths on
// the decimal goes too, so 1509 tenths give 150.
it.each([
  [0, '0', 'units_mb', 0],
  [undefined, '0', 'units_mb', 0],
  ['', '0', 'units_mb', 0],
  [-1, '-1', 'units_mb', -1],
  [1023.9, '1023', 'units_mb', 1023],
  [1024, '1', 'units_gb', 1],
  ['1536.9', '1.5', 'units_gb', 1.5],
  [1600, '1.5', 'units_gb', 1.5],
  [100 * 1024 - 1, '99.9', 'units_gb', 99.9],
  [100 * 1024, '100', 'units_gb', 100],
  [150 * 1024 + 1000, '150', 'units_gb', 150],
  [5000 * 1024, '5000', 'units_gb', 5000],
  ['much', 'much', '', 0],
])('formats %s MB', (megabytes, value, units, numberValue) => {
  expect(dataFormatter(megabytes)).toEqual({ value, units, numberValue });
});

// An amount of -1 means unlimited and must not be multiplied.
it.each([
  [
    { amount: 1.5, units: 'gb' },
    { amount: 1536, units: 'MB' },
  ],
  [
    { amount: 'much', units: 'GB' },
    { amount: 0, units: 'MB' },
  ],
  [
    { amount: -1, units: 'GB' },
    { amount: -1, units: 'GB' },
  ],
  [
    { amount: 2, units: 'MIN' },
    { amount: 2, units: 'MIN' },
  ],
  [undefined, undefined],
])('converts %j to %j', (quantity, converted) => {
  expect(convertDataToMB(quantity)).toEqual(converted);
});
