/*
 * Checks the pause between payments, the split of the time left and the reading of dates, all
 * against a fixed clock.
 */
import { dayjs } from '@/packages/foundation/services/dateLibrary';
import {
  dateExpireIn,
  getIsEligibleForPayment,
  now,
  nowConfig,
  nowWithShift,
  parseDate,
  toDateText,
} from './clock';

beforeEach(() => {
  // The month 2 is March. Whole seconds matter, since the text of a Date drops milliseconds and
  // could not be read back exactly.
  nowConfig.mockNow = dayjs(new Date(2024, 2, 5, 14, 3, 2));
});
afterEach(() => {
  delete nowConfig.mockNow;
});

/**
 * Negative minutes give a time ahead.
 */
const ago = (minutes: number) => now().subtract(minutes, 'minute');

it.each([
  ['no payment', undefined, true],
  ['a payment 30 minutes ago', 30, false],
  ['a payment 31 minutes ago', 31, true],
])('after %s lets the user pay: %s', (_, minutes, isEligible) => {
  expect(getIsEligibleForPayment(minutes && ago(minutes).toDate().toString())).toBe(isEligible);
});

// The 1505 minutes are 1440 + 60 + 5. Without a whole day there are no days, and a past time
// leaves nothing.
it.each([
  [25 * 60 + 5, { days: 1, hours: 1, minutes: 5 }],
  [60, { hours: 1, minutes: 0 }],
  [24 * 60, { days: 1, hours: 0, minutes: 0 }],
  [-5, {}],
])('splits %s minutes left', (minutes, left) => {
  expect(dateExpireIn(ago(-minutes))).toEqual(left);
});

it('reads back every text that it or the platform writes', () => {
  const time = now().valueOf();
  expect(parseDate(toDateText(now())).valueOf()).toBe(time);
  expect(parseDate(now().toDate().toString()).valueOf()).toBe(time);
  // Even without a shift the result lies one second ahead.
  expect(parseDate(nowWithShift(0, 0, 0)).valueOf()).toBe(time + 1000);
});
