import type { TokenResponse } from '@/core/session/userModel';
import { getBuildUrl, getBuildValue } from '@/platform/buildConfiguration';
import { BGWApiCall } from '../gateway/bgwApiCall';
import { callApiOrMock } from '../gateway/callApiOrMock';
import { OAuth2ClientCredentialsGrantAPI } from '../gateway/endpoints';
import { mockLogin } from '../oauth/mockLogin';

const baseUrl = getBuildUrl('bgw2Url');

/** The second gateway knows none of the headers by which the first one routes a call. */
const orvix2LoginHeaders = {
  Authorization: `Basic ${getBuildValue('orvix2Token')}`,
  'Content-Type': 'application/x-www-form-urlencoded',
  'kr-country-code': undefined,
  'Accept-Language': undefined,
  'kr-operator': undefined,
  'kr-source': undefined,
  'kr-target-environment': undefined,
};

export const clientCredentials = () =>
  callApiOrMock<Partial<TokenResponse> | undefined>(
    `${baseUrl}${OAuth2ClientCredentialsGrantAPI}`,
    mockLogin,
    undefined,
    orvix2LoginHeaders,
    'authorize',
    { grant_type: 'client_credentials' },
  );

/** The lasting reference by which partners know a customer without learning their number. */
export const getNonMsisdnToShortAcr = (accessToken: string, serviceNumber: string) =>
  BGWApiCall.post<{ acr?: unknown } | undefined>({
    url: `${baseUrl}/v2/acr/nonMsisdnToShortAcr`,
    headers: {
      ...orvix2LoginHeaders,
      Authorization: `Bearer ${accessToken}`,
      'Content-Type': 'application/json',
    },
    body: { nonmsisdn: serviceNumber, type: 'PERSISTENT', countryCode: 'CZ' },
  });
