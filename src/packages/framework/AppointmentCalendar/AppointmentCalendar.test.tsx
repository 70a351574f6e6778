/*
 * Checks which choices the calendar reports, and that it reports none of its own when the days
 * come late. The clock stands still at 10 March 2027, because the calendar takes today as its
 * earliest day.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { renderWithProviders } from '@/testing/render';
import { testIds } from '../testIds';
import { AppointmentCalendar } from './AppointmentCalendar';

jest.useFakeTimers({ now: new Date(2027, 2, 10) });

/**
 * One key has a time and the other does not; both must end up as plain days.
 */
const dates = { '2027-03-12T08:00:00': ['9:00', '10:30'], '2027-04-02': ['13:00'] };
const press = (text: string) => fireEvent.press(screen.getByText(text));

it('starts at the first day and tells each change within the range', () => {
  const told: string[] = [];
  renderWithProviders(
    <AppointmentCalendar
      dates={dates}
      onDateOrTimeChange={({ selectedDate, selectedTime }) =>
        told.push(`${selectedDate} ${selectedTime}`)
      }
    />,
    { language: 'cs' },
  );
  expect(screen.getByText('12. března')).toBeOnTheScreen();
  // The second "10:30" changes nothing and is not told. The 9th lies before today. The 11th can be
  // chosen but has no slots, so none are left on screen.
  ['10:30', '10:30', '9', '11'].forEach(press);
  expect(screen.queryByTestId(testIds.AppointmentCalendarTime)).toBeNull();

  fireEvent.press(screen.getByRole('button', { name: 'Další měsíc' }));
  // The last day with slots is 2 April, so there is no going beyond that month.
  expect(screen.getByRole('button', { name: 'Další měsíc' })).toBeDisabled();
  ['3', '2', '13:00'].forEach(press);
  // The first entry comes from mounting, before any press. The 3rd is missing because it lies
  // after the last day.
  expect(told).toEqual([
    '2027-03-12 ',
    '2027-03-12 10:30',
    '2027-03-11 ',
    '2027-04-02 ',
    '2027-04-02 13:00',
  ]);
});

it('chooses no day by itself when the days arrive later', () => {
  const told = jest.fn();
  renderWithProviders(<AppointmentCalendar isLoading onDateOrTimeChange={told} />);
  // The same instance receives the days, so its state still holds the empty choice from the first
  // display.
  screen.rerender(<AppointmentCalendar dates={dates} onDateOrTimeChange={told} />);
  expect(screen.getByText('12')).toBeOnTheScreen();
  expect(screen.queryByRole('radio', { checked: true })).toBeNull();
  expect(told).not.toHaveBeenCalled();
});
