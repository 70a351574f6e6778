/*
 * Gives the paths of the login calls from the build's values. Empty ones are left out of the list,
 * as every address includes an empty string and would pass for a login call.
 */
import { getBuildValue } from '@/platform/buildConfiguration';

export const OAuth2ClientCredentialsGrantAPI = getBuildValue('oauthClientCredentialsPath') ?? '';
export const OAuth2TokenExchangeGrantAPI = getBuildValue('oauthTokenExchangePath') ?? '';
export const OAuth2SharedCodeGrantAPI = getBuildValue('oauthSharedCodePath') ?? '';
export const TokenRevokationAPI = getBuildValue('oauthRevocationPath') ?? '';

/** The paths of the gateway's login calls. */
export const LOGIN_URLS = [
  OAuth2ClientCredentialsGrantAPI,
  OAuth2TokenExchangeGrantAPI,
  OAuth2SharedCodeGrantAPI,
  TokenRevokationAPI,
].filter(Boolean);
