import { reachNetwork } from '@/graphql/testing/operatorProcess';

interface Cookie {
  name: string;
  value: string;
  path: string;
}

/** The app's calls and its web views share these, as they do on a phone. */
export const cookies = new Map<string, Cookie>();

export const cookiesFor = (address: string) =>
  [...cookies.values()].filter(({ path }) => new URL(address).pathname.startsWith(path));

let isConnected = true;
const never = new Promise<never>(() => undefined);

/** No call is answered after this, so that nothing of the app runs once its test has ended. */
export function disconnect() {
  isConnected = false;
}

export async function fetchWithCookies(input: RequestInfo | URL, init?: RequestInit) {
  const request = new Request(input instanceof Request ? input : String(input), init);
  const sent = cookiesFor(request.url).map(({ name, value }) => `${name}=${value}`);
  if (sent.length > 0) request.headers.set('Cookie', sent.join('; '));
  // The operator closes an idle connection unnoticed while Jest is busy compiling.
  request.headers.set('Connection', 'close');
  const response = await reachNetwork(request).finally(() => (isConnected ? undefined : never));
  for (const cookie of response.headers.getSetCookie()) {
    const [, name = '', value = '', path = '/'] =
      /^([^=]+)=([^;]*); Path=([^;]*)/.exec(cookie) ?? [];
    if (/Max-Age=0\b/i.test(cookie)) cookies.delete(name);
    else cookies.set(name, { name, value, path });
  }
  return response;
}
