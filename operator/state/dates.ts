const DAY = 24 * 60 * 60 * 1000;

/** A day as seen from today, so that what is due soon stays due soon whenever this runs. */
export const dayFromNow = (days: number) =>
  new Date(Date.now() + days * DAY).toISOString().slice(0, 10);
