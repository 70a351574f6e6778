/*
 * Checks the home page through its public props: what a role changes in the header, and when a
 * pull starts a refresh. The pull is not played as touches; the handlers given to
 * `PanResponder.create` are caught and called directly.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import {
  PanResponder,
  type GestureResponderEvent,
  type PanResponderGestureState,
} from 'react-native';

import { renderWithProviders } from '@/testing/render';
import { Homepage } from './Homepage';

const texts = { userName: 'jana', headerTitle: 'Hello', subHeaderTitle: 'Log in' };

it('names the user only with a role, and only then lets the title be pressed', () => {
  const action = jest.fn();
  renderWithProviders(<Homepage {...texts} headerButtonAction={action} />);
  fireEvent.press(screen.getByText('Hello'));
  expect(action).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('Log in'));

  // The same mock goes on counting: one press on the link above and two here make three.
  screen.rerender(<Homepage {...texts} userRole="Payer" headerButtonAction={action} />);
  expect(screen.getByText('J', { includeHiddenElements: true })).toBeTruthy();
  fireEvent.press(screen.getByText('jana'));
  fireEvent.press(screen.getByText('Payer'));
  expect(action).toHaveBeenCalledTimes(3);
});

// The content follows at half the finger's way: 100 gives 50, short of the trigger of 60, and 140
// gives 70, past it. In the last row the running refresh keeps the gesture from being claimed.
it.each([
  [100, false, 0],
  [140, false, 1],
  [140, true, 0],
])('pulled by %i, refreshing %s, refreshes %i times', (dy, isRefreshing, times) => {
  const create = jest.spyOn(PanResponder, 'create');
  // The promise never settles, so the steps that follow a refresh do not run within the test.
  const onRefresh = jest.fn(() => new Promise(() => undefined));
  renderWithProviders(<Homepage {...texts} onRefresh={onRefresh} isRefreshing={isRefreshing} />);

  // The last call holds the handlers of the newest responder.
  const pan = create.mock.lastCall?.[0];
  const pull = [{} as GestureResponderEvent, { dx: 0, dy } as PanResponderGestureState] as const;
  if (pan?.onMoveShouldSetPanResponder?.(...pull)) pan.onPanResponderRelease?.(...pull);
  expect(onRefresh).toHaveBeenCalledTimes(times);
});
