/*
 * Sends requests to one running operator, which the tests here share, and checks how its website,
 * identity pages and rewards answer. `shareCodeFor` logs a customer in, trades the session cookie
 * for a share code made for one client, and the tests put that code into an address. Tests that
 * need a code get a fresh one, since a used-up code is refused.
 */
import { type TestOperator, build, form, jsonRequest, startForTest } from '../testing';

let operator: TestOperator;
beforeAll(async () => {
  operator = await startForTest();
});
afterAll(() => operator.close());

const email = 'jana.malinova@example.com';

async function shareCodeFor(clientId: string) {
  const { cookie: Cookie } = await operator.logIn(email);
  const init = jsonRequest('POST', { clientId }, { Cookie });
  return (await (await operator.call('/identity/shareCode', init)).json()).shareCode as string;
}

test.each([
  ['/telefony/', 200],
  ['/web/telefony/lumo-9', 200],
  ['/web/_sys_/FileStorage/download/1/794/prehled-tarifu-a-sluzeb.pdf', 200],
  ['/web/telefony/none', 404],
  ['/pece/none', 404],
  ['/web/none', 404],
  ['/rewards/none', 404],
])('%s answers %i', async (path, status) => {
  expect((await operator.call(path)).status).toBe(status);
});

// `..//evil.example` becomes `/web/..//evil.example`, which resolves to the path `//evil.example`.
// A browser would take that in a `location` header for another host, so what is no known page has
// to end at `/web/muj`.
test.each(['//evil.example/x', '..//evil.example', '/.//evil.example', '..\\\\evil.example'])(
  'a login does not lead to %s',
  async (next) => {
    const shareCode = await shareCodeFor(build.kridsdkClientIdWSC);
    const answer = await operator.call(`/web/muj/auth/share?${form({ shareCode, next })}`);
    expect(answer.headers.get('location')).toBe('/web/muj');
  },
);

test.each(['//evil.example', '/a/..//evil.example', '/.//evil.example'])(
  'a page of the identity service does not return to %s',
  async (redirect_uri) => {
    const share_code = await shareCodeFor(build.kridsdkClientIdSelfcare);
    const query = form({ share_code, redirect_uri });
    expect((await operator.call(`/identity/asui/r/selfcare?${query}`)).status).toBe(400);
  },
);

test('the rewards open only with a share code and the reference of the same customer', async () => {
  const { call } = operator;
  const grant = await call('/gateway2/oauth2/clientCredentials', {
    method: 'POST',
    headers: { Authorization: `Basic ${build.orvix2Token}` },
    body: form({ grant_type: 'client_credentials' }),
  });
  const Authorization = `Bearer ${(await grant.json()).access_token}`;
  // The share code belongs to `email` whichever customer `nonmsisdn` names, so the two can be made
  // to disagree.
  const open = async (nonmsisdn: string, clientId = build.kridsdkClientIdRewards) => {
    const body = { nonmsisdn, type: 'PERSISTENT', countryCode: 'CZ' };
    const init = jsonRequest('POST', body, { Authorization });
    const { acr } = await (await call('/gateway2/v2/acr/nonMsisdnToShortAcr', init)).json();
    const query = form({ acr: btoa(acr), stkn: await shareCodeFor(clientId) });
    return (await call(`/rewards/dashboard?${query}`)).status;
  };

  // The second case changes only the customer of the reference, the third only the client of the
  // code.
  expect(await open(email)).toBe(200);
  expect(await open('petr.dvoracek@example.com')).toBe(403);
  expect(await open(email, build.kridsdkClientIdWSC)).toBe(403);
});
