import { whenCookiesAreBack } from '../webViewCookies';
import { environmentsHostMap, KRIDEnvironments } from './environments';

const TIMEOUT = 10_000;

let address = environmentsHostMap[KRIDEnvironments.PROD];

export const getServiceAddress = () => address;

export function chooseEnvironment(environment: KRIDEnvironments) {
  address = environmentsHostMap[environment];
}

/** A call that the identity service has refused, or that never reached it. */
export class IdentityRefusal extends Error {
  constructor(
    readonly code: number,
    message?: string,
  ) {
    super(message);
  }
}

/** The login is remembered in a cookie, which is why each call sends them. */
export async function callIdentity<Answer = object>(method: string, path: string, body?: object) {
  await whenCookiesAreBack();
  const controller = new AbortController();
  const timer = setTimeout(() => controller.abort(), TIMEOUT);
  try {
    const response = await fetch(address + path, {
      method,
      credentials: 'include',
      headers: { 'Content-Type': 'application/json' },
      body: body && JSON.stringify(body),
      signal: controller.signal,
    });
    const answer = await response.json();
    if (!response.ok) throw new IdentityRefusal(response.status, answer?.message);
    return answer as Answer;
  } finally {
    clearTimeout(timer);
  }
}
