/*
 * Walks through logins as a browser or the app would: codes, remembered sessions, grants,
 * registration, share codes and visits to the website. The tests read codes and tokens out of the
 * answers and feed them into the next request, so the order of the calls matters. Each test gets a
 * fresh operator, because they register people, change a phone number and use up codes.
 */
import { createHash } from 'node:crypto';

import { type TestOperator, build, form, jsonRequest, startForTest } from '../testing';

const email = 'jana.malinova@example.com';
let operator: TestOperator;
beforeEach(async () => {
  operator = await startForTest();
});
afterEach(() => operator.close());

/**
 * Reads both values from the HTML of the code page; a page without them gives empty strings, not
 * an exception.
 */
const readCode = (text: string) => ({
  verification: /name="verification" value="([^"]+)"/.exec(text)?.[1] ?? '',
  code: /<b>(\d{6})<\/b>/.exec(text)?.[1] ?? '',
});
/**
 * Stays at six digits and always differs: '000041' becomes '000042', and '999999' wraps round to
 * '000000'.
 */
const otherCode = (code: string) => String((Number(code) + 1) % 1_000_000).padStart(6, '0');

test('a login by code says what is wrong, lets the right code in once, and dies after five tries', async () => {
  const { loginPage } = operator;
  const sent = readCode((await loginPage({ step: 'email', email })).text);

  // The later code overrides the one from the page while the verification id stays right, so only
  // the code is at fault.
  const wrong = { step: 'code', ...sent, code: otherCode(sent.code) };
  const refused = await loginPage(wrong);
  expect(refused.message).toBeUndefined();
  expect(refused.text).toContain('The code doesn’t match');

  expect((await loginPage({ step: 'code', ...sent })).message).toMatchObject({ code: 200 });
  // The same form fails the second time, because the first success used up the code.
  expect((await loginPage({ step: 'code', ...sent })).message).toBeUndefined();

  const next = readCode((await loginPage({ step: 'email', email })).text);
  // Five wrong codes end the verification, so even the right one then gets the start page with its
  // notice.
  for (let tries = 0; tries < 5; tries += 1) {
    await loginPage({ step: 'code', ...next, code: otherCode(next.code) });
  }
  expect((await loginPage({ step: 'code', ...next })).text).toContain('no longer valid');
});

test('a login stays remembered until logout, and biometrics guard it when asked for', async () => {
  const { call, loginPage, logIn } = operator;
  const { cookie: Cookie } = await logIn(email);
  const session = (biometrics?: string) =>
    call(
      '/identity/session',
      jsonRequest('POST', { clientId: build.kridsdkClientIdProducer, biometrics }, { Cookie }),
    );

  // No page is involved: the cookie alone yields an access token, which the operator then
  // exchanges.
  const silent = await (await session()).json();
  expect((await operator.exchange(silent.accessToken)).status).toBe(200);

  await call('/identity/biometrics', { method: 'PUT', headers: { Cookie } });
  // With biometrics on, the same session answers 401 or 200 depending on whether the call asks for
  // the check.
  expect((await session('ask')).status).toBe(401);
  expect((await session()).status).toBe(200);
  const confirmed = await loginPage({ step: 'biometrics' }, { biometrics: 'ask' }, Cookie);
  expect(confirmed.message).toMatchObject({ code: 200 });
  // Without the cookie there is no session to confirm, so the step falls back to the start page.
  expect((await loginPage({ step: 'biometrics' })).message).toBeUndefined();

  await call('/identity/session', { method: 'DELETE', headers: { Cookie } });
  expect((await session()).status).toBe(401);
});

test('a browser tab returns a grant that only the app with the verifier can use', async () => {
  const { call, loginPage } = operator;
  const verifier = 'a random text of the app';
  const challenge = createHash('sha256').update(verifier).digest('base64url');
  const returned = { return: 'tarvo://login', challenge };
  // Each run issues a new grant; the choose step logs in without a code.
  const finish = async () => {
    const { response } = await loginPage({ step: 'choose', email }, returned);
    return new URL(response.headers.get('location') ?? '').searchParams.get('grant');
  };
  const collect = (grant: string | null, given: string) =>
    call('/identity/token', jsonRequest('POST', { grant, verifier: given }));

  // The hash of 'guessed' differs from the challenge. The attempt also takes the grant, so the
  // next part begins with a fresh one.
  expect((await collect(await finish(), 'guessed')).status).toBe(400);
  const grant = await finish();
  const collected = await collect(grant, verifier);
  const { accessToken } = await collected.json();
  expect((await operator.exchange(accessToken)).status).toBe(200);
  expect((await collect(grant, verifier)).status).toBe(400);

  const cancelled = await loginPage({ step: 'cancel' }, returned);
  expect(cancelled.response.headers.get('location')).toBe('tarvo://login?code=5001');
  // A foreign return address is refused, and so is the app's own address without a challenge.
  for (const wrong of [{ return: 'https://example.com', challenge }, { return: 'tarvo://login' }]) {
    expect((await loginPage({ step: 'choose', email }, wrong)).response.status).toBe(400);
  }
});

