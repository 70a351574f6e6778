/*
 * Builds the address at which the rewards platform opens for one service. An access token is
 * fetched first, since the request that turns the service number into an acr needs it. The acr and
 * the share code then go into the query, and the telemetry instance adds its session last, to the
 * finished address. Any missing piece throws, which useUrl turns into its error state.
 */
import { getLocaleForCzechRepublic } from '@/api/identity/identityConfiguration';
import { clientCredentials, getNonMsisdnToShortAcr } from '@/api/rewards/secondGateway';
import { AppEnvEnum, getEnv } from '@/core/config/environment';
import { selectVisitorIdAecid } from '@/core/store/selectors/tealium';
import { store } from '@/core/store/store';
import { appendUrlParams, type UrlParams } from '@/core/website/website';
import { QuilixAnalytics } from '@/packages/telemetry';
import { randomUuid } from '@/platform/randomUuid';
import { PREPROD_URL, PRODUCTION_URL } from './platformAddresses';

/** These say who the customer is. Further parameters may come from a link, which must not. */
const OWN_PARAMS = ['ln', 'txid', 'visitoridaecid', 'acr', 'stkn'];

/** Opens the platform without a login, for those who work on the app. */
const DUMMY_TOKEN = 'dummy';

/**
 * btoa takes only characters up to code 255, so the text is first turned into UTF-8 bytes: "é"
 * becomes the bytes C3 A9 and then "w6k=".
 */
const toBase64 = (text: string) => btoa(String.fromCharCode(...new TextEncoder().encode(text)));

export function createPlatformUrl(acr: string, { shareCode, ...params }: UrlParams) {
  const base = getEnv() === AppEnvEnum.TEST ? PREPROD_URL : PRODUCTION_URL;
  // Names are compared in lower case, so the entries of OWN_PARAMS must be lower case too. "STKN"
  // or "Acr" is dropped, and so is any parameter with an empty value.
  const further = Object.entries(params).filter(
    ([name, value]) => value && !OWN_PARAMS.includes(name.toLowerCase()),
  );
  return appendUrlParams(`${base}/dashboard`, {
    ln: getLocaleForCzechRepublic(),
    txid: randomUuid(),
    visitorIdAecid: selectVisitorIdAecid(store.getState()) || undefined,
    acr: toBase64(acr),
    ...Object.fromEntries(further),
    stkn: store.getState().developerSettings.isJubilDummyToken ? DUMMY_TOKEN : shareCode,
  });
}

async function appendQuilixParams(address: string) {
  const analytics = QuilixAnalytics.getInstance();
  if (!analytics) throw new Error('missing telemetry instance');
  // An empty result is refused by buildUrl, so it ends as an error and not as a blank page.
  return (await analytics.appendSession(address)) ?? '';
}

export async function getRewardsPlatformUrl(
  _route: string,
  params: UrlParams,
  serviceNumber?: string,
) {
  // Both checks come before the first request, so none is sent in vain.
  if (!params.shareCode) throw new Error('missing share code');
  if (!serviceNumber) throw new Error('missing service number');

  const accessToken = (await clientCredentials()).data?.access_token;
  if (!accessToken) throw new Error('missing access token');
  const acr = (await getNonMsisdnToShortAcr(accessToken, serviceNumber)).data?.acr;
  if (!acr || typeof acr !== 'string') throw new Error('missing acr data');

  return appendQuilixParams(createPlatformUrl(acr, params));
}
