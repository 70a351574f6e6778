/*
 * Obtains a token with a POST, holds it in memory and in the keychain under the server's name, and
 * puts it on later requests. A request that finds no token in memory first reads the grant kept
 * for the server of its own address, and fails when there is none. A refusal with 401 repeats the
 * last authorisation with the refresh token, then sends the request once more. Callers share one
 * client, so authorising at another server replaces both the token and what a renewal would
 * repeat.
 */
import { execute } from './execute';
import type { Answer, RequestConfiguration } from './httpClient';
import { getServerPassword, serverOf, setServerPassword } from './keychain';

interface AuthorizedRequest extends RequestConfiguration {
  /** Takes over when the request fails; its result is that of the request. */
  onError?: (error: unknown) => unknown;
}

type Data = NonNullable<RequestConfiguration['data']>;
type Headers = Record<string, string>;

interface Grant {
  access_token: string;
  token_type: string;
  refresh_token: string;
  scope: string;
  expires_at?: unknown;
  refresh_token_expires?: unknown;
  expires_in?: unknown;
  issued_at?: unknown;
}

/** What is read again of a grant that was kept in the keychain. */
interface KeptGrant {
  accessToken: string;
  tokenType: string;
  refreshToken: string;
  scope: string;
  url: string;
  headers: Headers;
  params: Data;
}

const FORM = 'application/x-www-form-urlencoded';
const NOT_AUTHORIZED = 'you must be authorize with access token to use request from AuthApi';

/**
 * An answer of false (offline) or undefined counts as status 0 and so as a failure. Of the 2xx
 * range, 208 and 226 pass while 209 does not.
 */
const isSuccess = <Body>(response?: Answer<Body> | false): response is Answer<Body> => {
  const status = (response && response.status) || 0;
  return (status >= 200 && status <= 208) || status === 226;
};

const isEmpty = (data: Data) => Object.keys(data).length === 0;

/** Obtains a token, keeps it in the keychain and renews it. There is one for the whole process. */
class TokenClient {
  private accessToken = '';
  private tokenType = '';
  private refreshToken = '';
  private scope = '';
  /** The last authorisation, to be repeated with the refresh token. */
  private config: { url: string; headers: Headers; data: Data } = {
    url: '',
    headers: {},
    data: {},
  };

  /** Forms travel as text. */
  checkContentType(headers: Headers, data: Data): Data {
    // With the form type, { user: 'jan', password: 'x y' } becomes user=jan&password=x+y. Text
    // passes unchanged, so data that is already encoded is not encoded twice.
    return headers['Content-Type']?.toLowerCase() === FORM && typeof data !== 'string'
      ? new URLSearchParams(data as Record<string, string>).toString()
      : data;
  }

  async authorize(url: string, headers: Headers = {}, data: Data = {}) {
    const params = this.checkContentType(headers, data);
    // Kept in its encoded form before sending, because refresh() builds the renewal from it.
    this.config = { url, headers, data: params };
    const response = await execute<Grant>({ type: 'POST', ...this.config });
    // Rejects with the answer itself, which is false while the device is offline, and leaves the
    // previous token in place.
    if (!isSuccess(response)) throw response;

    const answer = response.data;
    this.accessToken = answer.access_token;
    this.tokenType = answer.token_type;
    this.refreshToken = answer.refresh_token;
    this.scope = answer.scope;

    const server = serverOf(url);
    // The write is not awaited and its failure is swallowed: the caller is authorised all the
    // same, with the token in memory only.
    setServerPassword(server, `${server}-userCredentials`, {
      accessToken: answer.access_token,
      tokenType: answer.token_type,
      refreshToken: answer.refresh_token,
      scope: answer.scope,
      expiresAt: answer.expires_at,
      refreshTokenExpires: answer.refresh_token_expires,
      expiresIn: answer.expires_in,
      issuedAt: answer.issued_at,
      url,
      headers,
      params,
    }).catch(() => undefined);
    return response;
  }

  /** A token that is refused is renewed once. */
  async request(request: AuthorizedRequest, mayRefresh = true): Promise<unknown> {
    if (!this.accessToken) await this.handelAcessToken(request.url);
    const { headers = {}, data = {}, onError, ...rest } = request;
    const encoded = this.checkContentType(headers, data);

    let response;
    try {
      // The caller's headers come last, so an Authorization of their own wins over the token.
      // Empty data is left out altogether.
      response = await execute({
        ...rest,
        headers: { Authorization: `${this.tokenType} ${this.accessToken}`, ...headers },
        ...(!isEmpty(encoded) && { data: encoded }),
      });
    } catch (error) {
      // The handler comes before the renewal: with onError given, even a 401 goes to it and no
      // token is renewed.
      if (onError) return onError(error);
      const { status } = (error as { response?: { status?: number } } | undefined)?.response ?? {};
      if (status !== 401 || !mayRefresh) throw error;
      await this.refresh();
      // The original request is passed on, so its headers are built anew with the new token. The
      // false ends the loop: a second 401 is thrown.
      return this.request(request, false);
    }
    // This stands outside the try, so an offline false is thrown to the caller without passing
    // through onError.
    if (!isSuccess(response)) throw response;
    return response;
  }

  private refresh() {
    const { url, headers, data } = this.config;
    // Text is read back into fields so that the two below overwrite those of an earlier renewal
    // instead of standing beside them.
    const fields = typeof data === 'string' ? Object.fromEntries(new URLSearchParams(data)) : data;
    return this.authorize(url, headers, {
      ...fields,
      grant_type: 'refresh_token',
      refresh_token: this.refreshToken,
    });
  }

  private async handelAcessToken(url?: string) {
    // A keychain that cannot be read counts as one without a grant, so both end in the same error.
    const entry = await getServerPassword(serverOf(url)).catch(() => undefined);
    const kept = entry?.password as KeptGrant | null | undefined;
    if (!kept?.accessToken) throw new Error(NOT_AUTHORIZED);
    const { accessToken, tokenType, refreshToken, scope, headers, params } = kept;
    Object.assign(this, { accessToken, tokenType, refreshToken, scope });
    // Without this a token read from the keychain could be used but not renewed.
    this.config = { url: kept.url, headers, data: params };
  }
}

export const AuthApi = new TokenClient();
