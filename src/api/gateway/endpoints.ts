export const OAuth2ClientCredentialsGrantAPI = '/oauth2/clientCredentials';
export const OAuth2TokenExchangeGrantAPI = '/oauth2/tokenExchange';
export const OAuth2SharedCodeGrantAPI = '/oauth2/sharedCode';
export const TokenRevokationAPI = '/oauth2/revoke';

/** What the addresses of the gateway's login calls have in common. */
export const LOGIN_URLS = ['/oauth2/'];
