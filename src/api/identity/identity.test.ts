/*
 * Drives the identity client and the share code hook against a mocked SDK, whose answers are set
 * before the call under test. The client is one object for the whole run: its environment, its
 * options and whether it is initialised last from one test into the next, while the token and the
 * standard answers are put back. The first test therefore has to meet a client that is not yet
 * initialised.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { Platform } from 'react-native';

import { UserAssetType } from '@/core/session/userModel';
import { saveUser } from '@/core/store/slices/login';
import { store } from '@/core/store/store';
import type { SdkAnswer } from '@/platform/identity/contract';
import { KRIDEnvironments } from '@/platform/identity/environments';
import { IDSdk } from '@/platform/identity/identitySdk';
import { ShareCodeConsumer } from './identityConfiguration';
import { KRIDClient } from './kridClient';
import { useShareCode } from './useShareCode';

jest.mock('@/platform/buildConfiguration', () => ({
  getBuildUrl: () => 'https://id.example.com',
  getBuildValue: (key: string) =>
    ({ kridsdkClientIdProducer: 'app', kridsdkClientIdWSC: 'web', kridsdkClientIdPIMO: 'chat' })[
      key
    ],
}));
jest.mock('@/platform/identity/identitySdk', () => ({
  IDSdk: new Proxy({} as Record<string, jest.Mock>, {
    // A method gets its mock at first use and keeps it, so a test can also check one that the
    // client has not touched.
    get: (calls, name: string) => (calls[name] ??= jest.fn()),
  }),
}));

const sdk = IDSdk as unknown as Record<string, jest.Mock>;
/**
 * The methods answered this way take their callback as the last argument; the mock calls it at
 * once, with the same result until told otherwise.
 */
const answer = (name: string, result: SdkAnswer) =>
  sdk[name]!.mockImplementation((...args) => args.at(-1)(result));
const loginWith = (token: unknown) =>
  answer('authenticate', { code: 200, accessToken: JSON.stringify({ token }) });

beforeEach(() => {
  // Clears the recorded calls but not the answers, hence the standard ones are set anew below.
  jest.clearAllMocks();
  ['initialize', 'logout', 'resetSDK'].forEach((name) => answer(name, { code: 200 }));
  KRIDClient.setAuthToken(null);
});

it('initialises the SDK once, and again only after a logout', async () => {
  await KRIDClient.initialize();
  KRIDClient.setEnvironment(KRIDEnvironments.PROD);
  expect(await KRIDClient.initialize()).toBeUndefined();
  // A refused reset leaves the client initialised, so the initialize after it must not set up the
  // bridge again.
  answer('resetSDK', { code: 500 });
  expect(await KRIDClient.resetSDK()).toBeNull();
  await KRIDClient.initialize();
  expect(sdk.initSdkBridge).toHaveBeenCalledTimes(1);

  await KRIDClient.logout();
  await KRIDClient.initialize();
  // The environment set while the SDK was initialised takes effect here, since logout lets
  // initialize run in full.
  expect(sdk.initSdkBridge).toHaveBeenLastCalledWith({ environment: 'prod' });
});

it('lets the caller have the last word on the options of a login', async () => {
  loginWith('abc');
  KRIDClient.setTealiumJSON({ a: 1 });
  await KRIDClient.login({ userName: 'jan@example.com', isShowBiometricOnAppLaunch: false });
  // The caller's false beats the standard true for biometrics, while isForceAuthenticate is false
  // because login itself sets it.
  expect(sdk.authenticate!.mock.lastCall?.[0]).toMatchObject({
    clientId: 'app',
    userName: 'jan@example.com',
    tealiumJson: '{"a":1}',
    isForceAuthenticate: false,
    isShowBiometricOnAppLaunch: false,
    isAutoOtpFlow: true,
  });
});

it.each([
  [{ code: 200, accessToken: '{"token":""}' }, undefined, false],
  [{ code: 200, accessToken: 'no JSON' }, undefined, false],
  [{ code: 5001 }, 5001, false],
  [{ code: 5005 }, 5005, false],
  [{ code: 401 }, 401, true],
])('refuses a login that ends in %j', async (result, reason, keepsToken) => {
  // With a token in place beforehand, the last column shows who clears it: a success without a
  // readable token and the codes 5001 and 5005 do, while a refusal such as 401 leaves it.
  KRIDClient.setAuthToken('before');
  answer('authenticate', result);
  await expect(KRIDClient.authenticateImpl()).rejects.toBe(reason);
  expect(KRIDClient.isLoggedIn()).toBe(keepsToken);
});

