/*
 * Shows a group of quick links for selling an old phone, for insurance and, while its feature flag
 * is on, for roaming. The component reads the themed images and the flag through hooks and hands
 * both to a plain function that builds the list.
 */
import { UnleashFF } from '@/core/flags/featureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { useThemeImages, type ThemeImages } from '@/core/theme';
import { KR_WEB_PRODUCTION_URL } from '@/core/website/website';
import { QuickLinks, type QuickLink } from '@/packages/homepage/QuickLinks/QuickLinks';
import { openRoaming } from './openRoaming';
import { openWebPage } from './openWebPage';

const KR_TRADE_IN_URL = `${KR_WEB_PRODUCTION_URL}/vykup-telefonu/`;

function getQuickLinks(images: ThemeImages, hasRoaming: boolean): QuickLink[] {
  const roaming = {
    icon: images.icRoamingLogo,
    title: 'discover_links_roaming',
    onPress: openRoaming,
  };
  // Roaming comes last, so the other links keep their places when the flag changes. When it is
  // off, the empty spread adds nothing to the list.
  return [
    {
      icon: images.icTradeIn,
      title: 'discover_links_sell_old_phone',
      onPress: () =>
        navigationAdapter.navigate('WebViewScreen', {
          url: KR_TRADE_IN_URL,
          showTrayOnClose: false,
        }),
    },
    {
      icon: images.icInsurance,
      title: 'discover_links_insurance',
      onPress: openWebPage('INSURANCE'),
    },
    ...(hasRoaming ? [roaming] : []),
  ];
}

export function DiscoverLinksSection() {
  const images = useThemeImages();
  const hasRoaming = useFeatureFlag(UnleashFF.BPU_1890_ROAMING_CALCULATOR);
  return <QuickLinks title="discover_links_title" links={getQuickLinks(images, hasRoaming)} />;
}
