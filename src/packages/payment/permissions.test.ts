/*
 * Feeds the camera check with mocked permission answers and records which of its two callbacks
 * ran. A block that follows the request is explained on Android but passed over on iOS.
 */
import { Platform } from 'react-native';

import { checkPermission, requestPermission } from '@/platform/permissions';
import { checkCameraPermission } from './permissions';

jest.mock('@/platform/permissions', () => ({
  checkPermission: jest.fn(),
  requestPermission: jest.fn(),
}));

// The answer to the request counts only where the status is "denied": in the first row it is
// ignored, as "granted" already settles the outcome.
it.each([
  ['ios', 'granted', 'denied', ['scans']],
  ['ios', 'blocked', 'granted', ['explains']],
  ['ios', 'denied', 'granted', ['scans']],
  ['ios', 'denied', 'blocked', []],
  ['android', 'denied', 'blocked', ['explains']],
  ['android', 'denied', 'denied', []],
  ['android', 'unavailable', 'granted', []],
] as const)(
  'on %s a camera that is %s, and %s on request, %j',
  async (system, status, answer, outcome) => {
    jest.replaceProperty(Platform, 'OS', system);
    jest.mocked(checkPermission).mockResolvedValue(status);
    jest.mocked(requestPermission).mockResolvedValue(answer);
    const done: string[] = [];
    await checkCameraPermission(
      () => done.push('scans'),
      () => done.push('explains'),
    );
    expect(done).toEqual(outcome);
  },
);
