import { selectAccountServices } from '@/core/session/accountServices';
import { selectHasProducts } from '@/core/session/currentAccountSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { useHaveProducts } from '../primaryTiles/useDashboardCarouselConfig';
import { CvmBannersSection } from '../sections/banners/CvmBannersSection';

export function HomeBanners() {
  // The login tells it before the products have come, so the title does not change under the eye.
  const hasServices = useAppSelector(selectAccountServices).count > 0;
  const hasProducts = useAppSelector(selectHasProducts) || hasServices;
  const { isLoading, hasTarvoTariff } = useHaveProducts();
  return (
    <CvmBannersSection
      title={hasProducts ? 'for_you' : 'discovery_banners_title'}
      hasProducts={hasProducts}
      hasTarvoTariff={hasTarvoTariff}
      isLoading={isLoading}
      isLoggedIn
    />
  );
}
