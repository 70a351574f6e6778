const DAY = 24 * 60 * 60 * 1000;

/** A moment as seen from now, so that what is due soon stays due soon whenever this runs. */
export const timeFromNow = (days: number) => new Date(Date.now() + days * DAY).toISOString();

export const dayFromNow = (days: number) => timeFromNow(days).slice(0, 10);

/** Whole months from today; a day that the month lacks becomes its last one. */
export const monthsFromNow = (months: number) => new Date(monthsAfter(dayFromNow(0), months));

/** The same day of another month, or that month's last one. */
export function monthsAfter(day: string, months: number) {
  const date = new Date(day);
  const [year, month] = [date.getUTCFullYear(), date.getUTCMonth() + months];
  const lastDay = new Date(Date.UTC(year, month + 1, 0)).getUTCDate();
  return new Date(Date.UTC(year, month, Math.min(date.getUTCDate(), lastDay)))
    .toISOString()
    .slice(0, 10);
}

export const dayAfter = (day: string, days: number) =>
  new Date(Date.parse(day) + days * DAY).toISOString().slice(0, 10);
