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

/**
 * Writes a date in the current language. Accepts Y for the year beside the tokens of the library,
 * which reads a single Y as a time zone.
 */
export const formatWithPattern = (date: DateInput, pattern: string) =>
  dayjs(date)
    .locale(dayjs.locale())
    .format(pattern.replace(/Y+/g, (year) => (year === 'Y' ? 'YYYY' : year)));
