/*
 * Pins which texts shownValue rewrites as dates and which it returns unchanged.
 */
import { shownValue } from './shownValue';

it.each([
  ['2024-05-31', '31. 5. 2024'],
  ['2024-05-31T10:00:00Z', '31. 5. 2024'],
  ['20240531T120000+0200', '31. 5. 2024'],
  ['2024-05', '1. 5. 2024'],
  ['2025', '1. 1. 2025'],
])('writes %s as %s', (value, shown) => expect(shownValue(value)).toBe(shown));

// 12345678 fits the date pattern as 1234-56-78, but month 56 fails the calendar check.
it.each(['12345678', '2024-02-30', '777123456', '1200 Kč', 'Unlimited', ''])(
  'leaves "%s" as it stands',
  (value) => expect(shownValue(value)).toBe(value),
);
