/*
 * Tests the permission steps from the outside: rows are pressed by label, and the results are read
 * from the switches, the texts and the callbacks. The platform's permission module is mocked, so
 * each test decides what a check or a request answers. Most of the work behind a press is
 * asynchronous, so tests settle pending promises before they look at the outcome.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { TimelineEvents } from '@/packages/foundation/components/StepTimeline/steps';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import * as usageAccess from '@/platform/dataUsageAccess';
import { checkPermission, requestPermission } from '@/platform/permissions';
import { renderWithProviders } from '@/testing/render';
import type { PermissionEntry } from './permissionRows';
import { Permissions, type PermissionsProps } from './Permissions';
import { PermissionsProvider } from './PermissionsProvider';
import { SecondPermissionStep } from './SecondPermissionStep';

jest.mock('@/platform/permissions');
// Time stands still unless a test or the testing library advances it, so no animation or delay
// slows the run.
jest.useFakeTimers();

const request = jest.mocked(requestPermission);
/**
 * The key serves as the title too, so a test can find a row by its permission key.
 */
const entry = (key: string, more?: Partial<PermissionEntry>) => ({
  permissionsKey: key,
  title: key,
  ...more,
});
/**
 * An async act lets promises that are already resolved run their callbacks and applies the
 * resulting state updates.
 */
const settle = () => act(async () => undefined);
/**
 * Labels of the switches that are on, in screen order; the query gives an empty list when there
 * are none.
 */
const switchedOn = () =>
  screen.queryAllByRole('switch', { checked: true }).map(({ props }) => props.accessibilityLabel);

/**
 * Waits after rendering, so the rows have their initial state before a test presses them.
 */
async function show(list: PermissionEntry[], props?: PermissionsProps) {
  renderWithProviders(<Permissions permissionsProp={list} actionTitle1="Go on" {...props} />);
  await settle();
}

// Clearing forgets recorded calls but keeps implementations, so a test that depends on an answer
// must set it itself.
beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(LoggerManager, 'warn').mockImplementation(() => undefined);
});

// The odd answer goes to the first request only, and later ones are granted. CONTACTS therefore
// ends up off, CAMERA was switched off by hand and is never asked for, and LOCATION stays on.
it.each([
  ['refused', async () => 'denied' as const],
  ['blocked', async () => 'blocked' as const],
  ['throwing', () => Promise.reject(new Error())],
])('turns a %s request off, asks for the rest and goes on once', async (_, answer) => {
  const onNextStep = jest.fn();
  request.mockImplementationOnce(answer).mockResolvedValue('granted');
  await show([entry('CONTACTS'), entry('CAMERA'), entry('LOCATION')], { onNextStep });
  fireEvent.press(screen.getByLabelText('CAMERA'));

  // The second press comes while the first is still waiting for answers; it must not start another
  // round or go on twice.
  fireEvent.press(screen.getByText('Go on'));
  fireEvent.press(screen.getByText('Go on'));
  await settle();

  // Requests follow the order of the list and use the permission names in lower case.
  expect(request.mock.calls).toEqual([['contacts'], ['location']]);
  expect(switchedOn()).toEqual(['LOCATION']);
  expect(onNextStep).toHaveBeenCalledTimes(1);
});

it('folds nested rows away with their parent, and brings them back on', async () => {
  const onPermissionStatusChange = jest.fn();
  const parent = entry('NETWORK', { subPermissions: [entry('LOCATION'), entry('CAMERA')] });
  await show([parent], { withTracking: true, onPermissionStatusChange });
  fireEvent.press(screen.getByLabelText('CAMERA'));

  fireEvent.press(screen.getByLabelText('NETWORK'));
  // The nested rows need not vanish at once, so the test waits until only the parent's switch is
  // left.
  await waitFor(() => expect(screen.getAllByRole('switch')).toHaveLength(1));
  // The callback gets the very entry that was passed in, with its nested list.
  expect(onPermissionStatusChange).toHaveBeenLastCalledWith(parent, false);

  fireEvent.press(screen.getByLabelText('NETWORK'));
  // CAMERA was off before the parent was folded, yet it returns switched on: the earlier choice is
  // not kept.
  expect(switchedOn()).toEqual(['NETWORK', 'LOCATION', 'CAMERA']);
});

// CAMERA takes its state from the platform check, where denied is shown as blocked. NETWORK counts
// as granted when there is no custom check; if there is one, a missing answer or a rejection means
// blocked.
it.each([
  ['CAMERA', undefined, 'blocked'],
  ['NETWORK', undefined, 'granted'],
  ['NETWORK', async () => ({ status: 'granted' }), 'granted'],
  ['NETWORK', async () => undefined, 'blocked'],
  ['NETWORK', () => Promise.reject(new Error()), 'blocked'],
])('shows the true state of %s as a word (%#)', async (key, getQuilixPermissionsStatus, word) => {
  jest.mocked(checkPermission).mockResolvedValue('denied');
  await show([entry(key, { withToggleAsText: true }), entry('CONTACTS')], {
    customPermissionsHandling: { getQuilixPermissionsStatus },
  });
  expect(screen.getByText(`app_permissions_status_${word}`)).toBeTruthy();
  // The row shown as a word has no checked switch, so only the ordinary row is listed.
  expect(switchedOn()).toEqual(['CONTACTS']);
});

// The two sources have opposite priorities: the screen's list replaces CAMERA with NETWORK, while
// its empty config loses to the provider's.
it("lets a screen replace the provider's list, but not its configuration", async () => {
  const setLocalPermission = jest.fn();
  const Step = PermissionsProvider({ setLocalPermission }, { of: 'provider' }, [entry('CAMERA')]);
  renderWithProviders(
    <Step permissionsProp={[entry('NETWORK')]} config={{}} actionTitle1="Go on" />,
  );
  fireEvent.press(screen.getByText('Go on'));
  await settle();
  // A single call carries the key, the state and the configuration.
  expect(setLocalPermission.mock.calls).toEqual([['NETWORK', true, { of: 'provider' }]]);
});

// The active step turns an emitted 100 into 150 for the setter; an inactive one ignores the event.
it.each([
  [true, [[150]]],
  [false, []],
])('moves the assistant only while the step is active (%s)', async (isActive, calls) => {
  const setPimoY = jest.fn();
  await show([], { withPimo: true, isActive, setPimoY });
  TimelineEvents.emit(100);
  expect(setPimoY.mock.calls).toEqual(calls);
});

it.each([
  [true, 1],
  [false, 0],
  [undefined, 0],
])('goes past usage access only when it was granted (%s)', (answer, steps) => {
  // Without an answer it is the build that lacks the native part.
  if (answer !== undefined) {
    // The answer holds for one call and is used up by it, so the last case reaches the real
    // function.
    jest.spyOn(usageAccess, 'openDataUsageAccess').mockImplementationOnce((tell) => tell(answer));
  }
  const onNextStep = jest.fn();
  renderWithProviders(<SecondPermissionStep actionTitle1="Open" onNextStep={onNextStep} />);
  fireEvent.press(screen.getByText('Open'));
  // A refusal and a missing answer both leave the user on the step.
  expect(onNextStep).toHaveBeenCalledTimes(steps);
});
