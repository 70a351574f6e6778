/*
 * Checks month layouts at their edges: four full weeks without a gap, six weeks after the longest
 * lead, a leap February.
 */
import { weeksOf } from './weeks';

it.each([
  ['2027-02-10', 4, 0, '2027-02-28'],
  ['2026-03-31', 6, 6, '2026-03-31'],
  ['2028-02-01', 5, 1, '2028-02-29'],
])('lays the month of %s out in %i weeks from weekday %i', (day, count, lead, last) => {
  const weeks = weeksOf(day);
  expect(weeks).toHaveLength(count);
  expect(weeks.flat().findIndex(Boolean)).toBe(lead);
  expect(weeks.flat().filter(Boolean).at(-1)).toBe(last);
});
