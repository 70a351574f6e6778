import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { createHash } from 'node:crypto';
import { Modal } from 'react-native';
import { WebView } from 'react-native-webview';

import { keyValueStorage } from '../keyValueStorage';
import type { LoginOptions, SdkAnswer } from './contract';
import { KRIDEnvironments } from './environments';
import { LoginPageHost } from './LoginPageHost';
import { standIn } from './standIn';

// All environments get the same host, so the mocked service needs to know only one.
jest.mock('../buildConfiguration', () => ({ getBuildUrl: () => 'https://id.example.com' }));
jest.mock('../randomUuid', () => ({ randomUuid: () => crypto.randomUUID() }));
jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);
// Renders nothing; the tests need only the props that the host hands to it.
jest.mock('react-native-webview', () => ({ WebView: () => null }));
// Computes real digests, so that the challenge in the page's address can be checked against the
// verifier.
jest.mock('expo-crypto', () => ({
  CryptoDigestAlgorithm: { SHA256: 'sha256' },
  CryptoEncoding: { BASE64: 'base64' },
  digestStringAsync: async (algorithm: string, text: string, { encoding }: any) =>
    jest.requireActual('node:crypto').createHash(algorithm).update(text).digest(encoding),
}));

type Answer = [status: number, body?: object] | 'offline';

/** What the service answers to each call; what it has been asked is in `calls`. */
let answers: Record<string, Answer>;
/**
 * Emptied before each test but never replaced, so the mocked `fetch` and the tests see the same
 * list.
 */
const calls: { call: string; body?: any }[] = [];

beforeEach(() => {
  calls.length = 0;
  void keyValueStorage.removeItem('identityLogin');
  // By default a logout succeeds and no session is accepted. A call that is not listed, such as
  // `POST /token`, is answered with 404.
  answers = { 'DELETE /session': [200], 'POST /session': [401] };
  jest.spyOn(global, 'fetch').mockImplementation(async (address, init) => {
    // Method and path make the key, as in "POST /token".
    const call = `${init?.method} ${String(address).replace('https://id.example.com', '')}`;
    calls.push({ call, body: init?.body && JSON.parse(String(init.body)) });
    const answer = answers[call] ?? [404];
    // A real `fetch` also rejects with a TypeError when there is no connection, whereas an error
    // status still resolves.
    if (answer === 'offline') throw new TypeError('Network request failed');
    return Response.json(answer[1] ?? {}, { status: answer[0] });
  });
  standIn.initSdkBridge({ environment: KRIDEnvironments.PROD });
  render(<LoginPageHost Cover={() => null} />);
});

/**
 * Makes a promise of a call that answers through a callback.
 */
const ask = (call: (callback: (answer: SdkAnswer) => void) => void) =>
  new Promise<SdkAnswer>((resolve) => call(resolve));
const authenticate = (options: LoginOptions = {}) =>
  ask((callback) => standIn.authenticate({ clientId: 'app', ...options }, callback));

/**
 * The page comes only after asynchronous steps, so this tries again until the web view is there.
 */
const page = () => waitFor(() => screen.UNSAFE_getByType(WebView).props);
const addressOf = ({ source }: any) => new URL(source.uri);

it('fetches the token of a login on the page with a proof that only it can give', async () => {
  answers['POST /token'] = [200, { accessToken: 'abc' }];
  const login = authenticate({ userName: 'a+b@example.com', uiLocale: 'cs_CZ' });
  const view = await page();
  const { pathname, searchParams } = addressOf(view);
  expect(pathname).toBe('/login');
  expect(Object.fromEntries(searchParams)).toMatchObject({
    client_id: 'app',
    lang: 'cs_CZ',
    login_hint: 'a+b@example.com',
    return: 'tarvo://identity',
  });

  // An address of the service itself may load; only the return address is held back.
  expect(view.onShouldStartLoadWithRequest({ url: 'https://id.example.com/login' })).toBe(true);
  act(() => {
    expect(view.onShouldStartLoadWithRequest({ url: 'tarvo://identity?code=200&grant=g1' })).toBe(
      false,
    );
  });
  // The caller gets the token wrapped in a JSON text, not the bare one that the service sent.
  expect(await login).toEqual({ code: 200, accessToken: '{"token":"abc"}' });
  expect(screen.UNSAFE_queryByType(WebView)).toBeNull();

  const { grant, verifier } = calls.at(-1)?.body;
  expect(grant).toBe('g1');
  // The page's address carries only the hash of the verifier; the verifier itself goes out with
  // the grant. The mocked digest gives plain base64, so this comparison in base64url also proves
  // that the text was converted for use in an address.
  expect(createHash('sha256').update(verifier).digest('base64url')).toBe(
    searchParams.get('challenge'),
  );
});

