import { reachNetwork } from '@/graphql/testing/operatorProcess';

/** The app's calls and its web views share these, as they do on a phone. */
export const cookies = new Map<string, string>();

let isConnected = true;
const never = new Promise<never>(() => undefined);

/** No call is answered after this, so that nothing of the app runs once its test has ended. */
export function disconnect() {
  isConnected = false;
}

export async function fetchWithCookies(input: RequestInfo | URL, init?: RequestInit) {
  const request = new Request(input instanceof Request ? input : String(input), init);
  if (cookies.size) request.headers.set('Cookie', [...cookies.values()].join('; '));
  // The operator closes an idle connection unnoticed while Jest is busy compiling.
  request.headers.set('Connection', 'close');
  const response = await reachNetwork(request).finally(() => (isConnected ? undefined : never));
  for (const cookie of response.headers.getSetCookie()) {
    const [pair = '', name = ''] = /^([^=]+)=[^;]*/.exec(cookie) ?? [];
    if (/Max-Age=0\b/i.test(cookie)) cookies.delete(name);
    else cookies.set(name, pair);
  }
  return response;
}
