/*
 * Checks what becomes of calls and of the login once an access token no longer holds. A mocked
 * fetch plays the gateway: it hands out tokens, answers 401 to those it does not know and notes
 * the path of each request. The tests steer it by emptying tokens, by changing whom the identity
 * service remembers, or by queueing special answers for a path. Each test begins with eva logged
 * in and with the traces of that login cleared.
 */
import { BGWApiCall } from '@/api/gateway/bgwApiCall';
import { _apiConfig } from '@/api/gateway/credentials';
import { KRIDClient } from '@/api/identity/kridClient';
import { loginHolder } from '@/core/session/loginEnd';
import { selectUserId } from '@/core/session/loginSelectors';
import { UserAssetType } from '@/core/session/userModel';
import { store } from '@/core/store/store';
import { gql } from '@/graphql/client/operation';
import { postQuery } from '@/graphql/client/postQuery';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { anonymousLogin } from './anonymousLogin';
import { endLogin } from './endLogin';
import { logIn } from './logIn';
import { renewToken } from './renewToken';

jest.mock('@/api/chat/chatCall');
jest.mock('@/platform/randomUuid', () => ({ randomUuid: () => crypto.randomUUID() }));
// A key that starts with oauth becomes its own path, so the tests can find the token exchange in
// sent and answers under oauthTokenExchangePath.
jest.mock('@/platform/buildConfiguration', () => ({
  getBuildUrl: () => 'https://korimo.example.com',
  getBuildValue: (key: string) => (key.startsWith('oauth') ? `/${key}` : undefined),
}));

/**
 * In seconds, as expires_in counts; the timers need it times 1000.
 */
const HOUR = 3600;

/** The operator's side: whom the identity service remembers, and the tokens that hold. */
let remembered: string | undefined;
/**
 * What the mocked gateway accepts. Emptying it ends all tokens given out so far.
 */
let tokens: string[] = [];
/**
 * Paths without the leading slash, in the order of arrival; a call that is sent again appears
 * twice.
 */
let sent: string[] = [];
/** Answers that come in place of the usual ones, by path. */
let answers: Record<string, (() => Response | Promise<Response>)[]> = {};

const refusal = (body: object = {}) => Response.json(body, { status: 401 });

/**
 * The token holds from the moment it is granted. An empty or missing sub leaves out user_info,
 * which makes it a visitor's token.
 */
function grant(sub?: string) {
  const token = `token ${tokens.length + 1}`;
  tokens.push(token);
  const userAssets = [{ id: '', entityType: 'session', assetType: UserAssetType.GOLD_MFA_KRID }];
  return Response.json({
    access_token: token,
    token_type: 'Bearer',
    expires_in: String(HOUR),
    ...(sub && { user_info: { sub, userAssets } }),
  });
}

jest.spyOn(global, 'fetch').mockImplementation(async (input, init) => {
  const request = input instanceof Request ? input : new Request(input, init);
  const path = new URL(request.url).pathname.slice(1);
  // Splitting "Bearer token 1" gives an empty string and "token 1"; without the header the token
  // is an empty string, which is never in the list.
  const [, token = ''] = request.headers.get('authorization')?.split('Bearer ') ?? [];
  const body = await request.text();
  sent.push(path);
  // shift uses the answer up, so one entry affects one request and the usual answers follow.
  const special = answers[path]?.shift();
  if (special) return special();
  // The subject token is the name that the mocked identity service remembers, so a login while it
  // remembers eva yields the user id eva. A request without one gets a visitor's token.
  if (path.startsWith('oauth')) return grant(new URLSearchParams(body).get('subject_token') ?? '');
  return tokens.includes(token) ? Response.json({ data: { bills: 1 } }) : refusal();
});

jest.spyOn(KRIDClient, 'initialize').mockResolvedValue(undefined);
/**
 * Throws the bare number 401 when nobody is remembered. Otherwise the name travels as the token
 * inside a JSON string and comes back in the exchange as the subject token.
 */
const authenticate = jest.spyOn(KRIDClient, 'authenticateImpl').mockImplementation(async () => {
  if (!remembered) throw 401;
  return { code: 200, accessToken: JSON.stringify({ token: remembered }) };
});

const readCustomer = () => BGWApiCall.get({ url: '/customer' });
const readBills = () => postQuery(gql`query Bills { bills }`, {}); // prettier-ignore
const pay = () => postQuery(gql`mutation Pay { bills }`, {}); // prettier-ignore
const user = () => selectUserId(store.getState());
const times = (path: string) => sent.filter((one) => one === path).length;

// The calls under test reach the renewal and the end of a login through loginHolder, so both are
// put there before the first test.
beforeAll(() => {
  jest.spyOn(LoggerManager, 'warn').mockImplementation();
  loginHolder.lapse = () => endLogin('lapse');
  loginHolder.renewToken = renewToken;
});

beforeEach(async () => {
  // Each test starts a day after the clock of the one before, so times kept from earlier tests are
  // long past. nextTick stays real, so work that relies on it goes on without the clock being
  // moved.
  jest.useFakeTimers({ now: Date.now() + 24 * HOUR * 1000, doNotFake: ['nextTick'] });
  [remembered, answers] = ['eva', {}];
  await endLogin('logout');
  await logIn({});
  // Cleared after the login, so that its own authentication and token exchange do not count in the
  // tests.
  authenticate.mockClear();
  sent = [];
});

