import { Platform } from 'react-native';

import { keyValueStorage } from '../keyValueStorage';
import {
  ServerResponsesEnum,
  type IdentitySdk,
  type LoginOptions,
  type SdkAnswer,
} from './contract';
import { callIdentity, chooseEnvironment, IdentityRefusal } from './identityService';
import { openLoginPage } from './loginPage';

const { AUTH_SUCCESS } = ServerResponsesEnum;
const UNREACHABLE = 503;
const LOGOUT_PENDING = 'identityLogoutPending';

/** Whoever logged out offline stays logged out: the service hears of it before anything else. */
async function finishLogout() {
  if (!(await keyValueStorage.getItem(LOGOUT_PENDING))) return;
  await callIdentity('DELETE', '/session');
  await keyValueStorage.removeItem(LOGOUT_PENDING);
}

async function forgetLogin() {
  await keyValueStorage.setItem(LOGOUT_PENDING, 'true');
  await finishLogout().catch(() => undefined);
}

async function askForToken(options: LoginOptions) {
  const { clientId, uiLocale, flowType, userName, isForceAuthenticate } = options;
  const biometrics = options.isShowBiometricOnAppLaunch ? 'ask' : undefined;
  if (!isForceAuthenticate && !flowType) {
    try {
      return await callIdentity<{ accessToken: string }>('POST', '/session', {
        clientId,
        biometrics,
      });
    } catch (error) {
      if (!(error instanceof IdentityRefusal) || error.code !== 401) throw error;
    }
  }
  return openLoginPage({
    client_id: clientId,
    lang: uiLocale,
    flow: flowType,
    login_hint: userName,
    biometrics,
  });
}

const toAnswer = (error: unknown): SdkAnswer =>
  error instanceof IdentityRefusal
    ? { code: error.code, message: error.message }
    : { code: UNREACHABLE, message: String(error) };

const reply = (callback: (answer: SdkAnswer) => void, work: () => Promise<object | void>) =>
  void work()
    .then((result) => ({ code: AUTH_SUCCESS, ...result }), toAnswer)
    .then(callback);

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
      await finishLogout();
      const { accessToken: token } = await askForToken(options);
      return { accessToken: JSON.stringify({ token }) };
    }),
  logout: (callback) => reply(callback, forgetLogin),
  resetSDK: (callback) => reply(callback, forgetLogin),
  getTokenSharedCode: (clientId, _, callback) =>
    reply(callback, async () => {
      await finishLogout();
      const { shareCode } = await callIdentity<{ shareCode: string }>('POST', '/shareCode', {
        clientId,
      });
      return { tokenSharedCode: asJson(shareCode) };
    }),
  enableBiometrics: (_, callback) => reply(callback, () => callIdentity('PUT', '/biometrics')),
  disableBiometrics: (callback) => reply(callback, () => callIdentity('DELETE', '/biometrics')),
  biometricStatus: (callback) =>
    void callIdentity<{ enabled: boolean }>('GET', '/biometrics')
      .then(({ enabled }) => enabled)
      .catch(() => false)
      .then(callback),
};
