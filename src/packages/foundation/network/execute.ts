import { ConnectionChecker } from './connectionChecker';
import { getCash, setCash } from './deviceCache';
import { requestApi, type Answer, type RequestConfiguration } from './httpClient';

export const CACHE_POLICY = {
  NETWORK_ONLY: 'network_only',
  CACHE_EXISTS: 'cache_exists',
} as const;

interface Options {
  policy: (typeof CACHE_POLICY)[keyof typeof CACHE_POLICY];
  /** Milliseconds for which an answer may be used again. */
  expiration?: number;
}

/** Gives false, without a request, while the device is offline. */
const send = async <Data>(request: RequestConfiguration): Promise<Answer<Data> | false> =>
  (await ConnectionChecker.checkConnection()) && requestApi(request);

async function executeWithCache<Data>(request: RequestConfiguration, expiration: number) {
  const key = JSON.stringify(request);
  const stored = (await getCash(key)) as Answer<Data> | undefined;
  if (stored !== undefined || Number.isNaN(expiration)) return stored;
  const response = await send<Data>(request);
  if (!response) throw undefined;
  await setCash(key, response, expiration);
  return response;
}

/** Sends a request, or answers it from the cache where the policy allows that. */
export async function execute<Data = unknown>(
  request?: RequestConfiguration,
  { policy, expiration }: Options = { policy: CACHE_POLICY.NETWORK_ONLY },
): Promise<Answer<Data> | false | undefined> {
  if (!request) return undefined;
  return policy === CACHE_POLICY.CACHE_EXISTS
    ? executeWithCache(request, Number(expiration))
    : send(request);
}
