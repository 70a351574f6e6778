/*
 * Tests the settings page and the onboarding step with a mocked permissions module and fake
 * timers. The setup gives the three permissions a different status each, so one run covers asking
 * with success, asking in vain and a permission that is already there.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { checkPermissions, openAppSettings, requestPermission } from '@/platform/permissions';
import { pushRecord } from '@/platform/pushService';
import { passTime } from '@/testing/passTime';
import { renderWithProviders } from '@/testing/render';
import { Permissions } from '../OnboardingScreen/steps/Permissions';
import AppPermissionsScreen from './AppPermissionsScreen';

jest.mock('@/platform/permissions', () => ({
  checkPermissions: jest.fn(),
  requestPermission: jest.fn(),
  openAppSettings: jest.fn(),
}));
jest.useFakeTimers();

const switchOf = (permission: string) => screen.getByTestId(`toggle_${permission}`);

beforeEach(() => {
  jest.clearAllMocks();
  // This record is shared by the tests of the file, so a value left by one would otherwise show up
  // in the next.
  pushRecord.areNotificationsEnabled = undefined;
  const statuses = { notifications: 'denied', contacts: 'blocked', location: 'granted' } as const;
  jest.mocked(checkPermissions as () => unknown).mockReturnValue(Promise.resolve(statuses));
  // Asking changes notifications from denied to granted, while contacts stay blocked however often
  // they are asked for.
  jest
    .mocked(requestPermission)
    .mockImplementation(async (permission) => (permission === 'contacts' ? 'blocked' : 'granted'));
});

it('the settings page grants what can be asked for, and leaves the rest to the system', async () => {
  renderWithProviders(<AppPermissionsScreen />);
  // The switches exist only after the check has answered; before that, getByTestId would throw.
  await passTime(0);
  fireEvent.press(switchOf('notifications'));
  await passTime(0);
  expect(switchOf('notifications')).toBeChecked();
  expect(pushRecord.areNotificationsEnabled).toBe(true);
  expect(openAppSettings).not.toHaveBeenCalled();

  fireEvent.press(switchOf('contacts'));
  fireEvent.press(switchOf('location'));
  await passTime(0);
  // One opening comes from contacts, whose request did not end in granted, and one from location,
  // which was already on and is not asked for.
  expect(openAppSettings).toHaveBeenCalledTimes(2);
  expect(switchOf('contacts')).not.toBeChecked();
});

it('the onboarding asks for each in turn, and then lets the user go on', async () => {
  renderWithProviders(<Permissions isActive onNextStep={jest.fn()} />);
  await passTime(900);
  // The button must still be absent after 900 ms and present after 900 + 100 = 1000 ms.
  expect(screen.queryByText('button_continue')).toBeNull();
  await passTime(100);
  expect(jest.mocked(requestPermission).mock.calls.flat()).toEqual([
    'notifications',
    'contacts',
    'location',
  ]);
  expect(screen.getByText('button_continue')).toBeTruthy();
});

it('a question that is never answered does not hold the onboarding up', async () => {
  // This promise never settles, so the step can only go on by itself, within 6000 ms.
  jest.mocked(requestPermission).mockReturnValue(new Promise(() => undefined));
  renderWithProviders(<Permissions isActive onNextStep={jest.fn()} />);
  await passTime(6000);
  expect(screen.getByText('button_continue')).toBeTruthy();
});
