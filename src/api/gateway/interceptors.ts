import type { AxiosError, AxiosRequestConfig, AxiosResponse } from 'axios';

import { returnToLogin } from '@/core/navigation/returnToLogin';
import { CMS_ENDPOINT } from '@/core/remoteConfig/appConfiguration';
import { LoginEndedError, loginHolder } from '@/core/session/loginEnd';
import { selectIsLoggedIn, selectIsSigningOut } from '@/core/session/loginSelectors';
import { changeData } from '@/core/store/slices/tealium';
import { store } from '@/core/store/store';
import { _apiConfig } from './credentials';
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
  // What was refused is not the login that has been made since.
  if (config && config.madeWith !== _apiConfig.accessToken) return;
  lastReturn = Date.now();
  loginHolder.lapse();
  returnToLogin();
}

/** The configuration is the same for everybody. */
function refuseLateAnswer(config?: AxiosRequestConfig) {
  if (config?.loginGoesOn?.() === false && !config.url?.includes(CMS_ENDPOINT)) {
    throw new LoginEndedError();
  }
}

export function successInterceptor(response: AxiosResponse) {
  refuseLateAnswer(response.config);
  logRequest(response.config, response);
  return { ...response, data: withoutNulls(response.data) };
}

export function errorInterceptor(error: AxiosError) {
  refuseLateAnswer(error.config);
  const reason = getErrorReasonFromApiError(error);
  if (reason) store.dispatch(changeData({ pageError: reason }));
  logRequest(error.config, error.response, error);
  handleUnauthorized(error);
  return Promise.reject(error);
}
