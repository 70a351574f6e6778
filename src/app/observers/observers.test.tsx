/*
 * Tests the small observer hooks against the real store, with the network, the alert, the flag
 * client and the privacy profiles mocked. Hooks are rendered through one shared provider wrapper,
 * and events are played by calling the listeners that the hooks registered with the mocks. The
 * tests of the push service also share the state of pushContact, so their order matters.
 */
import { act, renderHook } from '@testing-library/react-native';
import { AppState } from 'react-native';

import { getPrivacyProfilesForPA } from '@/api/privacyManagement/privacyProfiles';
import { isProdBuild } from '@/core/config/buildType';
import { getUnleashClient } from '@/core/flags/unleashClient';
import { UserAssetType } from '@/core/session/userModel';
import { deleteData, saveUser } from '@/core/store/slices/login';
import { store } from '@/core/store/store';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { showAlert } from '@/platform/alert';
import { crashRecord } from '@/platform/crashReporting';
import { onNetworkChange } from '@/platform/networkState';
import { pushContact, pushFarewell } from '@/platform/pushContact';
import { createProviders } from '@/testing/render';
import { useAirshipObserver } from './useAirshipObserver';
import { useAskAgain } from './useAskAgain';
import { useCheckInternetConnection } from './useCheckInternetConnection';
import { useSetCrashlyticsId } from './useSetCrashlyticsId';
import { useUnleashObserver } from './useUnleashObserver';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
// Takes the UUID from Node, so that ids are real and differ from one another without the native
// module.
jest.mock('@/platform/randomUuid', () => ({
  randomUuid: () => jest.requireActual('node:crypto').randomUUID(),
}));
jest.mock('@/platform/networkState', () => ({ onNetworkChange: jest.fn() }));
jest.mock('@/api/privacyManagement/privacyProfiles');
jest.mock('@/core/flags/unleashClient', () => ({ getUnleashClient: jest.fn() }));
jest.mock('@/core/config/buildType', () => ({
  ...jest.requireActual('@/core/config/buildType'),
  isProdBuild: jest.fn(),
}));

const wrapper = createProviders();
/**
 * Hooks rendered through this share the one store, so a second call sees what an earlier one has
 * stored.
 */
const observe = <Result,>(hook: () => Result) => renderHook(hook, { wrapper });

/**
 * Logging in under another sub is enough to change the person whose privacy profile is asked for.
 */
const logIn = (sub = 'eva@example.com') =>
  store.dispatch(
    saveUser({
      access_token: 'token',
      user_info: {
        sub,
        userAssets: [{ id: '', entityType: 'session', assetType: UserAssetType.GOLD_MFA_KRID }],
      },
    }),
  );

beforeEach(() => {
  jest.useFakeTimers();
  // Clears the recorded calls but keeps mocked implementations, so a return value set in one test
  // lasts into the next unless it is set anew.
  jest.clearAllMocks();
  // The store outlives each test, so the user of the last one has to be removed here.
  store.dispatch(deleteData());
});
afterEach(() => jest.useRealTimers());

it('says once for each loss of the connection that the user is offline', () => {
  observe(useCheckInternetConnection);
  // The hook has just subscribed, so the last call to the mock holds its listener, which the test
  // then calls as the network would.
  const tell = jest.mocked(onNetworkChange).mock.lastCall![0];
  // The first true changes nothing, the first false alerts, the second false is the same loss,
  // true ends it and the last false alerts again, which makes two alerts.
  [true, false, false, true, false].forEach(tell);
  expect(showAlert).toHaveBeenCalledTimes(2);
});

it('makes an id for crash reports once and keeps it', () => {
  // Unmounted at once, so that the second rendering starts afresh and can only find the id in the
  // store.
  observe(useSetCrashlyticsId).unmount();
  const { crashlyticsId } = store.getState().privacyManagement;
  observe(useSetCrashlyticsId);
  // Without this check the comparison below would also pass if no id had been made either time.
  expect(crashlyticsId).toBeTruthy();
  expect(store.getState().privacyManagement.crashlyticsId).toBe(crashlyticsId);
  expect(crashRecord.userId).toBe(crashlyticsId);
});

