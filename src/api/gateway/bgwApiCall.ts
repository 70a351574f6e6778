import type { AxiosRequestConfig } from 'axios';

import { CMS_ENDPOINT } from '@/core/remoteConfig/appConfiguration';
import { LOGIN_URLS } from './endpoints';
import { getCustomHeaders, type ExtraHeaders } from './headers';
import { sendRequest } from './httpClient';
import { getUrl } from './url';
import { withToken } from './withToken';

interface ApiCall {
  url: string;
  params?: Record<string, unknown>;
  headers?: ExtraHeaders;
  body?: unknown;
  /** Keeps the body out of the log. */
  sensitive?: boolean;
}

export type FormFields = Record<string, string>;

export const encodeForm = (fields: FormFields) =>
  Object.entries(fields)
    .map((field) => field.map(encodeURIComponent).join('='))
    .join('&');

/** A refused login is the login's own business, and the configuration has credentials of its own. */
const shouldRedirectToLogin = (url: string) =>
  ![...LOGIN_URLS, CMS_ENDPOINT].some((part) => url.includes(part));

function send<Data>(url: string, headers: ExtraHeaders | undefined, request?: AxiosRequestConfig) {
  const sendOnce = () =>
    sendRequest<Data>({ ...request, url: getUrl(url), headers: getCustomHeaders(headers) });
  return shouldRedirectToLogin(url) ? withToken(sendOnce) : sendOnce();
}

/** The calls to the operator's gateway, each with the standard headers of its moment. */
export const BGWApiCall = {
  get: <Data>({ url, params, headers }: ApiCall) => send<Data>(url, headers, { params }),

  post: <Data>({ url, headers, body, sensitive }: ApiCall) =>
    send<Data>(
      url,
      { ...headers, 'Content-Type': headers?.['Content-Type'] ?? 'application/json' },
      { method: 'post', data: body, sensitive },
    ),

  patch: <Data>({ url, headers, body, sensitive }: ApiCall) =>
    send<Data>(
      url,
      { ...headers, 'Content-Type': 'application/json-patch+json' },
      { method: 'patch', data: body, sensitive },
    ),

  /** Sends the fields of a form. The caller's headers say that it is one. */
  authorize: <Data>({ url, headers, body, sensitive }: ApiCall) =>
    send<Data>(url, headers, { method: 'post', data: encodeForm(body as FormFields), sensitive }),
};
