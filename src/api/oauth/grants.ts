import { BGWEnvironments } from '@/core/config/environment';
import type { TokenResponse } from '@/core/session/userModel';
import { getBuildValue } from '@/platform/buildConfiguration';
import { environmentsHostMap, KRIDEnvironments } from '@/platform/identity/environments';
import { BGWApiCall, encodeForm, type FormFields } from '../gateway/bgwApiCall';
import { callApiOrMock } from '../gateway/callApiOrMock';
import {
  OAuth2ClientCredentialsGrantAPI,
  OAuth2SharedCodeGrantAPI,
  OAuth2TokenExchangeGrantAPI,
  TokenRevokationAPI,
} from '../gateway/endpoints';
import { mockLogin } from './mockLogin';
import { readLoginResponse } from './readLoginResponse';

export const GRANT_TYPE_TOKEN_EXCHANGE = 'urn:ietf:params:oauth:grant-type:token-exchange';
const ACCESS_TOKEN = 'urn:ietf:params:oauth:token-type:access_token';
const IDENTITY_TOKEN = 'urn:korimo:params:oauth:token-type:korimo_id';

export const oauthHeaders = {
  Authorization: `Basic ${getBuildValue('orvixToken')}`,
  kr_ext_bp_id: getBuildValue('partnerId'),
  'Content-Type': 'application/x-www-form-urlencoded',
};

export const logoutHeaders = {
  ...oauthHeaders,
  Authorization: `Basic ${getBuildValue('orvixLogoutToken')}`,
};

const grant = (url: string, body: FormFields, headers = oauthHeaders) =>
  callApiOrMock<TokenResponse>(url, mockLogin, undefined, headers, 'authorize', body);

async function grantToken(url: string, body: FormFields) {
  const answer = await grant(url, body);
  return { ...answer, data: readLoginResponse(answer.data) };
}

function getIssuer(gatewayEnvironment: string) {
  const environments: Record<string, KRIDEnvironments> = {
    '': KRIDEnvironments.PROD,
    [BGWEnvironments.DEV]: KRIDEnvironments.STAGING,
  };
  const environment = environments[gatewayEnvironment] ?? KRIDEnvironments.STAGING_REF;
  return new URL(environmentsHostMap[environment]).host;
}

/** A login without a user, for visitors who look at tariffs. */
export const anonymousAuthentication = () =>
  grantToken(OAuth2ClientCredentialsGrantAPI, { grant_type: 'client_credentials' });

/** The gateway's own token and the user's record for the token of an identity login. */
export const tokenExchangeKRID = (identityToken: string, gatewayEnvironment: string) =>
  grantToken(OAuth2TokenExchangeGrantAPI, {
    grant_type: GRANT_TYPE_TOKEN_EXCHANGE,
    subject_token: identityToken,
    subject_token_type: IDENTITY_TOKEN,
    subject_token_iss: getIssuer(gatewayEnvironment),
  });

export const tokenExchange = (accessToken: string) =>
  grantToken(OAuth2TokenExchangeGrantAPI, {
    grant_type: GRANT_TYPE_TOKEN_EXCHANGE,
    subject_token_type: ACCESS_TOKEN,
    requested_token_type: ACCESS_TOKEN,
    subject_token: accessToken,
  });

export const revokeToken = (token: string) =>
  grant(TokenRevokationAPI, { token_type_hint: 'refresh_token_logout', token }, logoutHeaders);

export const getSharedCode = (accessToken: string) =>
  BGWApiCall.post({
    url: OAuth2SharedCodeGrantAPI,
    headers: oauthHeaders,
    body: encodeForm({ subject_token_type: ACCESS_TOKEN, subject_token: accessToken }),
  });
