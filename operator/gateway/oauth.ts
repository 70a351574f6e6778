/*
 * Answers the gateway's token calls: it issues tokens to a client or a person, exchanges one token
 * for another, hands out share codes and revokes tokens. Every route first goes through readGrant,
 * so a call with bad headers, credential, partner or body type never reaches the token stores.
 * Client credentials and token exchange both end in login, which writes the token answer. The
 * stores in operator.tokens are shared, so a token that one route issues can be looked up or
 * revoked by another.
 */
import type { BuildConfiguration } from '../../buildConfiguration';
import { type Answer, type Request, Refusal, json, readForm } from '../http/messages';
import type { Route } from '../http/routes';
import type { Person } from '../state/customer';
import type { Operator } from '../state/operator';
import { customerOf } from '../state/people';
import { checkGatewayHeaders, readCredential } from './requestHeaders';
import { userInfo } from './userInfo';

const TOKEN_EXCHANGE = 'urn:ietf:params:oauth:grant-type:token-exchange';
const ACCESS_TOKEN = 'urn:ietf:params:oauth:token-type:access_token';
const IDENTITY_TOKEN = 'urn:korimo:params:oauth:token-type:korimo_id';
const GATEWAY_TOKEN = 'urn:korimo:params:oauth:token-type:legacy-bearer';

/**
 * A bare host with an optional port: "host-1:8443" passes, while "a..b", "host-1:" and anything
 * with a scheme or a path fail.
 */
const HOST_NAME = /^[a-z0-9-]+(\.[a-z0-9-]+)*(:\d+)?$/i;

/**
 * Builds the refusal without throwing it, so callers must throw. Its body has the two OAuth
 * fields, unlike refuse, whose form still goes out when the headers or the content type are wrong.
 */
const oauthError = (status: number, error: string, description: string) =>
  new Refusal(status, { error, error_description: description });

const invalidGrant = () =>
  oauthError(400, 'invalid_grant', 'The subject token is unknown, used up or expired.');

export function oauthRoutes(operator: Operator, build: BuildConfiguration): Route[] {
  // The checks run from the outside in: headers (400), credential and partner (401), then the
  // content type (415). The grant type is left to the callers, since it differs by route.
  const readGrant = (request: Request, credential = build.orvixToken) => {
    checkGatewayHeaders(request);
    // The credential is compared as it was sent, without decoding. Another scheme yields undefined
    // and so ends in the same 401.
    if (readCredential(request, 'Basic') !== credential) {
      throw oauthError(401, 'invalid_client', 'Unknown client credentials.');
    }
    if (request.headers.kr_ext_bp_id !== build.partnerId) {
      throw oauthError(401, 'invalid_client', 'Unknown partner.');
    }
    return readForm(request);
  };

  // Without a person the answer is for the client alone: a Bearer token and no user_info. With a
  // person, user_info still depends on finding their customer.
  const login = (person?: Person): Answer => {
    const { access, refresh } = operator.tokens;
    // The access token must exist first, because the refresh token is issued with it on record;
    // revoke relies on that link.
    const accessToken = access.issue({ person });
    // Whole seconds, rounded down. At 1700000000999 ms, a lifetime of 3600 gives an expires_at of
    // "1700003600".
    const now = Math.floor(Date.now() / 1000);
    const customer = person && customerOf(operator.customers, person);
    return json({
      access_token: accessToken,
      token_type: person ? GATEWAY_TOKEN : 'Bearer',
      expires_in: String(access.lifetimeSeconds),
      expires_at: String(now + access.lifetimeSeconds),
      refresh_token: refresh.issue({ person, accessToken }),
      refresh_expires_in: String(refresh.lifetimeSeconds),
      refresh_expires_at: String(now + refresh.lifetimeSeconds),
      scope: person ? 'OAUTH2_TOKEN_EXCHANGE_GRANT' : 'OAUTH2_CLIENT_CREDENTIALS_GRANT',
      ...(person && { issued_token_type: GATEWAY_TOKEN }),
      ...(person && customer && { user_info: userInfo(customer, person) }),
    });
  };

  const exchange = (form: URLSearchParams): Answer => {
    if (form.get('grant_type') !== TOKEN_EXCHANGE) {
      throw oauthError(400, 'unsupported_grant_type', 'This address exchanges tokens.');
    }
    const token = form.get('subject_token');
    switch (form.get('subject_token_type')) {
      case IDENTITY_TOKEN: {
        if (!HOST_NAME.test(form.get('subject_token_iss') ?? '')) {
          throw oauthError(400, 'invalid_request', 'The issuer must be a host name.');
        }
        const found = operator.tokens.identity.find(token);
        if (!found) throw invalidGrant();
        return login(found.person);
      }
      case ACCESS_TOKEN: {
        const found = operator.tokens.access.find(token);
        if (!found) throw invalidGrant();
        // A token from clientCredentials carries no person, so exchanging it gives another answer
        // for the client alone.
        return login(found.person);
      }
      default:
        throw oauthError(400, 'invalid_request', 'Unknown type of subject token.');
    }
  };

  return [
    {
      method: 'POST',
      path: '/gateway/oauth2/clientCredentials',
      operation: 'clientCredentials',
      answer: (request) => {
        if (readGrant(request).get('grant_type') !== 'client_credentials') {
          throw oauthError(400, 'unsupported_grant_type', 'This address takes client credentials.');
        }
        return login();
      },
    },
    {
      method: 'POST',
      path: '/gateway/oauth2/tokenExchange',
      operation: 'tokenExchange',
      answer: (request) => exchange(readGrant(request)),
    },
    {
      method: 'POST',
      path: '/gateway/oauth2/sharedCode',
      operation: 'sharedCode',
      answer: (request) => {
        const form = readGrant(request);
        const found = operator.tokens.access.find(form.get('subject_token'));
        // A wrong type, an unknown token and a token without a person all get the same answer.
        // Unlike an exchange, a share code needs somebody to stand for.
        if (form.get('subject_token_type') !== ACCESS_TOKEN || !found?.person) throw invalidGrant();
        const { shareCode } = operator.tokens;
        return json({
          shared_code: shareCode.issue({
            person: found.person,
            clientId: build.kridsdkClientIdWSC,
          }),
          expires_in: String(shareCode.lifetimeSeconds),
        });
      },
    },
    {
      method: 'POST',
      path: '/gateway/oauth2/revoke',
      operation: 'revokeToken',
      answer: (request) => {
        // This route expects a credential of its own in place of the default one.
        const token = readGrant(request, build.orvixLogoutToken).get('token');
        const { access, refresh } = operator.tokens;
        // The form does not say which kind of token it holds, so both are tried. A refresh token
        // takes the access token issued with it along; the next line covers an access token sent
        // by itself.
        access.revoke(refresh.take(token)?.accessToken);
        access.revoke(token);
        // A token that is already gone is as revoked as it can be, so this is always a success.
        return json({});
      },
    },
  ];
}
