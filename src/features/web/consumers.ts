/*
 * Maps each supported consumer to the way its address is built, whether a route needs a login, and
 * what its web view may do. The address builder asks needsAuthorization first and adds a share
 * code to the params only if it says yes, then calls getUrl. A consumer missing from the map is an
 * error there.
 */
import { ShareCodeConsumer } from '@/api/identity/identityConfiguration';
import { selectAcceptedInParamsForm } from '@/core/store/selectors/cookies';
import { store } from '@/core/store/store';
import { KR_COOKIES_CONSENTS_PARAM } from '@/core/website/consentParameter';
import { routeNeedsAuthorization, type WebRoute } from '@/core/website/webRoutes';
import { getWebUrl, type UrlParams } from '@/core/website/website';
import type { WebViewProps } from '@/platform/webView';
import { getKRIDSelfcareUrl } from './getKRIDSelfcareUrl';
import { getRewardsPlatformUrl } from './rewards/getRewardsPlatformUrl';
import { onMessageHandler } from './rewards/onMessageHandler';
import { rewardsOrigins } from './rewards/platformAddresses';

interface Consumer extends Pick<WebViewProps, 'onMessage' | 'originWhitelist'> {
  /**
   * May answer at once or later; the caller awaits both. An empty address is treated as a failure.
   */
  getUrl: (route: string, params: UrlParams, serviceNumber?: string) => string | Promise<string>;
  needsAuthorization: (route: string) => boolean;
}

const always = () => true;

/** The services whose pages the app can open. */
export const consumers: Partial<Record<ShareCodeConsumer, Consumer>> = {
  [ShareCodeConsumer.WSC]: {
    // The caller's params are spread last, so an entry of the same name replaces the consent
    // parameter, even one whose value is undefined.
    getUrl: (route, params) =>
      getWebUrl(route as WebRoute, {
        [KR_COOKIES_CONSENTS_PARAM]: selectAcceptedInParamsForm(store.getState()),
        ...params,
      }),
    needsAuthorization: (route) => routeNeedsAuthorization(route as WebRoute),
  },
  [ShareCodeConsumer.KRID_SELFCARE]: { getUrl: getKRIDSelfcareUrl, needsAuthorization: always },
  [ShareCodeConsumer.REWARDS_PLATFORM]: {
    getUrl: getRewardsPlatformUrl,
    needsAuthorization: always,
    onMessage: onMessageHandler,
    originWhitelist: rewardsOrigins,
  },
};
