import { useRoute } from '@react-navigation/native';
import { useCallback } from 'react';

import { ShareCodeConsumer } from '@/api/identity/identityConfiguration';
import type { FromLink } from '@/core/links/deepLink';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import type { UrlParams } from '@/core/website/website';

/** Puts the rewards platform, as a service of the customer's sees it, in the place of the current screen. */
export const navigateToJubil = (serviceNumber: string, urlParams: UrlParams = {}) =>
  navigationAdapter.replace('WebViewScreen', {
    consumer: ShareCodeConsumer.REWARDS_PLATFORM,
    serviceNumber,
    urlParams,
    onClose: () => navigationAdapter.navigate('Dashboard'),
    webviewNavigation: false,
  });

/** The same, with the query of the link that has opened the current screen. */
export function useNavigateToJubil(serviceNumber: string) {
  const { link }: FromLink = useRoute().params ?? {};
  return useCallback(() => navigateToJubil(serviceNumber, link), [serviceNumber, link]);
}
