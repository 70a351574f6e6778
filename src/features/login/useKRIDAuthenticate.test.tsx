/*
 * Runs the login hook with the real store and the real login steps, replacing only the identity
 * client's calls, the gateway's token exchange, the feature flag and navigation. The default
 * answers let a login succeed, and each test overrides the one that should fail. The results are
 * read from the hook's state, the stored session, the routes and the number of calls, which tells
 * a retry of one step from a retry of the whole login.
 */
import { act, renderHook } from '@testing-library/react-native';

import { KRIDClient } from '@/api/identity/kridClient';
import { tokenExchangeKRID } from '@/api/oauth/grants';
import { isFeatureAllowed } from '@/core/flags/isFeatureAllowed';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { ICookieConsentType } from '@/core/store/cookieConsents';
import { acceptSomeCookies } from '@/core/store/slices/cookies';
import { changeData } from '@/core/store/slices/developerSettings';
import { deleteData } from '@/core/store/slices/login';
import { store } from '@/core/store/store';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { FlowType, SERVICE_SILENT } from '@/platform/identity/contract';
import { passTime } from '@/testing/passTime';
import { createProviders } from '@/testing/render';
import { endLogin } from './endLogin';
import { useKRIDAuthenticate } from './useKRIDAuthenticate';

jest.mock('@/api/chat/chatCall');
jest.mock('@/core/flags/isFeatureAllowed', () => ({ isFeatureAllowed: jest.fn() }));
jest.mock('@/api/oauth/grants', () => ({ tokenExchangeKRID: jest.fn() }));

const wrapper = createProviders();
/**
 * Spies on the shared client, so the hook's own imports reach them without a module mock.
 */
const client = {
  initialize: jest.spyOn(KRIDClient, 'initialize').mockResolvedValue(undefined),
  authenticate: jest.spyOn(KRIDClient, 'authenticateImpl'),
  logout: jest.spyOn(KRIDClient, 'logout'),
  setCommonOptions: jest.spyOn(KRIDClient, 'setCommonOptions'),
};
const reset = jest.spyOn(navigationAdapter, 'navigateWithResetAction').mockImplementation();
const exchange = jest.mocked(tokenExchangeKRID);
/**
 * The access token is itself JSON, and only its inner `token`, here "identity", goes to the
 * exchange.
 */
const success = { code: 200, accessToken: '{"token":"identity"}' };
/**
 * An Error, unlike the bare codes that the identity client rejects with. The hook tells the
 * gateway's failures from the identity service's by this difference.
 */
const refusal = Object.assign(new Error(), { response: { status: 400 } });

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(LoggerManager, 'warn').mockImplementation();
  // Clearing mocks keeps their queued one-time answers and their implementations; the reset drops
  // both, so a test can't inherit a rejection from the one before.
  client.authenticate.mockReset().mockResolvedValue(success);
  client.logout.mockResolvedValue({ code: 200 });
  exchange.mockResolvedValue({ data: { access_token: 'a', token_type: 'Bearer' } } as never);
  store.dispatch(changeData({ key: 'selectedBGWEnv', value: '' }));
});

/**
 * Makes one attempt and gives the state after it. The state is already loading before any attempt,
 * so a screen can show that from its first render.
 */
async function logIn(onAuthenticate?: () => () => void) {
  const { result } = renderHook(() => useKRIDAuthenticate({ onAuthenticate }), { wrapper });
  expect(result.current.state).toEqual({ isLoading: true, isError: false });
  await act(() => result.current.authenticate({ isShowBiometricOnAppLaunch: false }));
  return result.current.state;
}

it('goes on once the session is stored', async () => {
  // The expectation sits inside the callback because the order matters: the session must be in the
  // store by the time the app moves on.
  const goOn = jest.fn(() => expect(store.getState().login.data?.access_token).toBe('a'));
  expect(await logIn(() => goOn)).toEqual({ isLoading: false, isError: false });
  expect(goOn).toHaveBeenCalledTimes(1);
  expect(exchange).toHaveBeenCalledWith('identity', '');
  expect(client.authenticate.mock.lastCall?.[0]).toMatchObject({
    isForceAuthenticate: false,
    isShowBiometricOnAppLaunch: false,
  });
  expect(store.getState().onboarding.isFirstLogin).toBe(false);
});

// Leaving the screen changes what the hook noted at the start of the attempt, so neither a success
// nor a cancellation may lead anywhere afterwards.
it.each([
  ['succeeds', () => client.authenticate.mockResolvedValue(success)],
  ['is cancelled', () => client.authenticate.mockRejectedValue(5001)],
])('logs nobody in and leads nowhere when it %s after its screen has been left', async (_, end) => {
  end();
  store.dispatch(deleteData());
  const onAuthenticate = jest.fn();
  const { result, unmount } = renderHook(() => useKRIDAuthenticate({ onAuthenticate }), {
    wrapper,
  });
  const login = result.current.authenticate();
  unmount();
  await login;
  expect(store.getState().login.data).toBeNull();
  expect(onAuthenticate).not.toHaveBeenCalled();
  expect(reset).not.toHaveBeenCalled();
});

// The gateway chosen in the developer settings also decides the identity environment and the
// client id.
it('logs in to the development service with the development gateway', async () => {
  store.dispatch(changeData({ key: 'selectedBGWEnv', value: 'dev' }));
  await logIn();
  expect(KRIDClient.environment).toBe('staging');
  expect(client.setCommonOptions).toHaveBeenCalledWith({ clientId: 'di_ziz' });
});

