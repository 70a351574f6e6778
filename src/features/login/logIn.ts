import { CLIENT_ID_DEV } from '@/api/identity/identityConfiguration';
import { KRIDClient } from '@/api/identity/kridClient';
import { tokenExchangeKRID } from '@/api/oauth/grants';
import { BGWEnvironments } from '@/core/config/environment';
import { ErrorTypesEnum } from '@/core/logger/errorTypes';
import { returnToLogin } from '@/core/navigation/returnToLogin';
import { LoginEndedError, watchLogin, type Renewal } from '@/core/session/loginEnd';
import { selectUserId } from '@/core/session/loginSelectors';
import { userIdOf } from '@/core/session/userModel';
import { selectCurrentBGWEnv } from '@/core/store/selectors/developerSettings';
import { setIsNotFirstLogin } from '@/core/store/slices/onboarding';
import { dispatch, store } from '@/core/store/store';
import { isWorthRetrying, queryClient } from '@/graphql/client/queryClient';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { SERVICE_SILENT, type LoginOptions } from '@/platform/identity/contract';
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

/** After this long the error page is the better place to wait: it tries on, and has a way out. */
const PATIENCE = 10_000;

/** Has a call sent again as those of queries are, unless it is refused or wanted no more. */
function persist<Answer>(call: () => Promise<Answer>, goesOn: () => boolean) {
  const end = Date.now() + PATIENCE;
  const isWorthWaiting = (error: unknown) =>
    goesOn() && isOutage(error) && error !== SERVICE_SILENT && Date.now() < end;
  return queryClient
    .getMutationCache()
    .build(queryClient, {
      mutationFn: async () => {
        if (!goesOn()) throw new LoginEndedError();
        return call();
      },
      retry: (failures, error: unknown) =>
        isWorthWaiting(error) && isWorthRetrying(failures, error),
    })
    .execute(undefined);
}

/**
 * Logs in at the identity service, and with its token at the gateway. Tells whether it counts; it
 * does only if it is still wanted by then.
 */
export async function logIn(options: LoginOptions, goesOn = watchLogin()): Promise<boolean> {
  // Whoever asks in silence asks again by themselves.
  const send = <Answer>(call: () => Promise<Answer>) =>
    options.isSilent ? call() : persist(call, goesOn);
  const userBefore = selectUserId(store.getState());
  const gatewayEnvironment = selectCurrentBGWEnv(store.getState());
  chooseEnvironment(gatewayEnvironment);
  await KRIDClient.initialize();
  if (!goesOn()) return false;
  const { accessToken } = await send(() =>
    KRIDClient.authenticateImpl({ isForceAuthenticate: false, ...options }),
  );
  if (!accessToken || !goesOn()) return false;
  const { token } = JSON.parse(accessToken);
  const { data } = await send(() => tokenExchangeKRID(token, gatewayEnvironment));

  const user = selectUserId(store.getState());
  const isAnother = user !== userIdOf(data.user_info);
  const isOvertaken = user !== userBefore || (user && options.isSilent);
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
export function isOutage(error: unknown) {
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
