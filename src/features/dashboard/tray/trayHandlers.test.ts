/*
 * Presses a tray button in different states and compares the steps taken, in order, with the
 * expected list. The handler's callbacks and the spied analytics and navigation calls all write to
 * that list.
 */
import { TealiumHelper } from '@/core/analytics/tealiumHelper';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { TrayButtonsConfig } from './getTrayData';
import { createPressTrayItemHandler } from './trayHandlers';

afterEach(() => jest.restoreAllMocks());

// The state in the second column overrides the defaults, which are an ordinary tray, closed, with
// its account cards loaded.
it.each([
  ['account', {}, ['height', 'open', 'My account tray']],
  ['account', { isSubTrayOpen: true }, ['height', 'open']],
  ['account', { areAccountItemsLoaded: false }, ['height', 'load', 'open', 'My account tray']],
  ['account', { isExpandedTrayEnabled: true }, ['open', 'My account tray']],
  ['products', { isExpandedTrayEnabled: true }, ['height', 'close', 'Subscription']],
] as const)('a press on %s with %j: %j', (button, state, expected) => {
  // One shared list, so a step in the wrong order fails as surely as a missing one.
  const done: unknown[] = [];
  // Spied functions record their first argument, hence the screen name and the view name.
  const note = (step: unknown) => void done.push(step);
  jest.spyOn(TealiumHelper, 'trackView').mockImplementation(note);
  jest.spyOn(navigationAdapter, 'navigate').mockImplementation(note);
  const press = createPressTrayItemHandler({
    isExpandedTrayEnabled: false,
    isSubTrayOpen: false,
    areAccountItemsLoaded: true,
    loadAccountItems: () => note('load'),
    setTrayHeight: () => note('height'),
    ...state,
  });
  press(
    TrayButtonsConfig[button],
    () => note('open'),
    () => note('close'),
  );
  expect(done).toEqual(expected);
});
