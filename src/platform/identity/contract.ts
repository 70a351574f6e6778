import type { KRIDEnvironments } from './environments';

/** How the identity SDK says what became of a call. */
export enum ServerResponsesEnum {
  BIOMETRIC_CANCELED = 5006,
  AUTH_SUCCESS = 200,
  AUTH_CANCELED = 5001,
  AUTH_CANCELED2 = 5005,
  GENERIC_ERROR = 401,
  FCM_TOKEN_ERROR = 5019,
}

/**
 * How the stand-in says that the service has stayed silent for longer than anybody should wait. No
 * answer has this code.
 */
export const SERVICE_SILENT = 598;

/** What a person comes to the identity service for, if not to log in. */
export enum FlowType {
  REGISTRATION = 'register',
  RESET_PASSWORD = 'resetpassword',
  REGISTER_SKIP_2FA = 'register_skip_2fa',
}

export interface SdkAnswer {
  code: number;
  message?: string;
  /** A JSON text with the member "token". */
  accessToken?: string;
  /** A JSON text whose members are named differently on iOS. */
  tokenSharedCode?: string;
}

export type SdkCallback = (answer: SdkAnswer) => void;

export interface LoginOptions {
  clientId?: string;
  uiLocale?: string;
  flowType?: FlowType;
  /** The e-mail address to begin with. */
  userName?: string;
  /** Asks for a login even when one is remembered. */
  isForceAuthenticate?: boolean;
  /** Asks for the fingerprint or face of a person who has chosen to log in so. */
  isShowBiometricOnAppLaunch?: boolean;
  /** Fails where it would have to show the login page. Only the stand-in can promise that. */
  isSilent?: boolean;
  [option: string]: unknown;
}

/** What the linked SDK offers besides. The app calls none of it, so the stand-in has none. */
type FurtherFunction =
  | 'getSdkId'
  | 'getSdkVersion'
  | 'initStatus'
  | 'enableEventTracking'
  | 'disableEventTracking'
  | 'getUserInfo'
  | 'getTokenExchange';

type FurtherFunctions = Partial<Record<FurtherFunction, (...values: unknown[]) => unknown>>;

/** The operator's identity SDK: it shows its own pages and remembers the login on the device. */
export interface IdentitySdk extends FurtherFunctions {
  initSdkBridge(options: { environment: KRIDEnvironments }): void;
  initialize(options: object, callback: SdkCallback): void;
  authenticate(options: LoginOptions, callback: SdkCallback): void;
  /** Only the stand-in can: the page of the linked SDK stays until the user leaves it. */
  closeLoginPage?(): void;
  logout(callback: SdkCallback): void;
  resetSDK(callback: SdkCallback): void;
  getTokenSharedCode(clientId: string, type: 'local', callback: SdkCallback): void;
  enableBiometrics(options: LoginOptions, callback: SdkCallback): void;
  disableBiometrics(callback: SdkCallback): void;
  /** Truthy where it is on, and undefined where nobody can say. */
  biometricStatus(callback: (status: unknown) => void): void;
}
