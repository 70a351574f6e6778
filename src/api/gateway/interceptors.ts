/*
 * Stands between the HTTP client and its callers for good and bad answers alike. Both ways first
 * turn away what belongs to an ended login, so that it reaches neither the log nor the store.
 */
import type { AxiosError, AxiosRequestConfig, AxiosResponse } from 'axios';

import { CMS_ENDPOINT } from '@/core/remoteConfig/appConfiguration';
import { LoginEndedError } from '@/core/session/loginEnd';
import { changeData } from '@/core/store/slices/tealium';
import { store } from '@/core/store/store';
import { getErrorReasonFromApiError } from './errorReasons';
import { logRequest } from './requestLog';
import { withoutNulls } from './withoutNulls';

/** The configuration is the same for everybody. */
function refuseLateAnswer(config?: AxiosRequestConfig) {
  // A request without loginGoesOn gives undefined here, not false, and so passes.
  if (config?.loginGoesOn?.() === false && !config.url?.includes(CMS_ENDPOINT)) {
    throw new LoginEndedError();
  }
}

export function successInterceptor(response: AxiosResponse) {
  refuseLateAnswer(response.config);
  logRequest(response.config, response);
  // The log above has the answer as it came; the nulls go from the caller's copy.
  return { ...response, data: withoutNulls(response.data) };
}

export function errorInterceptor(error: AxiosError) {
  refuseLateAnswer(error.config);
  const reason = getErrorReasonFromApiError(error);
  if (reason) store.dispatch(changeData({ pageError: reason }));
  logRequest(error.config, error.response, error);
  return Promise.reject(error);
}
