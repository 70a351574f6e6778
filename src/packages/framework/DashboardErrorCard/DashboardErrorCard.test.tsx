/*
 * Checks that the card shows its message and that its only button calls the handler once per
 * press.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { DashboardErrorCard } from './DashboardErrorCard';

it('says what failed and tries it again', () => {
  const errorHandler = jest.fn();
  render(<DashboardErrorCard errorText="No bills" errorHandler={errorHandler} />);
  expect(screen.getByText('No bills')).toBeTruthy();
  fireEvent.press(screen.getByRole('button'));
  expect(errorHandler).toHaveBeenCalledTimes(1);
});
