/*
 * Renders ErrorScreen and checks which buttons and texts it shows for the props it gets.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { ErrorScreen } from './ErrorScreen';

/**
 * Maps each action prop to the test id of the button that it should bring.
 */
const buttons = {
  onRetryPress: 'retryButton',
  onGoBackPress: 'goBackButton',
  onClose: 'CloseIcon',
};

it('shows a button for each action that it is given, and no other', () => {
  render(<ErrorScreen />);
  for (const [action, testId] of Object.entries(buttons)) {
    const onPress = jest.fn();
    screen.rerender(<ErrorScreen {...{ [action]: onPress }} />);
    // getByRole throws unless exactly one button matches, so this also proves that no other action
    // is shown.
    fireEvent.press(screen.getByRole('button'));
    expect(onPress).toHaveBeenCalledTimes(1);
    expect(screen.getByTestId(testId)).toBeTruthy();
  }
});

it('has texts of its own, which a caller may replace or leave out', () => {
  render(<ErrorScreen />);
  // The fixed title of the screen and the default title of the status use the same key.
  expect(screen.getAllByText('error_message_short')).toHaveLength(2);
  expect(screen.getByText('error_general_title')).toBeTruthy();

  // An empty string is not undefined, so the default title stays away and only the screen's own
  // title remains.
  screen.rerender(<ErrorScreen title="" description="No plans" />);
  expect(screen.getAllByText('error_message_short')).toHaveLength(1);
  expect(screen.getByText('No plans')).toBeTruthy();
});
