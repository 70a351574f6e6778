import { getCustomHeaders, type ExtraHeaders } from './headers';
import { sendRequest } from './httpClient';
import { getUrl } from './url';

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

/** The calls to the operator's gateway, each with the standard headers of its moment. */
export const BGWApiCall = {
  get: <Data>({ url, params, headers }: ApiCall) =>
    sendRequest<Data>({ url: getUrl(url), params, headers: getCustomHeaders(headers) }),

  post: <Data>({ url, headers, body, sensitive }: ApiCall) =>
    sendRequest<Data>({
      method: 'post',
      url: getUrl(url),
      headers: getCustomHeaders({
        ...headers,
        'Content-Type': headers?.['Content-Type'] ?? 'application/json',
      }),
      data: body,
      sensitive,
    }),

  patch: <Data>({ url, headers, body, sensitive }: ApiCall) =>
    sendRequest<Data>({
      method: 'patch',
      url: getUrl(url),
      headers: getCustomHeaders({ ...headers, 'Content-Type': 'application/json-patch+json' }),
      data: body,
      sensitive,
    }),

  /** Sends the fields of a form. The caller's headers say that it is one. */
  authorize: <Data>({ url, headers, body, sensitive }: ApiCall) =>
    sendRequest<Data>({
      method: 'post',
      url: getUrl(url),
      headers: getCustomHeaders(headers),
      data: encodeForm(body as FormFields),
      sensitive,
    }),
};
