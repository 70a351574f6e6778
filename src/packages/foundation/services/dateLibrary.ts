import dayjs, { type ConfigType, type Dayjs } from 'dayjs';
import czech from 'dayjs/locale/cs';
import advancedFormat from 'dayjs/plugin/advancedFormat';

dayjs.extend(advancedFormat);

const monthsAfterDay =
  'ledna_února_března_dubna_května_června_července_srpna_září_října_listopadu_prosince'.split('_');
const monthsAlone = czech.months as string[];

/** Czech inflects a month that follows the number of the day: březen, but 5. března. */
const months = (date: Dayjs, pattern: string) =>
  (/[D\d]\.?\s*MMMM/.test(pattern) ? monthsAfterDay : monthsAlone)[date.month()] ?? '';

// The library also takes a function for the months, which its types leave out.
dayjs.locale({ ...czech, months: months as unknown as string[] }, undefined, true);

export { dayjs };
export type DateInput = ConfigType;

const HOUR = 3_600_000;

/** The clocks change on the last Sunday of March and of October, at one o'clock UTC. */
function changeOfClocks(year: number, month: number) {
  const lastDay = new Date(Date.UTC(year, month + 1, 0, 1));
  return lastDay.getTime() - lastDay.getUTCDay() * 24 * HOUR;
}

/** Worked out by hand, so that it needs no time zone data of the phone's engine. */
function czechClock(time: number) {
  const year = new Date(time).getUTCFullYear();
  const isSummer = time >= changeOfClocks(year, 2) && time < changeOfClocks(year, 9);
  return new Date(time + (isSummer ? 2 : 1) * HOUR);
}

const withZone = /T[\d:.]+(Z|[+-]\d\d:?\d\d)$/;

/**
 * The start of the day that a date names. A text with a time zone comes from the operator and means
 * the day that it is in Czechia then, wherever the phone is. The result is a day of the phone's
 * calendar, to count with and to write; it is not the moment that was given.
 */
export function readDay(date: DateInput) {
  const moment = dayjs(date);
  if (typeof date !== 'string' || !withZone.test(date)) return moment.startOf('day');
  const clock = czechClock(moment.valueOf());
  return dayjs(new Date(clock.getUTCFullYear(), clock.getUTCMonth(), clock.getUTCDate()));
}

const timeOfDay = /[Hhkms]/;

/**
 * Writes a date in the current language: a day as `readDay` reads it, a time of day by the phone's
 * clock. Accepts Y for the year beside the tokens of the library, which reads it as a time zone.
 */
export const formatWithPattern = (date: DateInput, pattern: string) =>
  (timeOfDay.test(pattern) ? dayjs(date) : readDay(date))
    .locale(dayjs.locale())
    .format(pattern.replace(/Y+/g, (year) => (year === 'Y' ? 'YYYY' : year)));
