/*
 * Checks, for each overlay type, that visibility follows the owner alone, including when it
 * changes its mind before the layer has appeared.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { StatusBar } from 'react-native';

import { renderWithProviders } from '@/testing/render';
import { KROverlay, OverlayTypes } from './KROverlay';

// The layer opens from a timer of zero milliseconds, so the test must decide when it runs.
jest.useFakeTimers();

it.each(Object.values(OverlayTypes))('shows as %s for as long as its owner says', (type) => {
  const actions = { onClosePress: jest.fn(), onButtonPress: jest.fn() };
  const overlay = (isVisible: boolean) => (
    <KROverlay
      type={type}
      isVisible={isVisible}
      title="Gift"
      description="For you"
      image={{ uri: 'gift.png' }}
      buttonTitle="Unwrap"
      {...actions}
    />
  );
  renderWithProviders(overlay(false));
  screen.rerender(overlay(true));
  // Hidden again before that timer has fired: it must be cancelled, or the layer would open after
  // its owner had closed it.
  screen.rerender(overlay(false));
  act(() => jest.runOnlyPendingTimers());
  expect(screen.queryByText('Gift')).toBeNull();
  expect(screen.UNSAFE_queryByType(StatusBar)).toBeNull();

  screen.rerender(overlay(true));
  act(() => jest.runOnlyPendingTimers());
  fireEvent.press(screen.getByRole('button', { name: 'spoken_close' }));
  fireEvent.press(screen.getByText('Unwrap'));
  expect(actions.onClosePress).toHaveBeenCalledTimes(1);
  expect(actions.onButtonPress).toHaveBeenCalledTimes(1);
  // Neither press hides the overlay, as `isVisible` is still true.
  expect(screen.getByText('Gift')).toBeOnTheScreen();
});
