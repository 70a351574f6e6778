/*
 * Tests the overlay against mocked permissions: where it draws, what its settings button does and
 * when it comes back after being closed. `show` sets the platform and the granted permissions
 * before it renders, because both are read during or right after the first render.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';

import { checkPermission, openAppSettings, requestPermission } from '@/platform/permissions';
import { renderWithProviders } from '@/testing/render';
import { testIds } from '../testIds';
import { BackgroundLocationOverlay } from './BackgroundLocationOverlay';

// Mocked so that each test decides what is granted and can count the requests.
jest.mock('@/platform/permissions');

const report = jest.fn();
const overlay = (isVisible = true) => (
  <BackgroundLocationOverlay isVisible={isVisible} onVisibleStatusChange={report} />
);
const isShown = () => !!screen.queryByTestId(testIds.BLOScrollView);
/**
 * Lets pending promises finish, so that the state changes they cause land inside `act`.
 */
const settle = () => act(async () => undefined);

async function show(granted: string[], os: 'android' | 'ios' = 'android', version = 30) {
  jest.replaceProperty(Platform, 'OS', os);
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(version);
  jest
    .mocked(checkPermission)
    .mockImplementation(async (permission) =>
      granted.includes(permission) ? 'granted' : 'denied',
    );
  renderWithProviders(overlay());
  await settle();
}

afterEach(() => {
  jest.clearAllMocks();
});

// Version 29 is one below the limit; iOS gets 30 to show that the number alone is not enough.
it.each([
  ['android', 29],
  ['ios', 30],
] as const)('draws nothing on %s %i', async (os, version) => {
  await show([], os, version);
  expect(isShown()).toBe(false);
});

// The columns are the granted permissions, the first report, the requests and the openings of the
// settings. In the third row nothing is needed, yet the pages still draw: the report does not hide
// them.
it.each([
  [['coarseLocation'], true, 1, 0],
  [[], true, 0, 1],
  [['location', 'backgroundLocation'], false, 0, 1],
])(
  'with %j granted asks or opens the settings, then closes',
  async (granted, isNeeded, asked, opened) => {
    // A refusal closes the overlay too.
    jest.mocked(requestPermission).mockResolvedValue('blocked');
    await show(granted);
    fireEvent.press(screen.getByText('background_location_overlay_learn_more'));
    fireEvent.press(screen.getByTestId(testIds.BLODetailsScreenSettingsButton));
    await settle();

    expect(requestPermission).toHaveBeenCalledTimes(asked);
    expect(openAppSettings).toHaveBeenCalledTimes(opened);
    expect(report.mock.calls).toEqual([[isNeeded], [false]]);
    expect(isShown()).toBe(false);
  },
);

it('stays away after "Not now" until it is wanted anew', async () => {
  await show([]);
  fireEvent.press(screen.getByTestId(testIds.BLOInitialScreenNotNowButton));
  screen.rerender(overlay());
  expect(isShown()).toBe(false);
  // Only a render with false clears the dismissal; the repeated true above does not.
  screen.rerender(overlay(false));
  screen.rerender(overlay());
  expect(isShown()).toBe(true);
});
