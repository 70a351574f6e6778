import { BGWEnvironments } from '@/core/config/environment';
import { getEnumLocale } from '@/core/language/languageEnum';
import { store } from '@/core/store/store';
import { getBuildUrl } from '@/platform/buildConfiguration';
import { getWebPath, routeNeedsAuthorization, type WebRoute } from './webRoutes';

export const KR_WEB_PRODUCTION_URL =
  getBuildUrl('webProductionUrl') ?? 'https://www.korimo.example';
const KR_WEB_PRE_URL = getBuildUrl('wscBaseUrl') ?? 'https://pre.korimo.example';
const KR_WEB_INT_URL = getBuildUrl('webIntUrl') ?? 'https://int.korimo.example';
const KR_WEB_SYS_URL = getBuildUrl('webSysUrl') ?? 'https://sys.korimo.example';

const WebHostEnvironmentMap: Record<string, string | undefined> = {
  [BGWEnvironments.DEV]: KR_WEB_PRE_URL,
  [BGWEnvironments.PRE]: KR_WEB_PRE_URL,
  [BGWEnvironments.INT]: KR_WEB_INT_URL,
  [BGWEnvironments.SYS]: KR_WEB_SYS_URL,
};

/** Signs the user in on the website with a share code, and goes on to the page "next". */
const SHARE_CODE_URL = '/muj/auth/share';

/** The price list of tariffs and services. */
export const ROAMING_PRICE_PDF = `${KR_WEB_PRODUCTION_URL}/_sys_/FileStorage/download/1/794/prehled-tarifu-a-sluzeb.pdf`;

/** What the operator does with the e-mail address of a login. */
export const EMAIL_LOGIN_PDF = `${KR_WEB_PRODUCTION_URL}/_sys_/FileStorage/download/1/812/prihlaseni-emailem.pdf`;

let serverUrl = KR_WEB_PRE_URL;

/** The website whose pages the app opens right now. */
export const getServerUrl = () => serverUrl;

/** Opens pages on the test website that belongs to a gateway environment. */
export function setServerUrl(environment: string) {
  serverUrl = WebHostEnvironmentMap[environment] ?? KR_WEB_PRE_URL;
}

export function setUseProductionUrl(isProduction: boolean) {
  if (isProduction) {
    serverUrl = KR_WEB_PRODUCTION_URL;
  } else {
    setServerUrl(store.getState().developerSettings.selectedBGWEnv);
  }
}

export type UrlParams = Record<string, string | undefined>;

/** Leaves out parameters without a value. */
export function appendUrlParams(url: string, params: UrlParams) {
  const query = Object.entries(params)
    .filter((entry): entry is [string, string] => entry[1] != null)
    .map((entry) => entry.map(encodeURIComponent).join('='))
    .join('&');
  return query ? `${url}${url.includes('?') ? '&' : '?'}${query}` : url;
}

export const getUrlForActualLang = (route: WebRoute) => getWebPath(route, getEnumLocale());

/** The address of a page; a page that needs the user to be signed in is reached through the login. */
export function getWebUrl(route: WebRoute, params: UrlParams = {}) {
  const path = getUrlForActualLang(route);
  if (!routeNeedsAuthorization(route)) {
    return appendUrlParams(new URL(path, serverUrl).href, params);
  }
  const { shareCode = '', ...rest } = params;
  const next = appendUrlParams(path, rest);
  return appendUrlParams(`${serverUrl}${SHARE_CODE_URL}`, { shareCode, next });
}
