import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import {
  ServerResponsesEnum,
  type LoginOptions,
  type SdkAnswer,
  type SdkCallback,
} from '@/platform/identity/contract';
import { createFarewell } from '@/platform/farewell';
import type { KRIDEnvironments } from '@/platform/identity/environments';
import { IDSdk } from '@/platform/identity/identitySdk';
import {
  ACR_VALUES_GOLD,
  CLIENT_ID_PRODUCER,
  consumerToClientIdMap,
  COOKIE_EXTRA_DETAILS,
  ENVIRONMENT,
  FIREBASE_PROJECT_NUMBER,
  getLocaleForCzechRepublic,
  MARKET,
  SCOPES,
  type ShareCodeConsumer,
} from './identityConfiguration';

const { AUTH_SUCCESS, AUTH_CANCELED, AUTH_CANCELED2 } = ServerResponsesEnum;

const answerOf = (call: (callback: SdkCallback) => void) => new Promise<SdkAnswer>(call);

function readToken(accessToken = ''): string | null {
  try {
    const { token } = JSON.parse(accessToken);
    return typeof token === 'string' && token ? token : null;
  } catch {
    return null;
  }
}

/** The app's one way to the identity SDK: options in, promises out. */
class IdentityClient {
  environment: KRIDEnvironments = ENVIRONMENT;
  private commonOptions: LoginOptions = {};
  private authenticateOptions: LoginOptions = {
    // A text: the SDK takes an absent token for one that is still to come.
    invalidAccessToken: 'null',
    pageLook: 'qma',
    uiLocale: 'en_GB',
    cookieCategories: JSON.stringify({
      marketing: false,
      functional: true,
      analytical: true,
      essential: true,
    }),
    cookieExtraDetails: COOKIE_EXTRA_DETAILS,
    showBackButtonValue: true,
  };
  private isInitialized = false;
  private token: string | null = null;
  private abandonedLogins = 0;
  /** The SDK may still remember the last customer, so the next login must not be theirs unasked. */
  private mustAsk = false;
  private readonly farewell = createFarewell('identitySdk', async () => {
    const answer = await answerOf((callback) => IDSdk.resetSDK(callback));
    LoggerManager.info('resetSDK response', JSON.stringify(answer));
    if (answer.code !== AUTH_SUCCESS) throw answer;
    this.isInitialized = false;
  });

  constructor() {
    this.setDefaultOptions();
  }

  setEnvironment(environment: KRIDEnvironments) {
    this.environment = environment;
  }

  setCommonOptions(options: LoginOptions) {
    this.commonOptions = options;
  }

  setDefaultOptions() {
    this.environment = ENVIRONMENT;
    this.commonOptions = { clientId: CLIENT_ID_PRODUCER };
  }

  setCookiesCategories(cookieCategories: string) {
    this.authenticateOptions.cookieCategories = cookieCategories;
  }

  /** Goes to the identity service's analytics with the next login. */
  setTealiumJSON(data: object) {
    this.authenticateOptions.tealiumJson = JSON.stringify(data);
  }

  setAuthToken(token: string | null) {
    this.token = token;
  }

  isLoggedIn() {
    return Boolean(this.token);
  }

  initBridge() {
    LoggerManager.info('calling init sdk bridge', this.environment);
    IDSdk.initSdkBridge({ environment: this.environment });
  }

  /** Does nothing while the SDK is initialised: another environment counts after a logout. */
  async initialize() {
    this.mustAsk = await this.farewell.whenTold().then(
      () => false,
      () => true,
    );
    if (this.isInitialized) return undefined;
    this.initBridge();
    const options = {
      ...this.commonOptions,
      scopes: SCOPES,
      channelId: 'channelId',
      proofId: '',
      acrValues: ACR_VALUES_GOLD,
      market: MARKET,
      firebaseProjectNumber: FIREBASE_PROJECT_NUMBER,
    };
    LoggerManager.info('calling initialize');
    const answer = await answerOf((callback) => IDSdk.initialize(options, callback));
    LoggerManager.info('initialize response', JSON.stringify(answer));
    if (answer.code !== AUTH_SUCCESS) throw undefined;
    this.isInitialized = true;
    return answer;
  }

