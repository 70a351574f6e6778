import { _apiConfig } from '../gateway/credentials';
import { anonymousAuthentication, getSharedCode, revokeToken, tokenExchangeKRID } from './grants';
import { mockLogin } from './mockLogin';
import { storeLoginResponse } from './storeLoginResponse';

jest.mock('@/platform/buildConfiguration', () => ({
  getBuildValue: (key: string) => (key.endsWith('Path') ? `/${key}` : key),
  getBuildUrl: (key: string) => `https://${key.toLowerCase()}.example.com/base`,
}));

const gateway = jest
  .spyOn(global, 'fetch')
  .mockImplementation(async () => Response.json({ access_token: 'a' }));

const sent = async () => {
  const request = gateway.mock.lastCall?.[0] as Request;
  const form = Object.fromEntries(new URLSearchParams(await request.text()));
  return { path: new URL(request.url).pathname, headers: request.headers, form };
};

it.each([
  ['', 'kridurl.example.com'],
  ['dev', 'kridstagingurl.example.com'],
  ['sys', 'kridstagingrefurl.example.com'],
])('exchanges the token of an identity login, environment "%s"', async (environment, issuer) => {
  const { data } = await tokenExchangeKRID('t&1', environment);
  expect(data).toEqual({ access_token: 'a' });
  const { path, headers, form } = await sent();
  expect(path).toBe('/base/oauthTokenExchangePath');
  expect(headers.get('authorization')).toBe('Basic orvixToken');
  expect(headers.get('kr_ext_bp_id')).toBe('partnerId');
  expect(headers.get('kr-country-code')).toBe('CZ');
  expect(form).toEqual({
    grant_type: 'urn:ietf:params:oauth:grant-type:token-exchange',
    subject_token: 't&1',
    subject_token_type: 'urn:korimo:params:oauth:token-type:korimo_id',
    subject_token_iss: issuer,
  });
});

it.each([
  ['anonymous login', anonymousAuthentication, 'orvixToken', { grant_type: 'client_credentials' }],
  ['revocation', () => revokeToken('t'), 'orvixLogoutToken', { token: 't' }],
  ['shared code', () => getSharedCode('t'), 'orvixToken', { subject_token: 't' }],
])('sends the right credential with the %s', async (_, call, credential, fields) => {
  await call();
  const { headers, form } = await sent();
  expect(headers.get('authorization')).toBe(`Basic ${credential}`);
  expect(headers.get('content-type')).toBe('application/x-www-form-urlencoded');
  expect(form).toMatchObject(fields);
});

it('reads a login with holes as one that has less in it', async () => {
  const session = { id: null, entityType: 'session', relatedAsset: null };
  const line = { id: '1', role: null, relatedAsset: [null, { id: null }, { id: '2' }] };
  const userAssets = [null, { id: null, entityType: 'product' }, line, session];
  gateway.mockResolvedValueOnce(
    Response.json({ access_token: 'a', user_info: { sub: 's', role: null, userAssets } }),
  );
  expect((await tokenExchangeKRID('t', '')).data.user_info).toStrictEqual({
    sub: 's',
    userAssets: [
      { id: '1', relatedAsset: [{ id: '2' }] },
      { id: '', entityType: 'session' },
    ],
  });
});

it('speaks for the user only after an answer that has a token and its type', () => {
  const type = 'urn:korimo:params:oauth:token-type:legacy-bearer';
  storeLoginResponse({ access_token: 'new', token_type: type });
  expect(storeLoginResponse({ access_token: 'newer' }).payload).toEqual({ access_token: 'newer' });
  expect(storeLoginResponse().payload).toBeUndefined();
  expect(_apiConfig).toMatchObject({ accessToken: 'new', tokenType: type });
});

describe('the mock of a login', () => {
  const logIn = (username: string, password = 'x') => mockLogin.get({}, { username, password });

  it.each([
    ['TEST@example.com', 'PLK73', ['owner'], 23],
    ['777123456', 'PLK84', ['admin'], 11],
    ['test@example.com', 'PLK95', ['user'], 1],
    ['empty.role@example.com', 'any', ['empty'], 23],
  ])('lets in %s with %s', async (name, password, role, assets) => {
    const { user_info: user } = (await logIn(name, password)) as any;
    expect(user).toMatchObject({ role });
    expect(user.userAssets).toHaveLength(assets);
  });

  it.each([
    ['disabled.login@example.com', 'UnknownLoginError'],
    ['locked@example.com', 'AccountLockedException'],
    ['777123456', 'PhonePasswordMismatchException'],
    ['test@example.com', 'EmailPasswordMismatchException'],
  ])('refuses %s with %s', async (name, reason) => {
    await expect(logIn(name)).rejects.toThrow(reason);
  });

  it('refuses a call without a body', async () => {
    await expect(mockLogin.get()).rejects.toThrow('Empty login body');
  });
});
