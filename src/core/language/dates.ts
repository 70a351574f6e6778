/*
 * Turns dates into texts and counts the time between them. Calendar texts come out of
 * formatWithPattern; the pattern is either fixed here through inFormat or looked up as a
 * translation by getDateWithFormat, so that even the order of day and month can follow the
 * language.
 */
import {
  dayjs,
  formatWithPattern,
  readDay,
  type DateInput,
} from '@/packages/foundation/services/dateLibrary';
import { Translator } from '@/packages/foundation/services/translator';
import { capitalizeFirst, padStartWithZeros } from './text';

type DateFormatKey =
  | 'short_date'
  | 'long_date'
  | 'long_date_unified'
  | 'long_date_unified_with_spaces'
  | 'long_date_with_year'
  | 'day_of_month'
  | 'long_day_of_month';

const inFormat = (pattern: string) => (date: DateInput) => formatWithPattern(date, pattern);

/**
 * A dayjs object comes back as it is, not as a copy; other input goes through readDay.
 */
export const getMomentDate = (date: DateInput) => (dayjs.isDayjs(date) ? date : readDay(date));
export const getMomentDateWithFormat = formatWithPattern;

export const getDateWithFormat = (date: DateInput, key: DateFormatKey) =>
  formatWithPattern(date, Translator.translate(key));
export const getShortDate = (date: DateInput) => getDateWithFormat(date, 'short_date');
export const getShortDateWithFullYearUnified = (date: DateInput = '') =>
  date ? getDateWithFormat(date, 'long_date_unified') : '';

export const getLongDate = inFormat('DD MMMM');
export const getShortDateWithDateOrder = inFormat('Do MMMM');
export const getLongDateWithYear = inFormat('Do MMMM YYYY');
export const getMonth = (date: DateInput) => capitalizeFirst(formatWithPattern(date, 'MMMM'));
/** For the middle of a sentence, where Czech writes it small. */
export const getMonthInSentence = inFormat('MMMM');
export const getShorterMonth = inFormat('MMM');
export const getYear = inFormat('YYYY');
export const getMonthAndYear = inFormat('MMMM, YYYY');
/**
 * Adding a month stops at the end of a shorter one, so 31 January 2024 gives 29 February and no
 * month is skipped.
 */
export const getNextFullMonth = (date: DateInput) =>
  formatWithPattern(readDay(date).add(1, 'month'), 'MMMM');
export const getShortDateWithFullYear = inFormat('DD.M.YYYY');
export const getDateWithPeriods = inFormat('D. M. Y');
export const getTimePeriod = (start: DateInput, end: DateInput) =>
  `${formatWithPattern(start, 'DD MMM')} - ${formatWithPattern(end, 'DD MMM')}`;

export const addDaysToDate = (date: DateInput, days: number) => readDay(date).add(days, 'day');
/**
 * Whole days only, cut toward zero: 36 hours ahead gives 1, and 12 hours ahead gives 0.
 */
export const getRemainingDays = (date: DateInput) => dayjs(date).diff(dayjs(), 'day');
/**
 * Positive when a is the later of the two.
 */
export const getDaysBetween = (a: DateInput, b: DateInput) => dayjs(a).diff(b, 'day');

/** The time until a date as hours, minutes and seconds; the hours go past 24. */
export function calculateTimeDifference(date: DateInput) {
  const seconds = Math.floor(dayjs(date).diff(dayjs()) / 1000);
  // The % operator keeps a minus sign, so 3600 is added to bring the rest into 0 to 3599. With
  // 93784 seconds left the rest is 184, which gives 26:03:04; with -3600 it is 0, which gives
  // -1:00:00.
  const inHour = ((seconds % 3600) + 3600) % 3600;
  return [Math.floor(seconds / 3600), Math.floor(inHour / 60), inHour % 60]
    .map((part) => padStartWithZeros(part))
    .join(':');
}
