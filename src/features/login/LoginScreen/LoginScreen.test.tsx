/*
 * Exercises the login screen from its automatic start through failure, retry and return to the
 * app. The identity client's authenticate call is replaced, so each test decides how a login ends
 * and then counts the calls and looks at their options. Silent attempts, marked isSilent, have to
 * be told apart from those a press has started. Time is faked, and focus changes are sent through
 * the query library's focus manager.
 */
import { focusManager } from '@tanstack/react-query';
import { act, fireEvent, screen } from '@testing-library/react-native';

import { KRIDClient } from '@/api/identity/kridClient';
import { tokenExchangeKRID } from '@/api/oauth/grants';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import type { Destination } from '@/core/navigation/routeParams';
import { setBiometricsEnabled } from '@/core/store/slices/settings';
import { store } from '@/core/store/store';
import { FlowType } from '@/platform/identity/contract';
import { passTime } from '@/testing/passTime';
import { queryClient, renderWithProviders } from '@/testing/render';
import LoginScreen from './LoginScreen';

jest.mock('@/api/chat/chatCall');
jest.mock('@/api/oauth/grants', () => ({ tokenExchangeKRID: jest.fn() }));

/**
 * Replaced by an empty function, so leaving the screen is recorded without navigating.
 */
const reset = jest.spyOn(navigationAdapter, 'navigateWithResetAction').mockImplementation();
const login = jest.spyOn(KRIDClient, 'authenticateImpl');
jest.spyOn(KRIDClient, 'initialize').mockResolvedValue(undefined);
jest.spyOn(KRIDClient, 'resetSDK').mockResolvedValue(null);
const success = { code: 200, accessToken: '{"token":"identity"}' };

// clearAllMocks forgets only the calls; mockReset also drops the answers set on login, which would
// otherwise carry over into the next test. The query cache is emptied for the same reason, as it
// is shared by all tests here.
beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  login.mockReset();
  queryClient.clear();
  jest.mocked(tokenExchangeKRID).mockResolvedValue({ data: { access_token: 'a' } } as never);
});

/**
 * Renders the screen and lets its start timer fire. Before that it checks that the tray is hidden
 * and that no error shows yet. With isFocused false the screen is mounted but lies under another
 * one.
 */
async function open(params: object, isFocused = true) {
  const setTrayVisable = jest.fn();
  renderWithProviders(<LoginScreen />, {
    route: { name: 'LoginByEmailScreen', params } as Destination,
    isFocused,
    screenProps: { isTrayVisable: true, setTrayVisable },
  });
  expect(setTrayVisable).toHaveBeenLastCalledWith(false);
  expect(screen.queryByTestId('retryButton')).toBeNull();
  await passTime();
}

/**
 * The async act also waits for the promises that the press sets off.
 */
const press = (testID: string) => act(async () => fireEvent.press(screen.getByTestId(testID)));

// The retry has to carry the same flow and e-mail as the automatic start, hence the same options
// are checked twice, with the calls cleared in between.
it('begins by itself, and offers to try again or to leave when it fails', async () => {
  login.mockRejectedValue(400);
  await open({ flowType: FlowType.REGISTER_SKIP_2FA, prefilledEmail: 'a@example.com' });
  const options = { flowType: 'register_skip_2fa', userName: 'a@example.com' };
  expect(login.mock.calls[0]?.[0]).toMatchObject(options);

  login.mockClear();
  await press('retryButton');
  expect(login.mock.calls[0]?.[0]).toMatchObject(options);
  await press('goBackButton');
  expect(reset.mock.calls).toEqual([['QMA12PreLoginScreen']]);
});

describe('after an outage', () => {
  const onAuthenticate = jest.fn();
  // Focus is taken away first, because the focus manager tells its listeners only about a change;
  // setting true alone could pass unnoticed.
  const comeBack = async () => {
    act(() => [false, true].forEach((isFocused) => focusManager.setFocused(isFocused)));
    await passTime();
  };

  // Every test here starts from the error screen. Clearing the calls at the end leaves the 503
  // rejection in place, but lets the tests count from zero.
  beforeEach(async () => {
    login.mockRejectedValue(503);
    await open({ onAuthenticate });
    await passTime(10_000);
    expect(screen.getByTestId('retryButton')).toBeTruthy();
    login.mockClear();
  });

  // The 429 is used up by the first return, so the second one meets the success. Both attempts
  // must be silent, and the customer is let in once.
  it('lets in who comes back to the app, also if they were too early once', async () => {
    login.mockRejectedValueOnce(429);
    await comeBack();
    login.mockResolvedValue(success);
    await comeBack();
    expect(login.mock.calls).toMatchObject([[{ isSilent: true }], [{ isSilent: true }]]);
    expect(onAuthenticate).toHaveBeenCalledTimes(1);
  });

  // After a 401 the second return must not call login at all. A press still does, and without the
  // silent mark.
  it('asks no more where that takes the customer, until they press', async () => {
    login.mockRejectedValue(401);
    await comeBack();
    await comeBack();
    expect(login.mock.calls).toMatchObject([[{ isSilent: true }]]);
    login.mockResolvedValue(success);
    await press('retryButton');
    expect(login.mock.lastCall?.[0]?.isSilent).toBeUndefined();
    expect(onAuthenticate).toHaveBeenCalledTimes(1);
  });

  // The screen from beforeEach is unmounted and opened again out of focus. Even though a login
  // would now succeed, coming back must not start one.
  it('leaves whoever has followed a link from there where they are', async () => {
    screen.unmount();
    await open({ onAuthenticate }, false);
    await passTime(10_000);
    login.mockClear();
    login.mockResolvedValue(success);
    await comeBack();
    expect(screen.getByTestId('retryButton')).toBeTruthy();
    expect(login).not.toHaveBeenCalled();
  });

  // With biometrics on, the query behind the error screen is disabled. The setting is put back at
  // the end because the store outlives the test.
  it('asks nobody for a fingerprint who has not pressed', async () => {
    act(() => void store.dispatch(setBiometricsEnabled(true)));
    await comeBack();
    expect(login).not.toHaveBeenCalled();
    act(() => void store.dispatch(setBiometricsEnabled(false)));
  });

  // Two logins overlap: a silent one that stays pending and a pressed one that succeeds at once.
  // When the silent one succeeds too, onAuthenticate must not run a second time.
  it('logs in once who has pressed meanwhile', async () => {
    let answerLate = (_: typeof success) => {};
    // The promise's executor runs immediately, so answerLate is already the real resolver when the
    // test calls it.
    login.mockReturnValueOnce(new Promise((resolve) => (answerLate = resolve)));
    await comeBack();
    login.mockResolvedValue(success);
    await press('retryButton');
    await act(async () => answerLate(success));
    expect(login).toHaveBeenCalledTimes(2);
    expect(onAuthenticate).toHaveBeenCalledTimes(1);
  });
});
