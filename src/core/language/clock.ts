import { dayjs, readDay, type DateInput } from '@/packages/foundation/services/dateLibrary';

type DateValue = ReturnType<typeof dayjs>;

/** A fixed current time, for tests. */
export const nowConfig: { mockNow?: DateValue } = {};

export const now = () => nowConfig.mockNow?.clone() ?? dayjs();

/** The day that it is at the operator's, to compare with the days that it names. */
export const today = () => readDay(now().toISOString());

/** Also reads what a date object gives as its text, whose zone name in brackets not every engine takes. */
export const parseDate = (date: DateInput) =>
  dayjs(typeof date === 'string' ? date.replace(/ \(.*\)$/, '') : date);

/** Like "Tue Mar 05 2024 14:03:02 GMT+0100", in English whatever the app's language. */
export const toDateText = (date: DateValue) =>
  date.locale('en').format('ddd MMM DD YYYY HH:mm:ss [GMT]ZZ');

export const dateToString = (date: DateValue) => date.format('YYYY-MM-DDTHH:mm:ssZ');

export const formatDate = (date?: DateInput) => (date ? readDay(date).format('YYYY-MM-DD') : '');

export const calculateHourDifference = (date: DateInput) => dayjs().diff(date, 'hour');

export const toMinutes = (hours: number, minutes: number) => 60 * hours + minutes;

export function getCurrentTimeInMins() {
  const time = now();
  return toMinutes(time.hour(), time.minute());
}

export const nowWithShift = (days: number, hours: number, minutes: number) =>
  dateToString(now().add(days, 'day').add(hours, 'hour').add(minutes, 'minute').add(1, 'second'));

interface TimeLeft {
  days?: number;
  hours?: number;
  minutes?: number;
}

/** The time left until a date, without the larger units that are not reached. */
export function dateExpireIn(date?: DateInput, from: DateInput = now()): TimeLeft | undefined {
  if (!date) {
    return undefined;
  }
  const total = dayjs(date).diff(from, 'minute');
  const hours = Math.floor(total / 60);
  const days = Math.floor(hours / 24);
  return {
    ...(total > 0 && { minutes: total % 60 }),
    ...(hours > 0 && { hours: hours % 24 }),
    ...(days > 0 && { days }),
  };
}

const PAYMENT_WINDOW_MINUTES = 30;

/** A payment counts as on its way for half an hour; until then no second one may start. */
export const getIsEligibleForPayment = (lastPayment?: DateInput) =>
  !lastPayment || now().diff(parseDate(lastPayment), 'minute') > PAYMENT_WINDOW_MINUTES;
