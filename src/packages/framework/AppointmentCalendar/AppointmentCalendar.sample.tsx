/*
 * Shows the calendar once with days to choose from and once in its loading state.
 */
import type { Sample } from '@/packages/foundation/sample';
import { dayjs } from '@/packages/foundation/services/dateLibrary';
import { AppointmentCalendar } from './AppointmentCalendar';

/**
 * Days are counted from today, so they never fall before the calendar's first selectable day; the
 * one 20 days ahead ends the range.
 */
const dates = Object.fromEntries(
  [1, 2, 20].map((days) => [
    dayjs().add(days, 'day').toISOString(),
    ['9:00', '10:30', '13:00', '16:15'],
  ]),
);

export const Loaded: Sample = ({ report }) => (
  <AppointmentCalendar dates={dates} onDateOrTimeChange={report('onDateOrTimeChange')} />
);

export const Loading: Sample = () => <AppointmentCalendar isLoading />;