test('a new person registers, sets a password, and then needs it', async () => {
  const { loginPage } = operator;
  const person = { givenName: 'Nina', familyName: 'Říhová', email: 'nina@example.com' };
  const registration = { step: 'registration', ...person, phoneNumber: '+420 609 111 222' };
  // The email given last replaces Nina's with one that already belongs to a customer.
  const taken = await loginPage({ ...registration, email }, { flow: 'register' });
  expect(taken.text).toContain('already an account');

  const welcome = await loginPage(registration, { flow: 'register' });
  const registered = await loginPage({ step: 'code', ...readCode(welcome.text) });
  expect(registered.message).toMatchObject({ code: 200 });

  const reset = { flow: 'resetpassword' };
  const askForCode = async (query = {}) =>
    readCode((await loginPage({ step: 'email', email: person.email }, query)).text);
  const sent = await askForCode(reset);
  // The length is checked before the code, so this refusal leaves the code usable and the next
  // attempt can send it again.
  const short = await loginPage({ step: 'code', ...sent, password: 'short' }, reset);
  expect(short.text).toContain('at least 8');
  const changed = await loginPage({ step: 'code', ...sent, password: 'long enough' }, reset);
  expect(changed.message).toMatchObject({ code: 200 });

  // Asks for a new code on each call, since a right code is used up even when the password beside
  // it is wrong.
  const withPassword = async (password: string) =>
    (await loginPage({ step: 'code', ...(await askForCode()), password })).message;
  expect(await withPassword('something else')).toBeUndefined();
  expect(await withPassword('long enough')).toMatchObject({ code: 200 });
});

test('a share code opens the pages of its client, once', async () => {
  const { call, logIn } = operator;
  const { cookie: Cookie } = await logIn(email);
  const shareCode = async (clientId: string) => {
    const init = jsonRequest('POST', { clientId }, { Cookie });
    return (await (await call('/identity/shareCode', init)).json()).shareCode as string;
  };
  const change = (share_code: string, headers = {}) => {
    const query = form({ share_code, redirect_uri: '/web/', ui_locales: 'en_GB' });
    return call(`/identity/asui/r/qma/update/msisdn?${query}`, { headers });
  };

  // This client may receive share codes, but the page belongs to the self-care client, so its code
  // gives 403.
  expect((await change(await shareCode(build.kridsdkClientIdWSC))).status).toBe(403);
  const code = await shareCode(build.kridsdkClientIdSelfcare);
  const opened = await change(code);
  expect(opened.status).toBe(200);
  expect((await change(code)).status).toBe(403);

  // The share code is spent by now; the cookie set by the opened page identifies the person
  // instead. Only its name and value go back, without the attributes.
  const saved = await call('/identity/asui/r/qma/update/msisdn?redirect_uri=/web/', {
    method: 'POST',
    headers: { Cookie: opened.headers.get('set-cookie')?.split(';')[0] ?? '' },
    body: form({ value: '609 333 444' }),
  });
  expect(saved.headers.get('location')).toBe('/web/');
  // The number was typed without a prefix and comes back with 420 in front.
  expect((await logIn(email)).login.user_info.phone_number).toBe('420609333444');

  const next = form({
    shareCode: await shareCode(build.kridsdkClientIdWSC),
    next: '/muj/profil?krconsents=funa',
  });
  const visit = await call(`/web/muj/auth/share?${next}`);
  expect(visit.headers.get('location')).toBe('/web/muj/profil?krconsents=funa');
});

test.each([
  ['at logout', 'DELETE', '/identity/session'],
  [
    'when the login page shows',
    'GET',
    `/identity/login?client_id=${build.kridsdkClientIdProducer}`,
  ],
])('the website forgets the customer %s', async (_, method, address) => {
  const { call, logIn } = operator;
  const { cookie: Cookie } = await logIn(email);
  const init = jsonRequest('POST', { clientId: build.kridsdkClientIdWSC }, { Cookie });
  const { shareCode } = await (await call('/identity/shareCode', init)).json();
  const visit = await call(`/web/muj/auth/share?${form({ shareCode, next: '/muj' })}`);
  const headers = { Cookie: visit.headers.get('set-cookie')?.split(';')[0] ?? '' };
  const website = async () => (await call('/web/muj', { headers })).text();

  // Shows that the visit knew the customer; without this the last check could pass for a visit
  // that never worked.
  expect(await website()).toContain(email);
  // The login and the website visit have a cookie each, and both are sent so that the operator can
  // find the visit to end.
  await call(address, { method, headers: { Cookie: `${Cookie}; ${headers.Cookie}` } });
  expect(await website()).not.toContain(email);
});