// Both codes count as a cancellation, which is no error; the feature flag picks the route.
it.each([
  [5001, true, 'QMA12PreLoginScreen'],
  [5005, false, 'IntroScreen'],
])('leads back after a login cancelled with %i', async (code, isNewLayout, route) => {
  jest.mocked(isFeatureAllowed).mockReturnValue(isNewLayout);
  client.authenticate.mockRejectedValue(code);
  expect(await logIn()).toEqual({ isLoading: false, isError: false });
  expect(reset.mock.calls).toEqual([[route]]);
});

// The first attempt ends at the 401, before the exchange. The remembered login is then logged out
// and a second attempt succeeds, which makes two authentications but one exchange.
it('drops a remembered login that is refused, and asks again', async () => {
  client.authenticate.mockRejectedValueOnce(401);
  expect(await logIn()).toMatchObject({ isError: false });
  expect(client.logout).toHaveBeenCalledTimes(1);
  expect(client.authenticate).toHaveBeenCalledTimes(2);
  expect(exchange).toHaveBeenCalledTimes(1);
});

// Whatever step fails, the attempt must end in the error state and stay on its screen. Where the
// refusal is repeated, retries run out and the error is set instead of another attempt.
it.each([
  ['the SDK keeps refusing', () => client.authenticate.mockRejectedValue(401)],
  [
    'a refused login cannot be dropped',
    () => {
      client.authenticate.mockRejectedValue(401);
      client.logout.mockRejectedValue(new Error());
    },
  ],
  ['the SDK fails', () => client.authenticate.mockRejectedValue(400)],
  [
    'the identity service stays silent',
    () => client.authenticate.mockRejectedValue(SERVICE_SILENT),
  ],
  ['the SDK does not start', () => client.initialize.mockRejectedValueOnce(undefined)],
  ['the gateway refuses the token', () => exchange.mockRejectedValue(refusal)],
])('ends in an error when %s', async (_, fail) => {
  fail();
  expect(await logIn()).toEqual({ isLoading: false, isError: true });
  expect(reset).not.toHaveBeenCalled();
});

// Fake timers let the waits before a repeated call pass at once.
describe('a call that is lost', () => {
  beforeEach(() => void jest.useFakeTimers());
  afterEach(() => void jest.useRealTimers());

  async function begin() {
    const { result } = renderHook(() => useKRIDAuthenticate(), { wrapper });
    act(() => void result.current.authenticate());
    await passTime();
    return result;
  }

  // Each of the two calls is lost once. The 504 causes a second authentication and the network
  // error a second exchange, but the lost exchange doesn't bring a third authentication.
  it('is sent again, and the one before it is not', async () => {
    client.authenticate.mockRejectedValueOnce(504);
    exchange.mockRejectedValueOnce(new TypeError('Network request failed'));
    const result = await begin();
    await passTime(5000);
    expect(result.current.state).toEqual({ isLoading: false, isError: false });
    expect(client.authenticate).toHaveBeenCalledTimes(2);
    expect(exchange.mock.calls).toEqual([
      ['identity', ''],
      ['identity', ''],
    ]);
    expect(store.getState().login.data?.access_token).toBe('a');
  });

  // The exchange takes 20 seconds to fail, and by then the customer gets the error rather than
  // another wait.
  it('is not sent again where that took long, since the error page has a way out', async () => {
    exchange.mockImplementation(async () => {
      await new Promise((resolve) => setTimeout(resolve, 20_000));
      throw new TypeError('Network request failed');
    });
    const result = await begin();
    await passTime(20_000);
    expect(result.current.state).toEqual({ isLoading: false, isError: true });
    expect(exchange).toHaveBeenCalledTimes(1);
  });

  it('is not sent again for somebody who has logged out meanwhile', async () => {
    client.authenticate.mockRejectedValue(503);
    await begin();
    // Ends the login between the lost call and its repetition. The minute that follows gives a
    // repetition ample time to show up.
    act(() => endLogin('logout'));
    await passTime(60_000);
    expect(client.authenticate).toHaveBeenCalledTimes(1);
  });
});

// The first press fails with the code 400, so the registration is still to be done and the second
// press asks for it again. That one passes the identity service and fails at the gateway with an
// Error, which means the account exists. The third press is therefore a plain login with no flow
// type. One hook serves all three, as it remembers the flow between attempts.
it('registers nobody twice because the gateway has failed', async () => {
  const flowType = FlowType.REGISTER_SKIP_2FA;
  const { result } = renderHook(() => useKRIDAuthenticate({ flowType }), { wrapper });
  client.authenticate.mockRejectedValueOnce(400);
  exchange.mockRejectedValueOnce(refusal);
  for (let press = 0; press < 3; press += 1) await act(() => result.current.authenticate());
  const flows = client.authenticate.mock.calls.map(([options]) => options?.flowType);
  expect(flows).toEqual([flowType, flowType, undefined]);
});

// The first report comes from mounting and the second from the changed consent. Accepting
// marketing grants targeting alone, so the functional permission stays denied.
it('tells the identity service what the user lets analytics know', () => {
  const tell = jest.spyOn(KRIDClient, 'setTealiumJSON');
  renderHook(() => useKRIDAuthenticate(), { wrapper });
  act(() => void store.dispatch(acceptSomeCookies([ICookieConsentType.MARKETING])));
  expect(
    tell.mock.calls.map(([{ visitor_permission_targeting }]: any) => visitor_permission_targeting),
  ).toEqual(['denied', 'granted']);
  expect(tell.mock.lastCall?.[0]).toMatchObject({ visitor_permission_functional: 'denied' });
});
