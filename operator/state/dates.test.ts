/*
 * Checks, under a faked clock, that billing periods and their ISO form follow Prague days and
 * clock changes.
 */
import { billingPeriod, describePeriod } from './dates';

afterEach(() => jest.useRealTimers());

// At 23:00 UTC on 31 December it is already 1 January in Prague, so the second case expects
// January.
test.each([
  ['2025-12-31T22:59:00Z', 1, 0, '2025-12-01T00:00:00+01:00', '2025-12-31T23:59:59+01:00'],
  ['2025-12-31T23:00:00Z', 1, 0, '2026-01-01T00:00:00+01:00', '2026-01-31T23:59:59+01:00'],
  ['2024-03-31T12:00:00Z', 1, 0, '2024-03-01T00:00:00+01:00', '2024-03-31T23:59:59+02:00'],
  ['2024-03-31T12:00:00Z', 1, 1, '2024-02-01T00:00:00+01:00', '2024-02-29T23:59:59+01:00'],
  ['2026-01-27T12:00:00Z', 28, 0, '2025-12-28T00:00:00+01:00', '2026-01-27T23:59:59+01:00'],
])('at %s, the period from day %d, %d back', (now, day, back, startDateTime, endDateTime) => {
  jest.useFakeTimers({ now: new Date(now) });
  expect(describePeriod(billingPeriod(day, back))).toEqual({ startDateTime, endDateTime });
});
