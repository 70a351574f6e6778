import type { AxiosError, AxiosResponse } from 'axios';

import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { CMS_ENDPOINT } from '@/core/remoteConfig/appConfiguration';
import { selectIsLoggedIn, selectIsSigningOut } from '@/core/session/loginSelectors';
import { removeUser } from '@/core/store/slices/login';
import { changeData } from '@/core/store/slices/tealium';
import { store } from '@/core/store/store';
import { LOGIN_URLS } from './endpoints';
import { getErrorReasonFromApiError } from './errorReasons';
import { logRequest } from './requestLog';
import { withoutNulls } from './withoutNulls';

/** A refused login is the login's own business, and the configuration has credentials of its own. */
export const shouldRedirectToLogin = (url?: string) =>
  !url || ![...LOGIN_URLS, CMS_ENDPOINT].some((part) => url.includes(part));

/** A remembered user is logged in again at once, so a call that is always refused would go on for ever. */
const SHORTEST_LOGIN = 30_000;
let lastReturn = -SHORTEST_LOGIN;

function handleUnauthorized({ response, config }: AxiosError) {
  const state = store.getState();
  const isNewLoginInVain = selectIsLoggedIn(state) && Date.now() - lastReturn < SHORTEST_LOGIN;
  // A sign-out chooses itself where it ends, whatever the calls of the screens that it closes say.
  const isHandled = isNewLoginInVain || selectIsSigningOut(state);
  if (response?.status !== 401 || !shouldRedirectToLogin(config?.url) || isHandled) return;
  lastReturn = Date.now();
  store.dispatch(removeUser());
  if (navigationAdapter.navigator) {
    navigationAdapter.navigateWithResetAction('LoginByEmailScreen');
  }
}

export function successInterceptor(response: AxiosResponse) {
  logRequest('log', response.config, response);
  return { ...response, data: withoutNulls(response.data) };
}

export function errorInterceptor(error: AxiosError) {
  const reason = getErrorReasonFromApiError(error);
  if (reason) store.dispatch(changeData({ pageError: reason }));
  logRequest('warn', error.config, error.response);
  handleUnauthorized(error);
  return Promise.reject(error);
}
