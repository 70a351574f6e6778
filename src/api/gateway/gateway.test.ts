/*
 * Tests the gateway calls from BGWApiCall down to fetch, which is replaced, so that no request
 * leaves. The store, the headers and the log are the real ones. The answer helper sets what fetch
 * gives, sent reads the last request, and log collects what the logger was told. The store and the
 * credential are shared by all tests and are not reset between them, so some tests tidy up after
 * themselves and their order matters.
 */
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { loginHolder } from '@/core/session/loginEnd';
import { removeUser, saveUser, setIsSigningOut } from '@/core/store/slices/login';
import { changeData } from '@/core/store/slices/developerSettings';
import { store } from '@/core/store/store';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { BGWApiCall } from './bgwApiCall';
import { callApiOrMock } from './callApiOrMock';
import { configure } from './credentials';
import { getErrorReasonFromApiError, getErrorReasonFromError } from './errorReasons';
import { MockHttpError } from './mockHttpError';
import { buildMockMapper, paramsToString } from './mockMapper';

jest.mock('@/platform/buildConfiguration', () => ({
  getBuildValue: (key: string) =>
    ({
      buildType: 'develop',
      orvixToken: 'YXBwOmFwcA==',
      oauthTokenExchangePath: '/oauth2/tokenExchange',
    })[key],
  getBuildUrl: (key: string) => ({ bgwUrl: 'https://gateway.example.com' })[key],
}));
jest.mock('@/platform/randomUuid', () => ({ randomUuid: () => crypto.randomUUID() }));

// Ending the login clears the user in the real store, which the tests of refused calls then look
// at.
loginHolder.lapse = () => void store.dispatch(removeUser());

const gateway = jest.spyOn(global, 'fetch');
const reset = jest.spyOn(navigationAdapter, 'navigateWithResetAction').mockImplementation();
const log: string[] = [];
// Level, title and details are joined by line breaks, which is why the log tests expect texts such
// as log, ApiLog and %H url on successive lines.
LoggerManager.addListener((...entry) => void log.push(entry.join('\n')));

/**
 * Makes a new Response for each call, since a body can be read only once.
 */
const answer = (status: number, data: object = {}) =>
  gateway.mockImplementation(async () => Response.json(data, { status }));
const sent = () => gateway.mock.lastCall?.[0] as Request;

beforeEach(() => {
  log.length = 0;
  reset.mockClear();
  gateway.mockClear();
  // A navigator must exist for a refused call to lead to the login. One test below sets it to
  // null, and this puts it back.
  navigationAdapter.navigator = { getCurrentRoute: () => undefined } as never;
  answer(200);
});

describe('a call', () => {
  const url = '/a';
  // Each row has the operation, its call, and the expected method, address, content type and body.
  // An undefined address stands for the plain one. The body of a get is dropped. A post keeps the
  // caller's content type, while a patch replaces it.
  it.each([
    ['get', { params: { b: 1 }, body: 'x' }, 'GET', 'https://gateway.example.com/a?b=1', null, ''],
    ['post', { body: { b: 1 } }, 'POST', undefined, 'application/json', '{"b":1}'],
    [
      'post',
      { body: 'b=1', headers: { 'Content-Type': 'text/plain' } },
      'POST',
      undefined,
      'text/plain',
      'b=1',
    ],
    [
      'patch',
      { body: [{ op: 'remove' }], headers: { 'Content-Type': 'text/plain' } },
      'PATCH',
      undefined,
      'application/json-patch+json',
      '[{"op":"remove"}]',
    ],
    [
      'authorize',
      {
        body: { a: 'b c', d: '&' },
        headers: { 'Content-Type': 'application/x-www-form-urlencoded' },
      },
      'POST',
      undefined,
      'application/x-www-form-urlencoded',
      'a=b%20c&d=%26',
    ],
  ] as const)('%s %j', async (operation, call, method, address, type, body) => {
    await BGWApiCall[operation]({ url, ...call });
    expect(sent().method).toBe(method);
    expect(sent().url).toBe(address ?? 'https://gateway.example.com/a');
    expect(sent().headers.get('content-type')).toBe(type);
    expect(await sent().text()).toBe(body);
  });

  it('carries the headers of its moment, which the caller may replace or remove', async () => {
    // A full address is used as it is, without the gateway's in front. This request must come
    // before configure, as it expects the app's own Basic credential.
    await BGWApiCall.get({ url: 'https://elsewhere.example.com/' });
    const first = sent().headers;
    expect(sent().url).toBe('https://elsewhere.example.com/');
    expect(first.get('authorization')).toBe('Basic YXBwOmFwcA==');
    expect(first.has('kr-target-environment')).toBe(false);

    // The long token type contains the word bearer, so it is sent simply as Bearer.
    configure('token', 'urn:korimo:params:oauth:token-type:legacy-bearer');
    store.dispatch(changeData({ key: 'selectedBGWEnv', value: 'pre' }));
    await BGWApiCall.get({
      url,
      headers: { 'kr-country-code': undefined, 'Accept-Language': 'en' },
    });
    const second = sent().headers;
    expect(second.get('authorization')).toBe('Bearer token');
    expect(second.get('kr-target-environment')).toBe('pre');
    expect(second.has('kr-country-code')).toBe(false);
    expect(second.get('accept-language')).toBe('en');
    // Each request gets a transaction id of its own.
    expect(second.get('kr-trace-transaction-id')).not.toBe(first.get('kr-trace-transaction-id'));
  });
});

