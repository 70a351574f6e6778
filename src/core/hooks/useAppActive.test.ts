/*
 * Checks that afterSeeing counts only unbroken time in front of the user. Fake timers move the
 * clock, while two helpers cover the app and return the function that uncovers it.
 */
import { Alert, AppState } from 'react-native';

import { showAlert } from '@/platform/alert';
import { afterSeeing } from './useAppActive';

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

function switchTo(state: 'active' | 'background') {
  // Set before the listeners run, because isInFront reads the current state and not their
  // argument.
  AppState.currentState = state;
  jest.mocked(AppState.addEventListener).mock.calls.forEach(([, listener]) => listener(state));
}

function coverByAlert() {
  const { calls } = jest.spyOn(Alert, 'alert').mock;
  showAlert('Offline');
  // Presses the first button of the latest box, as the user would to close it.
  return () => calls.at(-1)![2]![0]!.onPress!();
}

function coverByOtherApp() {
  switchTo('background');
  return () => switchTo('active');
}

it.each([
  ['a message box', coverByAlert],
  ['another app', coverByOtherApp],
])('counts no second under %s', (_, cover) => {
  jest.spyOn(AppState, 'addEventListener');
  const leave = jest.fn();
  afterSeeing(leave, 5_000);
  jest.advanceTimersByTime(4_000);
  const uncover = cover();
  jest.advanceTimersByTime(60_000);
  uncover();
  // The four seconds before the cover are lost, so the full five have to pass again.
  jest.advanceTimersByTime(4_999);
  expect(leave).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  expect(leave).toHaveBeenCalledTimes(1);
});

it('waits for no message box that the phone has dropped as the app was left', () => {
  const leave = jest.fn();
  coverByAlert();
  switchTo('background');
  afterSeeing(leave, 5_000);
  // This one comes too late, and is dropped as well.
  coverByAlert();
  switchTo('active');
  // If either box still counted as open, no timer would start and leave would not be called.
  jest.advanceTimersByTime(5_000);
  expect(leave).toHaveBeenCalledTimes(1);
});