it('names the user to the flag service in test builds only', () => {
  const [setContextField, removeContextField] = [jest.fn(), jest.fn()];
  jest.mocked(getUnleashClient).mockReturnValue({ setContextField, removeContextField } as never);
  const namedFields = () => setContextField.mock.calls.map(([field]) => field);
  logIn();
  jest.mocked(isProdBuild).mockReturnValue(true);
  observe(useUnleashObserver);
  // The user is logged in by now, so a userId would show up here if the production build passed it
  // on.
  expect(namedFields()).toEqual(['sessionId']);
  jest.mocked(isProdBuild).mockReturnValue(false);
  observe(useUnleashObserver);
  expect(setContextField).toHaveBeenLastCalledWith('userId', 'eva@example.com');
  // A logout must take the name back from the flag client, which would otherwise go on using it.
  act(() => void store.dispatch(deleteData()));
  expect(removeContextField).toHaveBeenCalledWith('userId');
});

describe('the push service', () => {
  // The entry '50' comes first and has no value, so the hook has to look for '51' by name and
  // cannot just take the first entry.
  const profile = (value: unknown) =>
    jest.mocked(getPrivacyProfilesForPA).mockResolvedValue({
      data: [{ partyPrivacyProfileCharacteristic: [{ name: '50' }, { name: '51', value }] }],
    } as never);

  it('learns whose device it is', async () => {
    const warn = jest.spyOn(LoggerManager, 'warn').mockImplementation();
    logIn();
    profile('HASH');
    observe(useAirshipObserver);
    // Timers are faked, so the clock is moved on by hand to let the mocked request and the effects
    // after it finish.
    await act(() => jest.advanceTimersByTimeAsync(10));
    expect(await pushContact.getUserId()).toBe('HASH');
    expect(getPrivacyProfilesForPA).toHaveBeenCalledWith('eva@example.com');

    // A number instead of a string must be reported and not sent, so the contact stays HASH
    // although another person has logged in.
    profile(51);
    await act(async () => void logIn('jan@example.com'));
    await act(() => jest.advanceTimersByTimeAsync(10));
    expect(await pushContact.getUserId()).toBe('HASH');
    expect(warn).toHaveBeenCalledWith('AppError:', 'Invalid userHash type.');
  });

  it('forgets the last customer before it learns of the next', async () => {
    jest.spyOn(LoggerManager, 'warn').mockImplementation();
    const appState = jest.spyOn(AppState, 'addEventListener');
    // The farewell resets the contact, so a failing reset leaves the logout untold and holds back
    // the next identification.
    const reset = jest.spyOn(pushContact, 'reset').mockRejectedValue(new Error('offline'));
    await pushFarewell.say().catch(() => undefined);
    logIn('petr@example.com');
    profile('NEXT');
    observe(useAirshipObserver);
    await act(() => jest.advanceTimersByTimeAsync(10));
    // HASH is left over from the test before. NEXT must not replace it while the service has not
    // heard of the logout.
    expect(await pushContact.getUserId()).toBe('HASH');

    reset.mockRestore();
    // Plays a trip to the background and back on every listener that was registered. With the
    // reset working again, coming back tells of the logout first and then identifies the next
    // person.
    await act(async () =>
      (['background', 'active'] as const).forEach((state) =>
        appState.mock.calls.forEach(([, listener]) => listener(state)),
      ),
    );
    expect(await pushContact.getUserId()).toBe('NEXT');
  });

  it('hears of a logout as soon as there is a network, though nobody logs in', async () => {
    await pushContact.identify('HASH');
    // Only the first reset fails. The spy then falls through to the real one, which can clear the
    // contact.
    const reset = jest.spyOn(pushContact, 'reset').mockRejectedValueOnce(new Error('offline'));
    await pushFarewell.say().catch(() => undefined);
    expect(await pushContact.getUserId()).toBe('HASH');

    observe(useAskAgain);
    // Reports a connection to the listener registered last, without any login, and that alone has
    // to repeat the farewell.
    await act(async () => jest.mocked(onNetworkChange).mock.lastCall?.[0](true));
    expect(await pushContact.getUserId()).toBeNull();
    // One call is the reset that failed and the other its repetition, so the retry does not go on
    // after it has succeeded.
    expect(reset).toHaveBeenCalledTimes(2);
  });
});
