import { telemetryAnalytics } from '@/platform/telemetryCore';
import { quietly } from '../core/quietly';
import { withoutSecrets } from './withoutSecrets';

type Headers = Record<string, unknown>;

/** The partner id opens the gateway, though its name doesn't say so. */
const withoutPartnerId = (headers: Headers) =>
  Object.fromEntries(
    Object.entries(headers).filter(([name]) => name.toLowerCase() !== 'kr_ext_bp_id'),
  );

/** Reports one request now, and its answer when it has come. */
export function createNetworkLogger(
  nativeName: string | null,
  url: string,
  method: string,
  headers: Headers = {},
) {
  const requestId = 899999999 * Math.random() + 100000000;
  const request = withoutSecrets(url, method, withoutPartnerId(headers));
  quietly(() => telemetryAnalytics.requestMetricsStart(requestId, ...request, nativeName));

  return {
    logResponse(status: number, responseHeaders: Headers = {}, further?: unknown) {
      const texts = Object.fromEntries(
        Object.entries(responseHeaders).map(([name, value]) => [name, String(value)]),
      );
      const response = withoutSecrets(texts, further);
      quietly(() =>
        telemetryAnalytics.requestMetricsEnd(requestId, status, ...response, nativeName),
      );
    },
  };
}
