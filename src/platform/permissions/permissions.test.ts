/*
 * Checks the permission functions and the tracking request against a mocked
 * react-native-permissions, so that each case decides what the system answers. The cases cover
 * when a question is asked, how a rejected call becomes "unavailable", and what the user reads
 * when the settings do not open.
 */
import { Alert, Platform } from 'react-native';
import * as system from 'react-native-permissions';

import { requestTrackingPermission } from '../tracking';
import { checkPermissions, ensurePermission, openAppSettings, requestPermission } from '.';

jest.mock('react-native-permissions', () => ({
  check: jest.fn(),
  checkNotifications: jest.fn(),
  request: jest.fn(),
  requestMultiple: jest.fn(),
  openSettings: jest.fn(),
}));

const { check, checkNotifications, request, requestMultiple, openSettings } = jest.mocked(system);

afterEach(() => {
  // Puts back the replaced Platform.OS and the spied Alert.alert. The reset after it drops the
  // answers and call counts of the mocked library, without which the counts of the next case would
  // be too high.
  jest.restoreAllMocks();
  jest.resetAllMocks();
});

// The mocked question is answered with "blocked" in every row, so a needless question would show
// in the result as well as in the count: "granted" would end as "blocked".
it.each([
  ['denied', 'blocked', 1],
  ['granted', 'granted', 0],
  ['blocked', 'blocked', 0],
  ['limited', 'limited', 0],
] as const)(
  'a permission that is %s ends as %s after %i questions',
  async (now, end, questions) => {
    check.mockResolvedValue(now);
    request.mockResolvedValue('blocked');
    expect(await ensurePermission('camera')).toBe(end);
    expect(request).toHaveBeenCalledTimes(questions);
  },
);

it('takes what fails for unavailable, and still tells the rest', async () => {
  check.mockRejectedValue(new Error());
  request.mockRejectedValue(new Error());
  // The check for contacts rejects while this one answers, so a single failure must not make the
  // common Promise.all reject.
  checkNotifications.mockResolvedValue({ status: 'granted', settings: {} });
  expect(await checkPermissions(['contacts', 'notifications'])).toEqual({
    contacts: 'unavailable',
    notifications: 'granted',
  });
  expect(await requestPermission('contacts')).toBe('unavailable');
  expect(await requestTrackingPermission()).toBe('unavailable');
});

it('asks Android for the rough place together with the exact one', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const both = [
    'android.permission.ACCESS_FINE_LOCATION',
    'android.permission.ACCESS_COARSE_LOCATION',
  ] as const;
  // Only the exact permission gets an answer here, so the "granted" below has to come from that
  // one.
  requestMultiple.mockResolvedValue({ [both[0]]: 'granted' } as never);
  expect(await requestPermission('location')).toBe('granted');
  expect(requestMultiple).toHaveBeenCalledWith(both);
});

it('says where the settings are when they do not open', async () => {
  const alert = jest.spyOn(Alert, 'alert');
  openSettings.mockRejectedValue(new Error());
  openAppSettings();
  // openAppSettings returns no promise to wait for; this lets its catch run first.
  await new Promise(setImmediate);
  expect(alert.mock.calls[0]?.[1]).toBe('system_settings_message');
});

// The Android row expects "unavailable" although the library would answer "granted": the platform
// decides before the library is asked.
it.each([
  ['ios', 'granted', 'authorized'],
  ['ios', 'blocked', 'denied'],
  ['ios', 'denied', 'not-determined'],
  ['android', 'granted', 'unavailable'],
] as const)('tracking on %s that the system calls %s is %s', async (os, answer, status) => {
  jest.replaceProperty(Platform, 'OS', os);
  request.mockResolvedValue(answer);
  expect(await requestTrackingPermission()).toBe(status);
});
