import { dayjs, type DateInput } from '@/packages/foundation/services/dateLibrary';

/** A day in the form in which the calendar takes and tells days. */
export const toDayKey = (date?: DateInput) => dayjs(date).format('YYYY-MM-DD');

/** The days of a month in weeks from Monday; the places of its neighbours' days are empty. */
export function weeksOf(month: DateInput) {
  const first = dayjs(month).startOf('month');
  const lead = (first.day() + 6) % 7;
  const days = first.daysInMonth();
  return Array.from({ length: Math.ceil((lead + days) / 7) }, (_, week) =>
    Array.from({ length: 7 }, (_, weekday) => {
      const date = week * 7 + weekday - lead + 1;
      return date >= 1 && date <= days ? toDayKey(first.date(date)) : undefined;
    }),
  );
}