it('asks who logs in after a sign-out that the SDK has not taken, and only then', async () => {
  const logIn = async () => {
    await KRIDClient.initialize();
    await KRIDClient.login();
    return sdk.authenticate!.mock.lastCall?.[0].isForceAuthenticate;
  };
  // A login that succeeds settles the open sign-out: the first one asks although login passes
  // false, and the second does not.
  loginWith('abc');
  answer('resetSDK', { code: 500 });
  expect(await KRIDClient.resetSDK()).toBeNull();
  expect(await logIn()).toBe(true);
  expect(await logIn()).toBe(false);
  // What is told anew later must not close the next customer's page.
  expect(sdk.closeLoginPage).toHaveBeenCalledTimes(1);
});

it('leaves no token behind when the user signs out', async () => {
  loginWith('abc');
  await KRIDClient.login();
  // The client drops its token before it turns to the SDK, so this would hold after a refused
  // reset too.
  await KRIDClient.resetSDK();
  expect(KRIDClient.isLoggedIn()).toBe(false);
});

it('ends the login when biometric login is turned off', async () => {
  KRIDClient.setAuthToken('abc');
  // The client throws before it forgets, so a failed attempt must leave the user logged in.
  answer('disableBiometrics', { code: 500, message: 'no sensor' });
  await expect(KRIDClient.disableBiometrics()).rejects.toThrow('no sensor');
  expect(KRIDClient.isLoggedIn()).toBe(true);

  answer('disableBiometrics', { code: 200 });
  await KRIDClient.disableBiometrics();
  expect(KRIDClient.isLoggedIn()).toBe(false);
});

describe('a share code', () => {
  const { WSC, PIMO, REWARDS_PLATFORM } = ShareCodeConsumer;
  const give = (code: object) =>
    answer('getTokenSharedCode', { code: 200, tokenSharedCode: JSON.stringify(code) });

  beforeEach(() => {
    const userAssets = [{ id: '', entityType: 'session', assetType: UserAssetType.GOLD_MFA_KRID }];
    store.dispatch(saveUser({ access_token: 'a', user_info: { sub: 'eva', userAssets } }));
  });

  it('is not asked for without a client id', async () => {
    await expect(KRIDClient.getSharedCode(REWARDS_PLATFORM)).rejects.toThrow('Invalid consumer');
    expect(sdk.getTokenSharedCode).not.toHaveBeenCalled();
  });

  // The two platforms name the fields differently, so the iOS form counts as a failure on Android,
  // as does a code that is not text.
  it.each([
    ['ios', { share_code: { shared_code: 'c1' } }, 'c1'],
    ['android', { shareCode: { shareCode: 'c1' } }, 'c1'],
    ['android', { share_code: { shared_code: 'c1' } }, undefined],
    ['android', { shareCode: { shareCode: 1 } }, undefined],
  ])('on %s is read from %j', async (platform, code, shareCode) => {
    jest.replaceProperty(Platform, 'OS', platform as 'ios');
    give(code);
    const { result } = renderHook(() => useShareCode(WSC));
    await waitFor(() => expect(result.current.isLoading).toBe(false));
    expect(result.current).toMatchObject({ isError: !shareCode });
    expect(result.current.shareCode).toBe(shareCode);
  });

  it('comes again for another consumer, and when asked for after a failure', async () => {
    answer('getTokenSharedCode', { code: 401 });
    const { result, rerender } = renderHook(
      ({ consumer, auto }: { consumer: ShareCodeConsumer; auto: boolean }) =>
        useShareCode(consumer, auto),
      { initialProps: { consumer: WSC, auto: false } },
    );
    expect(sdk.getTokenSharedCode).not.toHaveBeenCalled();
    rerender({ consumer: WSC, auto: true });
    await waitFor(() => expect(result.current.isError).toBe(true));

    give({ shareCode: { shareCode: 'c2' } });
    await act(result.current.getShareCode);
    expect(result.current).toMatchObject({ isError: false, shareCode: 'c2' });
    give({ shareCode: { shareCode: 'c3' } });
    // Another consumer has to bring a new request by itself; otherwise PIMO would be given c2, the
    // code fetched for WSC.
    rerender({ consumer: PIMO, auto: true });
    await waitFor(() => expect(result.current.shareCode).toBe('c3'));
    expect(sdk.getTokenSharedCode!.mock.lastCall?.[0]).toBe('chat');
  });
});
