/*
 * Pushes status bar requests onto the real stack, leaves the top screen by the back button or the
 * close action, and counts how often translucency is asked for again. Both the merge of the
 * requests and the restoring happen later than the call, so each step is followed by a short wait.
 */
import { Platform, StatusBar, type StatusBarProps } from 'react-native';

import { handleStatusBar, onClosePress } from './statusBar';

const translucent: StatusBarProps = { barStyle: 'light-content', translucent: true };
const plain: StatusBarProps = { barStyle: 'dark-content', translucent: false };

const nextTurn = () => new Promise((resolve) => setTimeout(resolve, 5));
/**
 * This way restores only if exactly one entry has the current look.
 */
const leaveByBack = (clears = true) => handleStatusBar(true, clears);
/**
 * This way takes the first entry with the current look, however many there are.
 */
const leaveByClose = (clears = true) => onClosePress(jest.fn(), true, clears)();

afterEach(() => jest.restoreAllMocks());

type Case = [string, 'android' | 'ios', StatusBarProps[], () => unknown, number];

// Requests stand oldest first. With two plain ones over a translucent one, both match the current
// look: back finds two and does nothing, while closing takes the first, at index 1, and restores
// for index 0. A single screen has nothing below it, so nothing is restored.
it.each<Case>([
  ['back to a translucent screen', 'android', [translucent, plain], leaveByBack, 1],
  ['closing towards one', 'android', [translucent, plain], leaveByClose, 1],
  ['back to a plain screen', 'android', [{ ...plain, barStyle: 'default' }, plain], leaveByBack, 0],
  ['back from the only screen', 'android', [plain], leaveByBack, 0],
  ['back when two screens look alike', 'android', [translucent, plain, plain], leaveByBack, 0],
  ['closing when two look alike', 'android', [translucent, plain, plain], leaveByClose, 1],
  ['a screen that must not', 'android', [translucent, plain], () => leaveByClose(false), 0],
  ['back on iOS', 'ios', [translucent, plain], leaveByBack, 0],
])('restores translucency or not: %s', async (_, os, requests, leave, times) => {
  jest.replaceProperty(Platform, 'OS', os);
  const setTranslucent = jest.spyOn(StatusBar, 'setTranslucent').mockReturnValue();
  // Where a request leaves something open, the platform's own default counts.
  const entries = requests.map((request) =>
    StatusBar.pushStackEntry({ backgroundColor: 'white', ...request }),
  );
  // The current look is known only once the merge has been applied.
  await nextTurn();
  leave();
  await nextTurn();
  expect(setTranslucent).toHaveBeenCalledTimes(times);
  // The stack outlives a test, so entries left here would count in the next case.
  entries.forEach((entry) => StatusBar.popStackEntry(entry));
  await nextTurn();
});

it('closes a screen without a close action quietly', () => {
  expect(onClosePress(undefined, false, true)).not.toThrow();
});