it('all calls that an ended token has stopped are sent again, with one new token', async () => {
  tokens = [];
  const calls = await Promise.all([readCustomer(), readBills(), pay(), readBills()]);
  expect(calls).toHaveLength(4);
  expect(authenticate).toHaveBeenCalledTimes(1);
  expect(authenticate.mock.lastCall?.[0]).toMatchObject({
    isSilent: true,
    isForceAuthenticate: false,
    isShowBiometricOnAppLaunch: false,
  });
  // Four calls, each refused once and sent once more, make eight. The payment is among them: a
  // bare 401 shows that it has not been carried out.
  expect(sent.filter((path) => !path.startsWith('oauth'))).toHaveLength(8);
});

it('what may have acted already is not sent again, but the next call has a new token', async () => {
  // Here the 401 carries a GraphQL error, so the mutation may have been run. It must not be
  // repeated, and its error goes to the caller.
  answers['cz/graphql'] = [() => refusal({ errors: [{ message: 'expired' }] })];
  await expect(pay()).rejects.toThrow('expired');
  expect(times('cz/graphql')).toBe(1);
  // The renewal happened all the same, so the newest token is ready for the next call.
  expect(_apiConfig.accessToken).toBe(tokens.at(-1));
  expect(authenticate).toHaveBeenCalledTimes(1);
});

it('a token is renewed before it ends, and no call waits for that', async () => {
  // After 0.89 of the hour, 3204 seconds, nothing is renewed; the further 0.02 below makes 3276
  // seconds, and the next call starts a renewal.
  jest.advanceTimersByTime(0.89 * HOUR * 1000);
  await readBills();
  expect(authenticate).not.toHaveBeenCalled();

  jest.advanceTimersByTime(0.02 * HOUR * 1000);
  // This promise never settles, so a call that waited for the renewal would hang the test. The
  // second call finds the renewal under way and starts no other.
  const renewal = new Promise<never>(() => undefined);
  authenticate.mockReturnValueOnce(renewal);
  await readBills();
  await readBills();
  expect(authenticate).toHaveBeenCalledTimes(1);
  expect(user()).toBe('eva');
});

it('an answer that was lost on the way ends no login', async () => {
  tokens = [];
  // One lost answer is queued, so the next attempt gets a token and the call succeeds.
  answers.oauthTokenExchangePath = [() => Promise.reject(new TypeError('Network request failed'))];
  await readBills();
  expect(user()).toBe('eva');
});

it.each([
  ['cannot be reached', () => authenticate.mockRejectedValueOnce(503).mockRejectedValueOnce(503)],
  [
    'gets no answer from the gateway',
    () => {
      // The outage is queued twice because a single failure is made good by another attempt, as
      // the test above shows.
      const outage = () => Response.json({}, { status: 502 });
      answers.oauthTokenExchangePath = [outage, outage];
    },
  ],
])('a renewal that %s ends no login, and the next call has another try', async (_, fail) => {
  tokens = [];
  fail();
  // The caller sees the 401 of its own call, not the 503 or 502 that stopped the renewal.
  await expect(readBills()).rejects.toMatchObject({ response: { status: 401 } });
  expect(user()).toBe('eva');
  await readBills();
});

it.each([
  ['nobody', undefined],
  ['somebody else', 'jan'],
])('the login ends where the identity service remembers %s', async (_, who) => {
  // With nobody remembered the authentication itself fails; with jan it succeeds, but for a
  // different user than the one logged in.
  [remembered, tokens] = [who, []];
  await expect(readBills()).rejects.toMatchObject({ response: { status: 401 } });
  expect(user()).toBeUndefined();
  // The call is not repeated, so eva's request never goes out with a token of jan.
  expect(times('cz/graphql')).toBe(1);
});

it('a call that is refused whatever the token is only a failure', async () => {
  // More refusals than the two calls can use up, so a new token does not help either of them.
  answers.customer = Array.from({ length: 9 }, () => refusal);
  await expect(readCustomer()).rejects.toMatchObject({ response: { status: 401 } });
  await expect(readCustomer()).rejects.toThrow();
  // One renewal for both calls: a refusal that outlasts a fresh token neither starts another at
  // once nor ends the login.
  expect(authenticate).toHaveBeenCalledTimes(1);
  expect(user()).toBe('eva');
});

it('nobody waits for the renewal of a login before theirs, nor is sent its calls', async () => {
  tokens = [];
  let finish = () => {};
  const slow = new Promise<void>((resolve) => (finish = resolve));
  // Holds back eva's token until finish is called, long after she has logged out.
  answers.oauthTokenExchangePath = [async () => slow.then(() => grant('eva'))];
  // Caught at once, so the later rejection is kept as a value and is not reported as unhandled.
  const hers = readBills().catch((error: unknown) => error);
  // Moves the clock by nothing but lets pending promises run, so the renewal is under way before
  // the logout.
  await jest.advanceTimersByTimeAsync(0);
  await endLogin('logout');

  remembered = 'jan';
  await logIn({});
  tokens = [];
  // Succeeds while eva's renewal still hangs, so jan's call has had a renewal of its own.
  await readBills();
  expect(user()).toBe('jan');
  const before = times('cz/graphql');
  finish();
  expect(await hers).toMatchObject({ response: { status: 401 } });
  // The late token neither sends eva's call again nor changes who is logged in.
  expect(times('cz/graphql')).toBe(before);
  expect(user()).toBe('jan');
});

it("a visitor's token is renewed as well, and no customer's call is made for a visitor", async () => {
  await endLogin('logout');
  // With no login at all the call fails, and no visitor's token is fetched to make it work.
  await expect(readBills()).rejects.toThrow();
  expect(times('oauthClientCredentialsPath')).toBe(0);

  await anonymousLogin();
  tokens = [];
  await readBills();
  // One request for the visitor's login and one for the renewal; the identity service is not asked
  // in either.
  expect(times('oauthClientCredentialsPath')).toBe(2);
  expect(authenticate).not.toHaveBeenCalled();
});
