/*
 * Presses each way out of the sheet in turn and checks which callback answers.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { Logout } from './Logout';

it('logs out only who confirms it', () => {
  // One list shared by the three callbacks records their order as well as their number.
  const calls: string[] = [];
  render(
    <Logout
      isVisible
      toggleModal={() => calls.push('toggle')}
      closeModal={() => calls.push('close')}
      logout={() => calls.push('log out')}
    />,
  );
  fireEvent.press(screen.getByText('logout_cancel_button'));
  fireEvent.press(screen.getByTestId('sheet-close'));
  // Neither cancelling nor the cross has logged out so far.
  expect(calls).toEqual(['toggle', 'close']);
  fireEvent.press(screen.getByText('logout_button'));
  expect(calls).toEqual(['toggle', 'close', 'log out']);
});
