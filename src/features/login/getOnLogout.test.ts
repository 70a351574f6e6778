/*
 * Checks that a full sign-out reaches its target screen whatever the services do, and that it
 * clears what the phone keeps. The sign-out starts its calls to services without waiting for them,
 * so the tests let pending promises run before they look at late effects. Fake timers control the
 * quiet time that follows.
 */
import cookies from '@preeternal/react-native-cookie-manager';

import { KRIDClient } from '@/api/identity/kridClient';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { store } from '@/core/store/store';
import { BGW } from '@/packages/foundation/network/bgw';
import { hasServerPassword, setServerPassword } from '@/packages/foundation/network/keychain';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { pushContact } from '@/platform/pushContact';
import { whenCookiesAreBack } from '@/platform/webViewCookies';
import { getOnLogout } from './getOnLogout';

jest.mock('@/api/chat/chatCall');

const reset = jest.spyOn(navigationAdapter, 'navigateWithResetAction').mockImplementation();
jest.spyOn(KRIDClient, 'resetSDK').mockResolvedValue(null);
const { dispatch } = store;

beforeEach(() => {
  jest.useFakeTimers();
  reset.mockClear();
});

it('hides the bar and the question, and gives no reason to log in on the way out', async () => {
  const setTray = jest.fn();
  const setQuestion = jest.fn();
  await getOnLogout(setTray, dispatch, setQuestion)();

  expect(setTray).toHaveBeenCalledWith(false);
  expect(setQuestion).toHaveBeenCalledWith(false);
  expect(reset.mock.calls).toEqual([['LoginByEmailScreen']]);

  // The quiet time is 1000 ms, so the mark still stands at 999 and falls with the next one.
  jest.advanceTimersByTime(999);
  expect(store.getState().login.isSigningOut).toBe(true);
  jest.advanceTimersByTime(1);
  expect(store.getState().login.isSigningOut).toBe(false);
});

it('goes on to its target when the push service fails', async () => {
  const warn = jest.spyOn(LoggerManager, 'warn').mockImplementation();
  jest.spyOn(pushContact, 'reset').mockRejectedValueOnce(new Error('offline'));
  await getOnLogout(undefined, dispatch, undefined, 'QMA12PreLoginScreen')();
  // The push failure is caught outside the promise that was just awaited; advancing by zero lets
  // its handler run and report.
  await jest.advanceTimersByTimeAsync(0);
  expect(warn.mock.calls).toEqual([['ApiError:', 'Failed to reset airship', expect.any(Error)]]);
  expect(reset.mock.calls).toEqual([['QMA12PreLoginScreen']]);
});

it('waits for no service, not even one that never answers', async () => {
  const silence = new Promise<never>(() => undefined);
  jest.spyOn(pushContact, 'reset').mockReturnValueOnce(silence);
  jest.mocked(KRIDClient.resetSDK).mockReturnValueOnce(silence);
  // Not awaited, so that a sign-out that hangs on a service fails at the expectations below
  // instead of stalling the test.
  void getOnLogout(undefined, dispatch)();
  await jest.advanceTimersByTimeAsync(0);
  expect(reset).toHaveBeenCalledTimes(1);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(store.getState().login.isSigningOut).toBe(false);
});

it("removes the cookies of the app's web pages, and ends even when that fails", async () => {
  jest.spyOn(LoggerManager, 'warn').mockImplementation(() => undefined);
  // Earlier sign-outs may still be removing cookies, and their calls would spoil the count, so
  // they finish before the mock is cleared.
  await whenCookiesAreBack();
  const remove = jest.mocked(cookies.clearAllStores).mockClear().mockRejectedValueOnce(new Error());
  await getOnLogout(undefined, dispatch)();
  await whenCookiesAreBack();
  expect(remove).toHaveBeenCalledTimes(1);
  expect(reset).toHaveBeenCalledTimes(1);
});

it('drops what the keychain holds for the gateway', async () => {
  const server = 'https://bgw.example.com';
  // The gateway's address has a path while the password is filed under the bare server, so this
  // passes only if the sign-out reduces the one to the other. Without a configured address it
  // would skip the keychain.
  BGW.configure(`${server}/api`);
  await setServerPassword(server, 'jan', 'token');
  await getOnLogout(undefined, dispatch)();
  expect(await hasServerPassword(server)).toBe(false);
});
