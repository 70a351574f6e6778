// A day is "YYYY-MM-DD" in the Czech calendar, whatever the zone of this machine; a time is ISO 8601.
const DAY = 24 * 60 * 60 * 1000;

const timeZone = 'Europe/Prague';
const calendar = new Intl.DateTimeFormat('sv', { timeZone, dateStyle: 'short' });
const zoneNames = new Intl.DateTimeFormat('en', { timeZone, timeZoneName: 'longOffset' });

export const dayOf = (time: string | number) => calendar.format(new Date(time));

export const dayAfter = (day: string, days: number) =>
  new Date(Date.parse(day) + days * DAY).toISOString().slice(0, 10);

/** The same day of another month, or that month's last one. */
export function monthsAfter(day: string, months: number) {
  const date = new Date(day);
  const [year, month] = [date.getUTCFullYear(), date.getUTCMonth() + months];
  const lastDay = new Date(Date.UTC(year, month + 1, 0)).getUTCDate();
  return new Date(Date.UTC(year, month, Math.min(date.getUTCDate(), lastDay)))
    .toISOString()
    .slice(0, 10);
}

/** "+01:00" or "+02:00" as a day begins. The clocks change only after midnight UTC. */
const offsetOn = (day: string) => zoneNames.format(new Date(day)).slice(-6);

/** The form in which a day is sent. */
export const midnightOf = (day: string) => `${day}T00:00:00${offsetOn(day)}`;

/** A moment as seen from now, so that what is due soon stays due soon whenever this runs. */
export const timeFromNow = (days: number) => new Date(Date.now() + days * DAY).toISOString();

export const dayFromNow = (days: number) => dayAfter(dayOf(Date.now()), days);

export const midnightInDays = (days: number) => midnightOf(dayFromNow(days));

export const midnightInMonths = (months: number) => midnightOf(monthsAfter(dayFromNow(0), months));

export type Period = { periodStart: string; periodEnd: string };

/** The first and last day of the running billing period, or of one so many months before it. */
export function billingPeriod(firstDay = 1, monthsAgo = 0): Period {
  const today = dayFromNow(0);
  const inThisMonth = today.slice(0, 8) + String(firstDay).padStart(2, '0');
  const periodStart = monthsAfter(inThisMonth, -monthsAgo - Number(inThisMonth > today));
  return { periodStart, periodEnd: dayAfter(monthsAfter(periodStart, 1), -1) };
}

/** From the first midnight to the last second. */
export const describePeriod = ({ periodStart, periodEnd }: Period) => ({
  startDateTime: midnightOf(periodStart),
  endDateTime: `${periodEnd}T23:59:59${offsetOn(dayAfter(periodEnd, 1))}`,
});
