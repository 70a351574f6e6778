/*
 * Tests the switches that depend on the system or the identity service: notifications, biometrics
 * and location. Each test renders one control with show and presses it with press; both end in
 * settle, so that pending timers and promises have run before anything is checked. The permission
 * module is mocked as a whole, and its answers are set in show.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';

import { KRIDClient } from '@/api/identity/kridClient';
import { ModalEnum } from '@/core/modals/modalEnum';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { loginHolder } from '@/core/session/loginEnd';
import { setBiometricsEnabled } from '@/core/store/slices/settings';
import { store } from '@/core/store/store';
import { ErrorModal } from '@/core/ui/BasicModalView/ErrorModal';
import { keyValueStorage } from '@/platform/keyValueStorage';
import * as permissions from '@/platform/permissions';
import { pushRecord } from '@/platform/pushService';
import { renderWithProviders } from '@/testing/render';
import { LocationPermissionSection } from '../controls/LocationPermissionSection';
import { BiometricsToggle } from './BiometricsToggle';
import { NotificationToggle } from './NotificationToggle';

jest.mock('@/platform/permissions');
// No sensor is named, yet the biometrics tests find their switch: BiometricsToggle is hidden only
// until the lookup has ended.
jest.mock('@/platform/biometrics', () => ({ getBiometricSensor: async () => undefined }));
jest.useFakeTimers();

const system = jest.mocked(permissions);
/**
 * Moves the fake clock on by 500 ms. The async variant also lets promises run between the timers,
 * and act makes React apply the resulting updates.
 */
const settle = () => act(() => jest.advanceTimersByTimeAsync(500));
const theSwitch = () => screen.getByRole('switch');

/**
 * clearAllMocks drops recorded calls but keeps implementations, so spies set up before show go on
 * answering and count from zero. The error modal is registered so that its texts and button can be
 * found on the screen.
 */
async function show(element: ReactElement, status: permissions.PermissionStatus = 'granted') {
  jest.clearAllMocks();
  system.checkPermission.mockResolvedValue(status);
  system.ensurePermission.mockResolvedValue(status);
  renderWithProviders(element, { modals: { [ModalEnum.ERROR_MODAL]: { component: ErrorModal } } });
  await settle();
}

/**
 * The default is looked up at each call, so it is the switch of the current render that is
 * pressed.
 */
async function press(element = theSwitch()) {
  fireEvent.press(element);
  await settle();
}

describe('notifications', () => {
  it('are on at first, and stay off once switched off', async () => {
    await show(<NotificationToggle />);
    expect(theSwitch()).toBeChecked();
    await press();
    expect(pushRecord).toMatchObject({ areNotificationsEnabled: false, features: 'none' });
    // Unmounting throws the component's state away, so the second showing has to get its position
    // from the storage.
    screen.unmount();
    await show(<NotificationToggle />);
    expect(theSwitch()).not.toBeChecked();
  });

  it('lead to the settings of a system that does not allow them', async () => {
    // The stored choice is on, so only the blocked permission can account for a switch that is
    // off.
    await keyValueStorage.setItem('isCheckedNotification', 'true');
    await show(<NotificationToggle />, 'blocked');
    await press();
    expect(theSwitch()).not.toBeChecked();
    expect(system.openAppSettings).toHaveBeenCalled();
  });
});

it('leaves biometrics off after a failure, and tries again from the message', async () => {
  const status = jest.spyOn(KRIDClient, 'biometricStatus').mockResolvedValue(false);
  const enable = jest.spyOn(KRIDClient, 'enableBiometrics').mockRejectedValue(new Error());
  await show(<BiometricsToggle />);
  await press();
  expect(store.getState().settings.biometricsEnabled).toBe(false);

  // The retry now succeeds. The status has to turn true as well, because the switch shows what the
  // query reports and not what was pressed.
  enable.mockImplementation();
  status.mockResolvedValue(true);
  await settle();
  await press(screen.getByText('error_try_again'));
  expect(theSwitch()).toBeChecked();
  expect(store.getState().settings.biometricsEnabled).toBe(true);
});

// In both rows the service has switched biometrics off, and only the second loses the answer; the
// outcome has to be the same. The first column completes the test's name.
it.each([
  ['', () => Promise.resolve({ code: 200 })],
  [', also if its answer is lost', () => Promise.reject(new Error())],
])('ends the login with the biometrics, which are never forgotten alone%s', async (_, answer) => {
  // Both calls are replaced by empty functions, so the test can see them without a real navigation
  // or a real end of the login.
  const reset = jest.spyOn(navigationAdapter, 'navigateWithResetAction').mockImplementation();
  const lapse = jest.spyOn(loginHolder, 'lapse').mockImplementation();
  const status = jest.spyOn(KRIDClient, 'biometricStatus').mockResolvedValue(true);
  // The status changes before the answer is given, like a server that has done its work when the
  // connection breaks.
  jest.spyOn(KRIDClient, 'disableBiometrics').mockImplementation(() => {
    status.mockResolvedValue(false);
    return answer();
  });
  store.dispatch(setBiometricsEnabled(true));
  await show(<BiometricsToggle />);
  await press();
  expect(reset).toHaveBeenCalledWith('LoginByEmailScreen');
  expect(lapse).toHaveBeenCalledTimes(1);
  expect(store.getState().settings.biometricsEnabled).toBe(false);
});

it('shows biometrics as on while the identity service cannot be told to end them', async () => {
  // Takes back the spies of the tests above, so the real client runs down to fetch and the failure
  // can be simulated there.
  (['biometricStatus', 'disableBiometrics'] as const).forEach((call) =>
    jest.spyOn(KRIDClient, call).mockRestore(),
  );
  const fetch = jest.spyOn(global, 'fetch');
  // Makes a new Response for each call, since a body can be read only once.
  fetch.mockImplementation(async () => Response.json({ enabled: true }));
  await show(<BiometricsToggle />);
  // From here on each request fails, the change as well as a new question for the status, so the
  // last known position has to stay.
  fetch.mockRejectedValue(new TypeError('Network request failed'));
  await press();
  await settle();
  expect(screen.getByText('biometry_toggle_failed_header')).toBeTruthy();
  expect(theSwitch()).toBeChecked();
});

// After the status come the expected numbers of permission requests and of openings of the
// system's settings. A press on "denied" may still ask; "blocked" can no longer be asked for, and
// "granted" is being switched off, so both lead to the settings.
it.each([
  ['denied', 1, 0],
  ['blocked', 0, 1],
  ['granted', 0, 1],
] as const)('changes a location that is %s through the system', async (status, asked, opened) => {
  await show(<LocationPermissionSection />, status);
  await press();
  expect(system.requestPermission).toHaveBeenCalledTimes(asked);
  expect(system.openAppSettings).toHaveBeenCalledTimes(opened);
  // The mocked status does not change, so the switch has to show the system's state and not the
  // press.
  expect(screen.getByRole('switch', { checked: status === 'granted' })).toBeTruthy();
});
