/*
 * Answers a call from a mock mapper or from the gateway, in the same shape, so that callers need
 * not know which it was.
 */
import { LoginEndedError, watchLogin } from '@/core/session/loginEnd';
import { BGWApiCall } from './bgwApiCall';
import type { ExtraHeaders } from './headers';
import type { MockMapper, MockParams } from './mockMapper';

const MOCK_DELAY = 100;

interface ApiResponse<Data> {
  data: Data;
  status: number;
  statusText: string;
  headers: unknown;
  config: unknown;
}

export async function callMockBGWGET(mapper: MockMapper, params?: MockParams, body?: unknown) {
  await new Promise((resolve) => setTimeout(resolve, MOCK_DELAY));
  return mapper.get(params, body);
}

/** The entry of the app's REST services: asks the gateway, or the mapper while it is turned on. */
export async function callApiOrMock<Data>(
  url: string,
  mapper?: MockMapper | null,
  params?: MockParams,
  headers?: ExtraHeaders,
  method: keyof typeof BGWApiCall = 'get',
  body?: unknown,
  sensitive?: boolean,
): Promise<ApiResponse<Data>> {
  // Taken before the wait for the mapper, during which the login can end. A call made for the old
  // login is then refused with LoginEndedError instead of being sent.
  const goesOn = watchLogin();
  if (await mapper?.useMock()) {
    const data = (await callMockBGWGET(mapper!, params, body)) as Data;
    // Here the headers are those of the request, since a mock has none of its own.
    return { data, status: 200, statusText: 'OK', headers, config: {} };
  }
  if (!goesOn()) throw new LoginEndedError();
  return BGWApiCall[method]<Data>({ url, params, headers, body, sensitive });
}
