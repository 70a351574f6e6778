/*
 * Checks the retry press and the way a given style takes over.
 */
import { render, screen, userEvent } from '@testing-library/react-native';

import { ErrorScreen } from './ErrorScreen';

it('offers to try again and hands back what it was given', async () => {
  const onPress = jest.fn();
  render(<ErrorScreen text="No bills" textButton="Once more" onPress={onPress} extraInfo={7} />);
  expect(screen.getByText('No bills')).toBeVisible();
  await userEvent.press(screen.getByRole('button', { name: 'Once more' }));
  // The press passes on `extraInfo` alone, not the touch event.
  expect(onPress).toHaveBeenCalledWith(7);
});

it("gives up its own look for the caller's style", () => {
  render(<ErrorScreen style={{ flex: 1 }} testID="error" />);
  expect(screen.getByTestId('error')).toHaveStyle({ flex: 1 });
  // The panel's height of 700 is gone, so the style replaces and does not merge.
  expect(screen.getByTestId('error')).not.toHaveStyle({ height: 700 });
});
