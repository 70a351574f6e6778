/*
 * Completes a path and headers with the configured ones, then hands the call to AuthApi, or
 * straight to execute when it needs no token. The token lives in AuthApi, shared with its direct
 * callers. Relative paths need configure() first, as the base address is empty until then.
 */
import { AuthApi } from './authApi';
import { execute } from './execute';
import type { RequestConfiguration } from './httpClient';

type Headers = Record<string, string>;

/** A gateway that is called with one base address and one set of headers. */
class GatewayClient {
  baseUrl = '';
  private baseHeaders: Headers = {};

  configure(baseUrl: string, baseHeaders: Headers = {}) {
    this.baseUrl = baseUrl;
    this.baseHeaders = baseHeaders;
  }

  authorize(path: string, headers?: Headers, data?: RequestConfiguration['data']) {
    return AuthApi.authorize(this.resolve(path), { ...this.baseHeaders, ...headers }, data);
  }

  /** @param extra wins over everything else */
  request(
    type: string,
    path: string,
    headers?: Headers,
    extra: RequestConfiguration = {},
    isAuthorized = true,
  ) {
    // Spread last, extra replaces whole fields: headers given there drop the merged ones.
    const request = {
      type,
      url: this.resolve(path),
      headers: { ...this.baseHeaders, ...headers },
      ...extra,
    };
    return isAuthorized ? AuthApi.request(request) : execute(request);
  }

  private resolve(path: string) {
    // The two parts are joined as they are, with no slash added between them.
    return path.startsWith('http') ? path : this.baseUrl + path;
  }
}

export const BGW = new GatewayClient();
