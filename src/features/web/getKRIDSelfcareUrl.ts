/*
 * Builds the address of an identity page for the current environment, and holds the address by
 * which the screen recognises that such a page has ended.
 */
import { getLocaleForCzechRepublic } from '@/api/identity/identityConfiguration';
import { KRIDClient } from '@/api/identity/kridClient';
import { routeUrlsMap } from '@/api/identity/selfCarePages';
import { appendUrlParams, KR_WEB_PRODUCTION_URL, type UrlParams } from '@/core/website/website';
import { environmentsHostMap } from '@/platform/identity/environments';

/** Where a page of the identity service leads once its work is done. */
export const REDIRECT_URL = `${KR_WEB_PRODUCTION_URL}/`;

/**
 * Typed more loosely than the map itself, so that any string may be looked up and the result may
 * be undefined.
 */
const paths: Partial<Record<string, string>> = routeUrlsMap;

export function getKRIDSelfcareUrl(route: string, { shareCode = '', ...params }: UrlParams) {
  // An unknown route opens the home page instead of failing.
  const path = paths[route] ?? routeUrlsMap.HOMEPAGE;
  // The fixed entries follow the caller's params and win over them. In particular redirect_uri has
  // to stay REDIRECT_URL, because useCommonWebviewProps waits for an address that starts with it.
  return appendUrlParams(environmentsHostMap[KRIDClient.environment] + path, {
    ...params,
    redirect_uri: REDIRECT_URL,
    share_code: shareCode,
    ui_locales: getLocaleForCzechRepublic(),
  });
}
