/*
 * Answers the SDK's calls through callbacks, using the identity service and its login page. A
 * login first tries the session that a stored mark promises and turns to the page only if that is
 * not possible; success sets the mark, and logging out removes it. Nearly every method runs
 * through one helper that turns results and errors alike into an answer with a code. The logins
 * under way share one abort signal, which closing the page replaces.
 */
import { Platform } from 'react-native';

import { keyValueStorage } from '../keyValueStorage';
import {
  SERVICE_SILENT,
  ServerResponsesEnum,
  type IdentitySdk,
  type LoginOptions,
  type SdkAnswer,
} from './contract';
import { callIdentity, chooseEnvironment, IdentityRefusal } from './identityService';
import { openLoginPage } from './loginPage';

const { AUTH_SUCCESS, AUTH_CANCELED, GENERIC_ERROR } = ServerResponsesEnum;
const UNREACHABLE = 503;
/** No outage, since only the customer goes through a page again, and its grant is good once. */
const PAGE_FAILED = 404;

const LOGIN = 'identityLogin';
const REMEMBERED = 'remembered';

/** Calls off the logins under way and closes their page, also one that they have yet to open. */
let closing = new AbortController();

/**
 * An aborted signal stays aborted, so without a new controller every later login would be
 * cancelled at once.
 */
function closeLoginPage() {
  closing.abort();
  closing = new AbortController();
}

/**
 * The mark goes first and a storage failure is passed over, so the session is ended at the service
 * in any case. If that call fails, the device has still forgotten the login.
 */
async function forgetLogin() {
  await keyValueStorage.removeItem(LOGIN).catch(() => undefined);
  await callIdentity('DELETE', '/session');
}

async function askForToken(options: LoginOptions, signal: AbortSignal) {
  const { clientId, uiLocale, flowType, userName, isForceAuthenticate } = options;
  const mayRemember = !isForceAuthenticate;
  const biometrics = mayRemember && options.isShowBiometricOnAppLaunch ? 'ask' : undefined;
  // Storage that cannot be read counts as no remembered login.
  const isRemembered = (await keyValueStorage.getItem(LOGIN).catch(() => null)) === REMEMBERED;
  if (isRemembered && mayRemember && !flowType) {
    try {
      return await callIdentity<{ accessToken: string }>('POST', '/session', {
        clientId,
        biometrics,
      });
    } catch (error) {
      // Only a 401 leads on to the page. A 500 or a lost connection is passed on, so an outage
      // does not ask the customer to log in again.
      if (!(error instanceof IdentityRefusal) || error.code !== 401) throw error;
    }
  }
  if (options.isSilent) throw new IdentityRefusal(GENERIC_ERROR);
  return openLoginPage(
    { client_id: clientId, lang: uiLocale, flow: flowType, login_hint: userName, biometrics },
    signal,
  ).catch((error: { code?: number }) => {
    // A cancelled login keeps its code; a 500 from the token call, for instance, is reported as
    // 404.
    throw error.code === AUTH_CANCELED ? error : new IdentityRefusal(PAGE_FAILED);
  });
}

const toAnswer = (error: unknown): SdkAnswer =>
  error instanceof IdentityRefusal
    ? { code: error.code, message: error.message }
    : {
        code: (error as Error).name === 'AbortError' ? SERVICE_SILENT : UNREACHABLE,
        message: String(error),
      };

/**
 * Both handlers sit in one then, and the callback comes after it, so an error thrown by the
 * callback does not call it a second time.
 */
const reply = (callback: (answer: SdkAnswer) => void, work: () => Promise<object | void>) =>
  void work()
    .then((result) => ({ code: AUTH_SUCCESS, ...result }), toAnswer)
    .then(callback);

/**
 * The code "x1" gives {"share_code":{"shared_code":"x1"}} on iOS and
 * {"shareCode":{"shareCode":"x1"}} elsewhere.
 */
const asJson = (shareCode: string) =>
  JSON.stringify(
    Platform.OS === 'ios'
      ? { share_code: { shared_code: shareCode } }
      : { shareCode: { shareCode } },
  );

/** Does the work of the identity SDK with the identity service's pages and calls. */
export const standIn: IdentitySdk = {
  initSdkBridge: ({ environment }) => chooseEnvironment(environment),
  initialize: (_, callback) => reply(callback, async () => undefined),
  authenticate: (options, callback) =>
    reply(callback, async () => {
      // Taken before the first wait, because closing swaps the controller and a later read would
      // get the new signal.
      const { signal } = closing;
      const { accessToken: token } = await askForToken(options, signal).finally(() => {
        // Throwing here replaces any outcome, so a token that arrives after the closing is dropped
        // and no login is remembered.
        if (signal.aborted) throw new IdentityRefusal(AUTH_CANCELED);
      });
      // With the storage full the login still holds; only the next start will ask again.
      await keyValueStorage.setItem(LOGIN, REMEMBERED).catch(() => undefined);
      return { accessToken: JSON.stringify({ token }) };
    }),
  closeLoginPage,
  logout: (callback) => reply(callback, forgetLogin),
  resetSDK: (callback) => reply(callback, forgetLogin),
  getTokenSharedCode: (clientId, _, callback) =>
    reply(callback, async () => {
      const { shareCode } = await callIdentity<{ shareCode: string }>('POST', '/shareCode', {
        clientId,
      });
      return { tokenSharedCode: asJson(shareCode) };
    }),
  enableBiometrics: (_, callback) => reply(callback, () => callIdentity('PUT', '/biometrics')),
  disableBiometrics: (callback) => reply(callback, () => callIdentity('DELETE', '/biometrics')),
  // Unlike the others, this hands over a bare boolean, or undefined when the call fails.
  biometricStatus: (callback) =>
    void callIdentity<{ enabled: boolean }>('GET', '/biometrics')
      .then(({ enabled }) => enabled)
      .catch(() => undefined)
      .then(callback),
};
