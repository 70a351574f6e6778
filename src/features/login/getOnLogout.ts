import { KRIDClient } from '@/api/identity/kridClient';
import { BACKEND_TYPES } from '@/core/config/developerConstants';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import type { PlainRouteName } from '@/core/navigation/routeParams';
import { setIsSigningOut } from '@/core/store/slices/login';
import { setBiometricsModalHidden } from '@/core/store/slices/onboarding';
import { resetState as resetSecuredLogin } from '@/core/store/slices/securedLogin';
import { store, type AppDispatch } from '@/core/store/store';
import { BGW } from '@/packages/foundation/network/bgw';
import { resetServerPassword, serverOf } from '@/packages/foundation/network/keychain';
import { keyValueStorage } from '@/platform/keyValueStorage';
import { endLogin } from './endLogin';

/** Screens that are on their way out must not take the end of their login for a reason to log in. */
const QUIET_TIME = 1000;

const ignore = () => undefined;

function forgetRememberedLogin(dispatch: AppDispatch) {
  const { selectedBackendType } = store.getState().developerSettings;
  if (selectedBackendType === BACKEND_TYPES.BGW && BGW.baseUrl) {
    resetServerPassword(serverOf(BGW.baseUrl)).catch(ignore);
  }
  keyValueStorage.setItem('isRememberMe', 'false').catch(ignore);
  dispatch(resetSecuredLogin());
  dispatch(setBiometricsModalHidden(false));
  // The next login waits for it.
  void KRIDClient.resetSDK();
}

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
    setLogoutModalVisible?.(false);
    setTrayVisible?.(false);
    forgetRememberedLogin(dispatch);
    endLogin('logout');
    navigationAdapter.navigateWithResetAction(target);
    setTimeout(() => dispatch(setIsSigningOut(false)), QUIET_TIME);
  };
