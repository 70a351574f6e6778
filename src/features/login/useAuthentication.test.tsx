/*
 * Checks when the hook starts a login and of which kind, by counting calls to the two places where
 * one begins: the anonymous grant and the start of the identity client. Each test puts a session
 * into the real store, sets the focus and renders the hook. Expiry is tested with token times in
 * the past or by moving the app's clock.
 */
import { useIsFocused } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';

import { KRIDClient } from '@/api/identity/kridClient';
import { anonymousAuthentication } from '@/api/oauth/grants';
import { now, nowConfig } from '@/core/language/clock';
import { saveUser } from '@/core/store/slices/login';
import { store } from '@/core/store/store';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { createProviders } from '@/testing/render';
import { useAuthentication } from './useAuthentication';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: jest.fn(),
}));
jest.mock('@/api/oauth/grants', () => ({ anonymousAuthentication: jest.fn() }));

const anonymous = jest.mocked(anonymousAuthentication);
/**
 * Never settles, so a user's login stops at its first step and the tests need only count the
 * calls.
 */
const user = jest.spyOn(KRIDClient, 'initialize').mockReturnValue(new Promise(() => undefined));
const appState = jest.spyOn(AppState, 'addEventListener');

const inSeconds = (seconds: number) => String(Date.now() / 1000 + seconds);
/**
 * Giving `userAssets`, even as an empty list, makes this a user's token; without it there is no
 * `user_info` and the token is a visitor's.
 */
const token = (seconds: number, userAssets?: []) => ({
  access_token: 'a',
  token_type: 'Bearer',
  expires_at: inSeconds(seconds),
  ...(userAssets && { user_info: { sub: 'a@b.cz', userAssets } }),
});

const wrapper = createProviders();
const open = async (relogin?: boolean) => {
  renderHook(() => useAuthentication(relogin), { wrapper });
  // Lets the promises started by the effect settle before anything is counted.
  await act(async () => undefined);
};

beforeEach(() => {
  jest.clearAllMocks();
  jest.mocked(useIsFocused).mockReturnValue(true);
  anonymous.mockResolvedValue({ data: token(600) } as never);
});

// The columns are the case, the stored session, `relogin`, whether the screen is focused, and the
// login expected to start. An expired user token counts as enough with `relogin`, since the hook
// then asks only whose token it is.
it.each([
  ['nobody is logged in', undefined, false, true, 'anonymous'],
  ['the token has expired', token(-1, []), false, true, 'anonymous'],
  ['the token is valid', token(60), false, true, undefined],
  ['a user is wanted and a visitor there', token(60), true, true, 'user'],
  ['a user is wanted and there, if expired', token(-1, []), true, true, undefined],
  ['the screen is covered', undefined, false, false, undefined],
])('when %s', async (_, session, relogin, isFocused, login) => {
  jest.mocked(useIsFocused).mockReturnValue(isFocused);
  store.dispatch(saveUser(session));
  await open(relogin);
  expect(anonymous).toHaveBeenCalledTimes(login === 'anonymous' ? 1 : 0);
  expect(user).toHaveBeenCalledTimes(login === 'user' ? 1 : 0);
});

it('looks again when the user comes back to the app', async () => {
  store.dispatch(saveUser(token(60)));
  await open();
  // The token lasts 60 seconds, so two minutes on it has expired without any change in the store.
  nowConfig.mockNow = now().add(2, 'minutes');
  const change = (state: AppStateStatus) =>
    act(async () => appState.mock.calls.forEach(([, listener]) => listener(state)));
  await change('background');
  expect(anonymous).not.toHaveBeenCalled();
  await change('active');
  expect(anonymous).toHaveBeenCalledTimes(1);
  nowConfig.mockNow = undefined;
});

it('lets a visitor in who left the screen at once and comes back to it', async () => {
  jest.mocked(useIsFocused).mockReturnValue(false);
  store.dispatch(saveUser());
  const { rerender } = renderHook(() => useAuthentication(), { wrapper });
  jest.mocked(useIsFocused).mockReturnValue(true);
  // Only the focus differs between the two renders, so this shows that the effect depends on it.
  rerender({});
  await act(async () => undefined);
  expect(anonymous).toHaveBeenCalledTimes(1);
});

it('leaves things as they are when the gateway lets no visitor in', async () => {
  const warn = jest.spyOn(LoggerManager, 'warn').mockImplementation();
  store.dispatch(saveUser());
  anonymous.mockRejectedValue(new Error('offline'));
  await open();
  expect(warn.mock.calls).toEqual([
    ['ApiError:', new Error('Anonymous login error'), new Error('offline')],
  ]);
  expect(store.getState().login.data).toBeNull();
});