// The ways out that a person or the app can take all give 5001. A page that fails to load gives
// 404 to the caller, although the host ends it with 500.
it.each([
  ['the back key', () => fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose'), 5001],
  ['the app', () => standIn.closeLoginPage?.(), 5001],
  [
    'its own button',
    (view: any) => view.onShouldStartLoadWithRequest({ url: 'tarvo://identity?code=5001' }),
    5001,
  ],
  ['a failure', (view: any) => view.onError(), 404],
])('ends a page that is left by %s', async (_, leave, code) => {
  const login = authenticate();
  const view = await page();
  act(() => void leave(view));
  expect(await login).toMatchObject({ code });
  expect(screen.UNSAFE_queryByType(WebView)).toBeNull();
});

it('opens one page for all who ask', async () => {
  // Both ask before there is a page, and the single failure below must answer both.
  const logins = [authenticate(), authenticate()];
  const view = await page();
  await act(async () => view.onError());
  expect(await Promise.all(logins)).toMatchObject([{ code: 404 }, { code: 404 }]);
});

it('needs no page while the login is remembered', async () => {
  // This first login goes through the page, so that there is one to remember.
  answers['POST /token'] = [200, { accessToken: 'first' }];
  const login = authenticate();
  const { onShouldStartLoadWithRequest } = await page();
  void act(() => onShouldStartLoadWithRequest({ url: 'tarvo://identity?code=200&grant=g1' }));
  await login;

  answers['POST /session'] = [200, { accessToken: 'second' }];
  const answer = await authenticate({ isShowBiometricOnAppLaunch: true });
  expect(answer).toEqual({ code: 200, accessToken: '{"token":"second"}' });
  // The wish for a fingerprint or a face reaches the service as "ask", and the session request is
  // the last call: no grant was exchanged.
  expect(calls.at(-1)?.body).toEqual({ clientId: 'app', biometrics: 'ask' });
});

it('works without the storage', async () => {
  const refused = async () => Promise.reject(new Error('SecurityError'));
  // Reading, writing and removing all fail, so neither the login nor the logout may depend on
  // them.
  const methods = (['getItem', 'setItem', 'removeItem'] as const).map((name) =>
    jest.spyOn(keyValueStorage, name).mockImplementation(refused),
  );
  answers['POST /token'] = [200, { accessToken: 'abc' }];
  const login = authenticate();
  const { onShouldStartLoadWithRequest } = await page();
  void act(() => onShouldStartLoadWithRequest({ url: 'tarvo://identity?code=200&grant=g1' }));
  expect(await login).toMatchObject({ code: 200 });
  expect(await ask(standIn.logout)).toEqual({ code: 200 });
  // The service is told of the logout even though nothing could be read about a login.
  expect(calls.at(-1)?.call).toBe('DELETE /session');
  // The later tests write to the storage themselves and need the real methods back.
  methods.forEach((method) => method.mockRestore());
});

it('leaves it to the customer to open a page again whose grant may be spent', async () => {
  // The connection breaks during the exchange, so nobody can tell whether the service has already
  // used up the grant. The login fails instead of trying it again.
  answers['POST /token'] = 'offline';
  const login = authenticate();
  const { onShouldStartLoadWithRequest } = await page();
  void act(() => onShouldStartLoadWithRequest({ url: 'tarvo://identity?code=200&grant=g1' }));
  expect(await login).toMatchObject({ code: 404 });
});

it('shows no page for a silent login', async () => {
  expect(await authenticate({ isSilent: true })).toMatchObject({ code: 401 });
});

it('does not remember a login whose answer comes after the logout', async () => {
  // Puts a remembered login in place without going through a page.
  await keyValueStorage.setItem('identityLogin', 'remembered');
  answers['POST /session'] = [200, { accessToken: 'of the last customer' }];
  const login = authenticate();
  // Closes the login while it is still under way, and the reset follows before its answer is
  // awaited.
  standIn.closeLoginPage?.();
  await ask(standIn.resetSDK);
  expect(await login).toMatchObject({ code: 5001 });
  // The service would still hand out a token here, so the refusal shows that the login is no
  // longer remembered on the device.
  expect(await authenticate({ isSilent: true })).toMatchObject({ code: 401 });
});

it('lets nobody in with a login that was ended offline', async () => {
  await keyValueStorage.setItem('identityLogin', 'remembered');
  answers['DELETE /session'] = 'offline';
  answers['POST /session'] = [200, { accessToken: 'of the last customer' }];
  // The caller learns that the service could not be told, yet the login must be over on this
  // device all the same.
  expect(await ask(standIn.resetSDK)).toMatchObject({ code: 503 });
  // Not awaited, because it stays open until the page is closed at the end of the test.
  void authenticate({ isForceAuthenticate: true, isShowBiometricOnAppLaunch: true });
  expect(addressOf(await page()).searchParams.get('biometrics')).toBeNull();
  // Neither the forced login nor its wish for biometrics has asked for a session, which the
  // service would have granted with the last customer's token.
  expect(calls.map(({ call }) => call)).toEqual(['DELETE /session']);
  act(() => standIn.closeLoginPage?.());
});

it('does not open a page that the app closed beforehand, but opens the next one', async () => {
  const login = authenticate();
  // Comes in the same turn as the call above, before any page can have been rendered.
  standIn.closeLoginPage?.();
  expect(await login).toMatchObject({ code: 5001 });

  const next = authenticate();
  // Would run out of time if the earlier closing still applied to this login.
  await page();
  act(() => standIn.closeLoginPage?.());
  await next;
});
