import { CLIENT_ID_DEV } from '@/api/identity/identityConfiguration';
import { KRIDClient } from '@/api/identity/kridClient';
import { tokenExchangeKRID } from '@/api/oauth/grants';
import { BGWEnvironments } from '@/core/config/environment';
import { ErrorTypesEnum } from '@/core/logger/errorTypes';
import { returnToLogin } from '@/core/navigation/returnToLogin';
import { watchLogin, type Renewal } from '@/core/session/loginEnd';
import { selectUserId } from '@/core/session/loginSelectors';
import { userIdOf } from '@/core/session/userModel';
import { selectCurrentBGWEnv } from '@/core/store/selectors/developerSettings';
import { setIsNotFirstLogin } from '@/core/store/slices/onboarding';
import { dispatch, store } from '@/core/store/store';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import type { LoginOptions } from '@/platform/identity/contract';
import { KRIDEnvironments } from '@/platform/identity/environments';
import { beginLogin, endLogin } from './endLogin';

function chooseEnvironment(gatewayEnvironment: string) {
  if (gatewayEnvironment === BGWEnvironments.DEV) {
    KRIDClient.setEnvironment(KRIDEnvironments.STAGING);
    KRIDClient.setCommonOptions({ clientId: CLIENT_ID_DEV });
  } else {
    KRIDClient.setDefaultOptions();
  }
}

/**
 * Logs in at the identity service, and with its token at the gateway. Tells whether it counts; it
 * does only if it is still wanted by then.
 */
export async function logIn(options: LoginOptions, goesOn = watchLogin()): Promise<boolean> {
  const userBefore = selectUserId(store.getState());
  const gatewayEnvironment = selectCurrentBGWEnv(store.getState());
  chooseEnvironment(gatewayEnvironment);
  await KRIDClient.initialize();
  if (!goesOn()) return false;
  const { accessToken } = await KRIDClient.authenticateImpl({
    isForceAuthenticate: false,
    ...options,
  });
  if (!accessToken || !goesOn()) return false;
  const { data } = await tokenExchangeKRID(JSON.parse(accessToken).token, gatewayEnvironment);

  const user = selectUserId(store.getState());
  const isAnother = user !== userIdOf(data.user_info);
  const isOvertaken = user !== userBefore || options.isSilent;
  if (!goesOn() || (isOvertaken && isAnother)) return false;
  if (user && isAnother) {
    // What this login was repeated for is not the newcomer's business, nor are the open screens.
    endLogin('lapse');
    returnToLogin();
    return false;
  }
  beginLogin(data);
  dispatch(setIsNotFirstLogin());
  return true;
}

/** Whether a login has failed without a word from those who decide about it. */
function isOutage(error: unknown) {
  const { response } = (error ?? {}) as { response?: { status?: number } };
  const code = typeof error === 'number' ? error : response?.status;
  return code === undefined || (code >= 500 && code < 600);
}

/**
 * Reads anew what the login names, and gets a new token for it. Asks nothing of the customer, and a
 * failure changes nothing.
 */
export async function renewLogin(): Promise<Renewal> {
  try {
    const isRenewed = await logIn({ isSilent: true, isShowBiometricOnAppLaunch: false });
    return isRenewed ? 'granted' : 'refused';
  } catch (error) {
    LoggerManager.warn(ErrorTypesEnum.APP_ERROR, 'renewing the login', error);
    return isOutage(error) ? 'unknown' : 'refused';
  }
}
