const DAY = 24 * 60 * 60 * 1000;

/** A moment as seen from now, so that what is due soon stays due soon whenever this runs. */
export const timeFromNow = (days: number) => new Date(Date.now() + days * DAY).toISOString();

export const dayFromNow = (days: number) => timeFromNow(days).slice(0, 10);

/** Whole months from today; a day that the month lacks becomes its last one. */
export function monthsFromNow(months: number): Date {
  const today = new Date();
  const lastDay = new Date(
    Date.UTC(today.getUTCFullYear(), today.getUTCMonth() + months + 1, 0),
  ).getUTCDate();
  return new Date(
    Date.UTC(
      today.getUTCFullYear(),
      today.getUTCMonth() + months,
      Math.min(today.getUTCDate(), lastDay),
    ),
  );
}

export const dayAfter = (day: string, days: number) =>
  new Date(Date.parse(day) + days * DAY).toISOString().slice(0, 10);
