/*
 * Runs the network layer as a whole, with only the HTTP call, the network state and the secure
 * storage replaced. Before each test the records are emptied and the layer is loaded anew, so no
 * token, cached answer or network state passes from one test to the next. A second launch() within
 * a test plays a restart of the app: memory is lost while the records stay.
 */
import { isNetworkConnected } from '@/platform/networkState';
import { requestApi } from './httpClient';

// onNetworkChange does nothing here, so the layer keeps the state that it got from its first
// question.
jest.mock('@/platform/networkState', () => ({
  isNetworkConnected: jest.fn(),
  onNetworkChange: jest.fn(),
}));
jest.mock('./httpClient', () => ({ requestApi: jest.fn() }));
/**
 * Jest lifts the mock factories above the other code and lets them use outside variables only if
 * their names begin with "mock".
 */
const mockRecords = new Map<string, string>();
jest.mock('@/platform/secureStorage', () => ({
  secureStorage: {
    // The map's key is the service followed directly by the key, a form that the test of the plain
    // password relies on.
    getItem: async (key: string, service: string) => mockRecords.get(service + key) ?? null,
    setItem: async (key: string, value: string, service: string) =>
      void mockRecords.set(service + key, value),
    removeItem: async (key: string, service: string) => void mockRecords.delete(service + key),
  },
}));

const send = jest.mocked(requestApi);
const network = jest.mocked(isNetworkConnected);
const answer = (status: number, data = {}) => ({ status, data }) as never;

/** The layer keeps its token and the state of the network for as long as the app runs. */
function launch() {
  let layer: typeof import('./index') & typeof import('./keychain');
  // Both modules load in one isolated registry, so the keychain functions belong to the same copy
  // of the layer as AuthApi.
  jest.isolateModules(() => {
    layer = { ...jest.requireActual('./index'), ...jest.requireActual('./keychain') };
  });
  return layer!;
}

let app: ReturnType<typeof launch>;

beforeEach(() => {
  mockRecords.clear();
  // A reset also drops answers that were queued but not used, which would otherwise reach the next
  // test.
  send.mockReset();
  network.mockReset().mockResolvedValue(true);
  app = launch();
});

const url = 'https://api.example.com:8443/oauth/token';
const server = 'https://api.example.com:8443';
const form = { 'Content-Type': 'application/x-www-form-urlencoded' };
/**
 * The refresh token follows from the name, so 'a' gives a-refresh and a renewal shows which grant
 * it used.
 */
const token = (name: string) =>
  answer(200, { access_token: name, token_type: 'Bearer', refresh_token: `${name}-refresh` });

describe('a request', () => {
  const request = { type: 'GET', url: '/a' };
  const cached = { policy: 'cache_exists' as const };

  it('is answered from the cache until the answer expires', async () => {
    jest.useFakeTimers();
    // With two different answers queued, a second 'first' proves that nothing was sent.
    send.mockResolvedValueOnce(answer(200, 'first')).mockResolvedValueOnce(answer(200, 'second'));
    const ask = () => app.execute(request, { ...cached, expiration: 1000 });
    expect(await ask()).toEqual({ status: 200, data: 'first' });
    expect(await ask()).toEqual({ status: 200, data: 'first' });
    // An entry counts only while its end lies after the present, so 1001 ms is past a life of
    // 1000.
    jest.advanceTimersByTime(1001);
    expect(await ask()).toEqual({ status: 200, data: 'second' });
    jest.useRealTimers();
  });

  it('is not sent without a way to keep its answer, nor offline', async () => {
    // No expiration becomes NaN, and the cache gives up before it asks for the network state. That
    // is why the state can still be set on the next line.
    expect(await app.execute(request, cached)).toBeUndefined();
    network.mockResolvedValue(false);
    expect(await app.execute(request)).toBe(false);
    await expect(app.execute(request, { ...cached, expiration: 1 })).rejects.toBeUndefined();
    await expect(app.AuthApi.authorize(url)).rejects.toBe(false);
    expect(send).not.toHaveBeenCalled();
    // Three calls were made offline, yet the device was asked once: the first answer is
    // remembered.
    expect(network).toHaveBeenCalledTimes(1);
  });
});

