import { act, renderHook } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';

import { getPrivacyProfilesForPA } from '@/api/privacyManagement/privacyProfiles';
import { isProdBuild } from '@/core/config/buildType';
import { getUnleashClient } from '@/core/flags/unleashClient';
import { ModalEnum } from '@/core/modals/modalEnum';
import { useModal } from '@/core/modals/useModal';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { UserAssetType } from '@/core/session/userModel';
import { deleteData, saveUser } from '@/core/store/slices/login';
import { store } from '@/core/store/store';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { showAlert } from '@/platform/alert';
import { crashRecord } from '@/platform/crashReporting';
import { onNetworkChange } from '@/platform/networkState';
import { pushContact } from '@/platform/pushContact';
import { createProviders } from '@/testing/render';
import { useAirshipObserver } from './useAirshipObserver';
import { useCheckInternetConnection } from './useCheckInternetConnection';
import { useLogoutWhenAppInactive } from './useLogoutWhenAppInactive';
import { useSetCrashlyticsId } from './useSetCrashlyticsId';
import { useUnleashObserver } from './useUnleashObserver';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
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

const register = { [ModalEnum.TOP_UP]: { component: () => null } };

const wrapper = createProviders({ modals: register });
const observe = <Result,>(hook: () => Result) => renderHook(hook, { wrapper });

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
  jest.clearAllMocks();
  store.dispatch(deleteData());
});
afterEach(() => jest.useRealTimers());

describe('a user who comes back to the app', () => {
  const navigate = jest.spyOn(navigationAdapter, 'navigateIfNotThere').mockImplementation();

  async function comeBackAfter(seconds: number, ...way: AppStateStatus[]) {
    const subscribe = jest.spyOn(AppState, 'addEventListener');
    const { result } = observe(() => {
      useLogoutWhenAppInactive();
      return useModal(ModalEnum.TOP_UP);
    });
    act(() => result.current.openModal());
    const listener = subscribe.mock.calls.at(-1)?.[1] as (state: AppStateStatus) => void;
    await act(async () => {
      for (const state of way) {
        listener(state);
        jest.advanceTimersByTime((seconds * 1000) / way.length);
      }
      listener('active');
    });
    return { hasModal: result.current.isModalOpen, isLoggedIn: !!store.getState().login.data };
  }

  it.each<[number, AppStateStatus[]]>([
    [301, ['background']],
    [301, ['inactive', 'background']],
  ])('after %i seconds has to log in again', async (seconds, way) => {
    logIn();
    expect(await comeBackAfter(seconds, ...way)).toEqual({ hasModal: false, isLoggedIn: false });
    expect(navigate.mock.calls).toEqual([['LoginByEmailScreen']]);
  });

  it('goes on after 300 seconds, or without a login', async () => {
    logIn();
    expect(await comeBackAfter(300, 'background')).toEqual({ hasModal: true, isLoggedIn: true });
    store.dispatch(deleteData());
    await comeBackAfter(1000, 'background');
    expect(navigate).not.toHaveBeenCalled();
  });
});

it('says once for each loss of the connection that the user is offline', () => {
  observe(useCheckInternetConnection);
  const tell = jest.mocked(onNetworkChange).mock.lastCall![0];
  [true, false, false, true, false].forEach(tell);
  expect(showAlert).toHaveBeenCalledTimes(2);
});

it('makes an id for crash reports once and keeps it', () => {
  observe(useSetCrashlyticsId).unmount();
  const { crashlyticsId } = store.getState().privacyManagement;
  observe(useSetCrashlyticsId);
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
  expect(namedFields()).toEqual(['sessionId']);
  jest.mocked(isProdBuild).mockReturnValue(false);
  observe(useUnleashObserver);
  expect(setContextField).toHaveBeenLastCalledWith('userId', 'eva@example.com');
  act(() => void store.dispatch(deleteData()));
  expect(removeContextField).toHaveBeenCalledWith('userId');
});

describe('the push service', () => {
  const profile = (value: unknown) =>
    jest.mocked(getPrivacyProfilesForPA).mockResolvedValue({
      data: [{ partyPrivacyProfileCharacteristic: [{ name: '50' }, { name: '51', value }] }],
    } as never);

  it('learns whose device it is', async () => {
    const warn = jest.spyOn(LoggerManager, 'warn').mockImplementation();
    logIn();
    profile('HASH');
    observe(useAirshipObserver);
    await act(() => jest.advanceTimersByTimeAsync(10));
    expect(await pushContact.getUserId()).toBe('HASH');
    expect(getPrivacyProfilesForPA).toHaveBeenCalledWith('eva@example.com');

    profile(51);
    await act(async () => void logIn('jan@example.com'));
    await act(() => jest.advanceTimersByTimeAsync(10));
    expect(await pushContact.getUserId()).toBe('HASH');
    expect(warn).toHaveBeenCalledWith('AppError:', 'Invalid userHash type.');
  });
});
