import { selectHasProducts } from '@/core/session/currentAccountSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { useDAVivadSubscriptionConfig } from '../primaryTiles/useDashboardCarouselConfig';
import { CvmBannersSection } from '../sections/banners/CvmBannersSection';

export function HomeBanners() {
  const hasProducts = useAppSelector(selectHasProducts);
  const { isLoading, DAVivadSubscriptionConfig } = useDAVivadSubscriptionConfig();
  return (
    <CvmBannersSection
      title={hasProducts ? 'for_you' : 'discovery_banners_title'}
      hasProducts={hasProducts}
      hasTarvoTariff={DAVivadSubscriptionConfig.length > 0}
      isLoading={isLoading}
      isLoggedIn
    />
  );
}
