/*
 * Presses the eye twice and expects the text to be shown, then hidden again.
 */
import { render, screen, userEvent } from '@testing-library/react-native';

import { PasswordInput } from './PasswordInput';

it('hides what is typed until the user wants to see it', async () => {
  render(<PasswordInput testID="password" />);
  // Looks the field up anew on each call, as a press changes its props.
  const isHidden = () => screen.getByTestId('password').props.secureTextEntry;
  expect(isHidden()).toBe(true);
  await userEvent.press(screen.getByRole('button', { name: 'spoken_show_password' }));
  expect(isHidden()).toBe(false);
  await userEvent.press(screen.getByRole('button', { name: 'spoken_hide_password' }));
  expect(isHidden()).toBe(true);
});
