import { selectAccountServices } from '@/core/session/accountServices';
import { isMobileSubscriber } from '@/core/session/assetSelectors';
import { selectHasProducts } from '@/core/session/currentAccountSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { selectDeveloperSettingsState } from '@/core/store/selectors/developerSettings';
import { useHaveProducts } from '../primaryTiles/useDashboardCarouselConfig';
import { CvmBannersSection } from '../sections/banners/CvmBannersSection';

export function HomeBanners() {
  // The login tells it before the products have come, so the title does not change under the eye.
  const hasServices = useAppSelector(selectAccountServices).count > 0;
  const hasProducts = useAppSelector(selectHasProducts) || hasServices;
  const { isLoading, hasTarvoTariff } = useHaveProducts();
  // The purchase is that of a first line: it sends whoever has one straight back here.
  const hasMobile = useAppSelector(isMobileSubscriber);
  const { isRedirectDisabled } = useAppSelector(selectDeveloperSettingsState);
  return (
    <CvmBannersSection
      title={hasProducts ? 'for_you' : 'discovery_banners_title'}
      hasProducts={hasProducts}
      withoutTariff={hasTarvoTariff || (hasMobile && !isRedirectDisabled)}
      isLoading={isLoading}
      isLoggedIn
    />
  );
}
