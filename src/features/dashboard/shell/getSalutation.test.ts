/*
 * Fixes the clock through nowConfig.mockNow and checks the greeting on both sides of several slot
 * bounds. The mocked time is deleted after the last case.
 */
import { nowConfig } from '@/core/language/clock';
import { dayjs } from '@/packages/foundation/services/dateLibrary';
import { getSalutation } from './getSalutation';

afterAll(() => delete nowConfig.mockNow);

it.each([
  ['04:59', '0500'],
  ['05:00', '0830'],
  ['08:30', '1200'],
  ['12:59', '1300'],
  ['21:59', '2200'],
  ['23:59', '2400'],
])('greets at %s as until %s', (time, until) => {
  nowConfig.mockNow = dayjs(`2026-03-05T${time}`);
  expect(getSalutation()).toBe(`dashboard_salut_till_${until}`);
});