describe('a token', () => {
  it('outlives the process, for its own server', async () => {
    send.mockResolvedValue(token('a'));
    await app.AuthApi.authorize(url, form, { user: 'jan', password: 'x y' });
    expect(send.mock.lastCall?.[0]).toMatchObject({ type: 'POST', data: 'user=jan&password=x+y' });
    expect(await app.getServerPassword(server)).toMatchObject({
      server,
      username: `${server}-userCredentials`,
      password: { accessToken: 'a', params: 'user=jan&password=x+y' },
    });

    // The new client has no token in memory and finds the grant by the server part of the address,
    // port included.
    const { AuthApi } = launch();
    await AuthApi.request({ type: 'GET', url: `${server}/data` });
    expect(send.mock.lastCall?.[0].headers).toEqual({ Authorization: 'Bearer a' });
    // No grant is kept for this host, so the request fails before it is sent.
    await expect(launch().AuthApi.request({ url: 'https://other.example.com' })).rejects.toThrow(
      'you must be authorize',
    );
  });

  it.each([
    [208, true],
    [209, false],
    [226, true],
    [302, false],
  ])('comes with status %i: %s', async (status, isSuccess) => {
    // The mock resolves whatever the status, so the outcome rests on the layer's own check.
    send.mockResolvedValue(answer(status));
    const outcome = app.AuthApi.authorize(url).then(
      () => true,
      () => false,
    );
    expect(await outcome).toBe(isSuccess);
  });

  it('is renewed once when it is refused', async () => {
    // One object serves as every refusal, so that toBe can tell that the error comes through
    // unchanged.
    const refusal = { response: { status: 401 } };
    send.mockResolvedValueOnce(token('a'));
    await app.AuthApi.authorize(url, form, { user: 'jan' });

    send
      .mockRejectedValueOnce(refusal)
      .mockResolvedValueOnce(token('b'))
      .mockResolvedValueOnce(answer(200, 'data'));
    expect(await app.AuthApi.request({ url: '/a' })).toEqual({ status: 200, data: 'data' });
    // Call 0 authorised, call 1 was refused and call 2 is the renewal: the old form fields with
    // the two new ones behind them.
    expect(send.mock.calls[2]?.[0].data).toBe(
      'user=jan&grant_type=refresh_token&refresh_token=a-refresh',
    );
    expect(send.mock.lastCall?.[0].headers).toEqual({ Authorization: 'Bearer b' });

    // Here the renewal succeeds but the repeated request is refused again, which must end in the
    // error and not in another renewal.
    send
      .mockRejectedValueOnce(refusal)
      .mockResolvedValueOnce(token('c'))
      .mockRejectedValue(refusal);
    await expect(app.AuthApi.request({ url: '/a' })).rejects.toBe(refusal);

    const calls = send.mock.calls.length;
    expect(await app.AuthApi.request({ url: '/a', onError: () => 'handled' })).toBe('handled');
    // One more call means that the handler took the 401 without a renewal or a repeat.
    expect(send).toHaveBeenCalledTimes(calls + 1);
  });
});

it('gives a password that is no JSON as it was stored', async () => {
  const entry = { username: 'jan', password: 'plain' };
  mockRecords.set(`${server}serverPassword`, JSON.stringify(entry));
  // The entry comes back without the server field, which is added only when the password can be
  // parsed.
  expect(await app.getServerPassword(server)).toEqual(entry);
  await app.resetServerPassword(server);
  expect(await app.hasServerPassword(server)).toBe(false);
});

it('sends calls to the gateway with its address and headers', async () => {
  app.BGW.configure('https://bgw.example.com', { a: '1', b: '1' });
  // The type in the last record beats 'GET', and the call's b beats the configured one. The false
  // spares the test a token.
  await app.BGW.request('GET', '/data', { b: '2' }, { type: 'PUT' }, false);
  expect(send.mock.lastCall?.[0]).toEqual({
    type: 'PUT',
    url: 'https://bgw.example.com/data',
    headers: { a: '1', b: '2' },
  });
});
