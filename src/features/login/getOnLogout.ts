import { deleteConversations } from '@/api/chat/deleteConversations';
import { resetCredential } from '@/api/gateway/credentials';
import { KRIDClient } from '@/api/identity/kridClient';
import { BACKEND_TYPES } from '@/core/config/developerConstants';
import { ErrorTypesEnum } from '@/core/logger/errorTypes';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import type { PlainRouteName } from '@/core/navigation/routeParams';
import { removeUser, setIsSigningOut } from '@/core/store/slices/login';
import { setBiometricsModalHidden } from '@/core/store/slices/onboarding';
import { resetState as resetPrivacy } from '@/core/store/slices/privacyManagement';
import { resetState as resetSecuredLogin } from '@/core/store/slices/securedLogin';
import { resetData as resetAnalyticsData } from '@/core/store/slices/tealium';
import { store, type AppDispatch } from '@/core/store/store';
import { BGW } from '@/packages/foundation/network/bgw';
import { resetServerPassword, serverOf } from '@/packages/foundation/network/keychain';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { keyValueStorage } from '@/platform/keyValueStorage';
import { pushContact } from '@/platform/pushContact';
import { removeWebViewCookies } from '@/platform/webViewCookies';
import { forgetCustomer } from './forgetCustomer';

/** Screens that are on their way out must not take the end of their login for a reason to log in. */
const QUIET_TIME = 1000;

const ignoreFailure = () => undefined;

function forgetStoredLogin() {
  const { selectedBackendType } = store.getState().developerSettings;
  if (selectedBackendType === BACKEND_TYPES.BGW && BGW.baseUrl) {
    resetServerPassword(serverOf(BGW.baseUrl)).catch(ignoreFailure);
  }
  keyValueStorage.setItem('isRememberMe', 'false').catch(ignoreFailure);
}

async function forgetPushContact() {
  try {
    await pushContact.reset();
  } catch (error) {
    LoggerManager.warn(ErrorTypesEnum.API_ERROR, 'Failed to reset airship', error);
  }
}

const forgetWebVisits = () =>
  removeWebViewCookies().catch((error: unknown) =>
    LoggerManager.warn(ErrorTypesEnum.APP_ERROR, 'Failed to remove cookies', error),
  );

/**
 * The full sign-out, after which nothing of the customer is left for the next one to see.
 *
 * @param setLogoutModalVisible hides the caller's own question whether to log out
 * @param target the route to end on
 */
export const getOnLogout =
  (
    setTrayVisible: ((visible: boolean) => void) | undefined,
    dispatch: AppDispatch,
    setLogoutModalVisible?: (visible: boolean) => void,
    target: PlainRouteName = 'LoginByEmailScreen',
  ) =>
  async () => {
    dispatch(setIsSigningOut());
    await KRIDClient.resetSDK();
    forgetStoredLogin();

    void dispatch(deleteConversations());
    dispatch(removeUser());
    resetCredential();
    dispatch(resetPrivacy());
    dispatch(resetAnalyticsData());
    dispatch(resetSecuredLogin());
    dispatch(setBiometricsModalHidden(false));
    forgetCustomer();

    setLogoutModalVisible?.(false);
    setTrayVisible?.(false);
    await forgetPushContact();
    await forgetWebVisits();
    navigationAdapter.navigateWithResetAction(target);
    setTimeout(() => dispatch(setIsSigningOut(false)), QUIET_TIME);
  };
