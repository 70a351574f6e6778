/*
 * Checks that a text with a time zone names its day in Czechia, and that a pattern with a time of
 * day follows the phone's clock instead.
 */
import { formatWithPattern } from './dateLibrary';

// The cases lie close to midnight and the clock changes: 22:30 UTC is 23:30 on 30 March 2024, but
// 00:30 of the next day one evening later.
it.each([
  ['a Czech midnight in winter', '2025-01-01T00:00:00+01:00', '2025-01-01'],
  ['the same, told in UTC', '2024-12-31T23:00:00.000Z', '2025-01-01'],
  ['the last second of a year', '2024-12-31T23:59:59+01:00', '2024-12-31'],
  ['a Czech midnight in summer', '2024-06-30T22:00:00Z', '2024-07-01'],
  ['a midnight in UTC', '2024-05-01T00:00:00.000Z', '2024-05-01'],
  ['an offset without a colon', '2024-05-01T00:00:00+0200', '2024-05-01'],
  ['a day alone', '2024-05-01', '2024-05-01'],
  ['a time without a zone', '2024-05-01T23:30:00', '2024-05-01'],
  ['the last evening of winter time', '2024-03-30T22:30:00Z', '2024-03-30'],
  ['the first night of summer time', '2024-03-31T22:30:00Z', '2024-04-01'],
  ['the last night of summer time', '2025-10-25T22:30:00Z', '2025-10-26'],
  ['the first evening of winter time', '2025-10-26T22:30:00Z', '2025-10-26'],
])('%s (%s) is the day %s', (_, time, day) => {
  expect(formatWithPattern(time, 'YYYY-MM-DD')).toBe(day);
});

it('a time of day is that of the phone, and so is the date beside it', () => {
  // Month 4 is May. Built from local time, the moment reads 23:30 in whatever zone the test runs.
  const time = new Date(2024, 4, 1, 23, 30).toISOString();
  expect(formatWithPattern(time, 'D. M. HH:mm')).toBe('1. 5. 23:30');
});