  /** Rejects with the SDK's code, or without a reason when a login came without its token. */
  async authenticateImpl(options: LoginOptions = {}): Promise<SdkAnswer> {
    const { abandonedLogins } = this;
    const allOptions: LoginOptions = {
      ...this.commonOptions,
      ...this.authenticateOptions,
      uiLocale: getLocaleForCzechRepublic(),
      showBackButtonValue: true,
      isShowBiometricOnAppLaunch: true,
      isAutoOtpFlow: true,
      isForceAuthenticate: true,
      ...options,
      ...(this.mustAsk && { isForceAuthenticate: true }),
    };
    LoggerManager.info('authenticate called with', JSON.stringify(allOptions));
    const answer = await answerOf((callback) => IDSdk.authenticate(allOptions, callback));
    LoggerManager.info('authenticate response', answer.code);
    if (abandonedLogins !== this.abandonedLogins) return { code: AUTH_CANCELED };
    if (answer.code === AUTH_SUCCESS) {
      this.token = readToken(answer.accessToken);
      if (!this.token) throw undefined;
      if (this.mustAsk) await this.farewell.forget();
      this.mustAsk = false;
      return answer;
    }
    if (answer.code === AUTH_CANCELED || answer.code === AUTH_CANCELED2) this.token = null;
    throw answer.code;
  }

  /** The login under way ends with neither a token nor an error, and its page closes if it can. */
  abandonLogin() {
    this.abandonedLogins += 1;
    IDSdk.closeLoginPage?.();
  }

  login(options: LoginOptions = {}) {
    return this.authenticateImpl({ ...options, isForceAuthenticate: false });
  }

  async logout() {
    const answer = await answerOf((callback) => IDSdk.logout(callback));
    LoggerManager.info('logout', JSON.stringify(answer));
    if (answer.code !== AUTH_SUCCESS) throw new Error();
    this.forget();
    return answer;
  }

  /** Part of every sign-out, so a refusal must not stop it; nor may the last user's token stay. */
  async resetSDK() {
    this.abandonLogin();
    this.token = null;
    return this.farewell.say().then(
      () => ({ code: AUTH_SUCCESS }),
      () => null,
    );
  }

  async enableBiometrics() {
    const options = {
      ...this.authenticateOptions,
      ...this.commonOptions,
      isForceAuthenticate: false,
    };
    const answer = await answerOf((callback) => IDSdk.enableBiometrics(options, callback));
    LoggerManager.info('enableBiometrics response', JSON.stringify(answer));
    if (answer.code !== AUTH_SUCCESS) throw new Error(answer.message);
    return answer;
  }

  /** Ends the SDK's login too, which has no other way to forget the fingerprint or face. */
  async disableBiometrics() {
    const answer = await answerOf((callback) => IDSdk.disableBiometrics(callback));
    LoggerManager.info('disableBiometrics', JSON.stringify(answer));
    if (answer.code !== AUTH_SUCCESS) throw new Error(answer.message);
    this.forget();
    return answer;
  }

  async biometricStatus() {
    const status = await new Promise<unknown>((resolve) => IDSdk.biometricStatus(resolve));
    LoggerManager.info('biometricStatus response', JSON.stringify(status));
    return status;
  }

  /** The SDK's share code for a service, in the form that the SDK has on this platform. */
  async getSharedCode(consumer: ShareCodeConsumer): Promise<Record<string, unknown>> {
    const clientId = consumerToClientIdMap[consumer];
    if (!clientId) throw new Error('Invalid consumer');
    const { code, tokenSharedCode } = await answerOf((callback) =>
      IDSdk.getTokenSharedCode(clientId, 'local', callback),
    );
    LoggerManager.info('getTokenSharedCode response', code);
    try {
      if (code === AUTH_SUCCESS) return JSON.parse(tokenSharedCode ?? '');
    } catch {
      // An unreadable code is as good as none; its text must not get into the error.
    }
    throw new Error();
  }

  private forget() {
    this.mustAsk = false;
    void this.farewell.forget();
    this.isInitialized = false;
    this.token = null;
  }
}

export const KRIDClient = new IdentityClient();