describe('a refused call', () => {
  const user = { access_token: 'token', user_info: { sub: 'jan@example.com' } };

  // Only a 401 outside the login and configuration paths ends the login, and that on a foreign
  // host too. While the user is signing out, even such a 401 leaves the login alone.
  it.each([
    ['/tmf-api/customer', 401, false, true],
    ['https://chat.example.com/messages', 401, false, true],
    ['/tmf-api/customer', 403, false, false],
    ['/oauth2/tokenExchange', 401, false, false],
    ['/configurationManagement/v1/genericAppConfigs', 401, false, false],
    ['/tmf-api/customer', 401, true, false],
  ])(
    '%s with %i, signing out: %s, leads to the login: %s',
    async (url, status, isSigningOut, ends) => {
      store.dispatch(saveUser(user));
      store.dispatch(setIsSigningOut(isSigningOut));
      answer(status, { reason: 'noAccess' });
      await expect(BGWApiCall.get({ url })).rejects.toMatchObject({ response: { status } });
      expect(reset.mock.calls).toEqual(ends ? [['LoginByEmailScreen']] : []);
      expect(store.getState().login.data).toEqual(ends ? null : user);
      // The reason is kept as the page error in every row, whether or not the login ends.
      expect(store.getState().tealium.data.pageError).toBe('noAccess');
      // The store outlives the row, so the flag must not reach the next test.
      store.dispatch(setIsSigningOut(false));
    },
  );

  it('reaches its caller as it is while there is no navigation yet', async () => {
    navigationAdapter.navigator = null;
    answer(401);
    await expect(BGWApiCall.get({ url: '/a' })).rejects.toMatchObject({
      response: { status: 401 },
    });
    // The last row above leaves its user logged in, so the login is cleared here.
    store.dispatch(removeUser());
  });
});

describe('the log', () => {
  const secret = 'qwertz123';
  // The mask is as long as the secret, here nine stars.
  const stars = '*'.repeat(secret.length);

  it.each([
    [
      'authorize',
      { grant_type: 'password', password: secret },
      200,
      `grant_type=password&password=${stars}`,
    ],
    ['authorize', { token: secret, hint: 'x' }, 400, `token=${stars}&hint=x`],
    ['post', { user: [{ password: secret }] }, 200, `"password": "${stars}"`],
  ] as const)('of %s %j hides what is secret', async (operation, body, status, text) => {
    // The answer carries the secret as well, so the request, its headers and the answer must all
    // be masked.
    answer(status, { access_token: secret, reason: 'why' });
    const headers = { kr_ext_bp_id: secret, Authorization: secret };
    // The row with status 400 rejects, and only its log entry matters here.
    await BGWApiCall[operation]({ url: '/a', body, headers }).catch(() => undefined);
    expect(log).toHaveLength(1);
    expect(log[0]).toContain(
      status === 200 ? 'log\nApiLog\n%H url' : 'warn\nApiLowLevelError:\n%H url',
    );
    expect(log[0]).toContain(text);
    expect(log[0]).toContain(`"access_token": "${stars}"`);
    expect(log[0]).not.toContain(secret);
  });

  // The flag replaces the whole body with one word, as card is not a name that the masking is
  // shown to know.
  it('says nothing of a sensitive body', async () => {
    await BGWApiCall.post({ url: '/a', body: { card: '1234' }, sensitive: true });
    expect(log[0]).toContain('%H sentData\nSENSITIVE');
    expect(log[0]).not.toContain('1234');
  });
});

describe('a mock', () => {
  const url = '/a';

  it('answers in place of the gateway while it is on', async () => {
    // The entry is added as b, a and asked for as a, b, so the match must not depend on the order.
    const mapper = buildMockMapper('default')
      .add({ b: 2, a: 1 }, 'found')
      .addError({ c: 3 }, new MockHttpError('locked'));
    // A mapper is off until it is enabled, so this empty object comes from the replaced fetch.
    expect((await callApiOrMock(url, mapper)).data).toEqual({});

    mapper.enable();
    const ask = (params?: object) => callApiOrMock(url, mapper, { ...params });
    // Forgets the call above, so that the last check counts only calls made while the mock was on.
    gateway.mockClear();
    expect(await ask({ a: 1, b: 2 })).toMatchObject({ data: 'found', status: 200 });
    // Parameters without an entry of their own get the default.
    expect((await ask()).data).toBe('default');
    await expect(ask({ c: 3 })).rejects.toMatchObject({ response: { status: 400 } });
    // Remove does not take away an entry made by addError: it gives false, and the next call still
    // fails.
    expect(mapper.remove({ c: 3 })).toBe(false);
    await expect(ask({ c: 3 })).rejects.toThrow('locked');
    // A mock function goes before the entries, so the same parameters no longer fail.
    mapper.setMockFunction(({ keyObject }) => keyObject);
    expect((await ask({ c: 3 })).data).toEqual({ c: 3 });
    expect(gateway).not.toHaveBeenCalled();
  });

  it('knows parameters in any order', () => {
    expect(paramsToString({ b: 2, a: 1 })).toBe('a=1&b=2');
    expect(paramsToString({})).toBe('');
  });
});

// The first row skips an empty reason for the description. The third differs from the second only
// by its missing message, and so is not taken for an API error.
it.each([
  [Object.assign(new Error(), { response: { data: { reason: '', error_description: 'b' } } }), 'b'],
  [{ data: { message: 'x', reason: 'a' } }, 'a'],
  [{ data: { reason: 'a' } }, undefined],
])('reads the reason of %j', (error, reason) => {
  expect(getErrorReasonFromApiError(error)).toBe(reason);
});

it('reads the reason of a GraphQL error', () => {
  // Only the first of several errors is reported.
  const error = { response: { errors: [{ message: 'a' }, { message: 'b' }] } };
  expect(getErrorReasonFromError(error, true)).toBe('a');
  expect(getErrorReasonFromError(new Error('c'), true)).toBeUndefined();
});
