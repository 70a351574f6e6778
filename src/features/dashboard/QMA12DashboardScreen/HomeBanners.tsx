/*
 * Renders the banner section of the home and decides whether it may offer a tariff. It combines
 * what the session knows of the user with the product query, and withholds the tariff while the
 * answer is still open.
 */
import { useSettled } from '@/core/hooks/useSettled';
import { selectHasProducts } from '@/core/session/accountServices';
import { isMobileSubscriber } from '@/core/session/assetSelectors';
import { selectCurrentAccountId } from '@/core/session/currentAccountSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { selectDeveloperSettingsState } from '@/core/store/selectors/developerSettings';
import { useHaveProducts } from '../primaryTiles/useDashboardCarouselConfig';
import { CvmBannersSection } from '../sections/banners/CvmBannersSection';

export function HomeBanners() {
  const hasProducts = useAppSelector(selectHasProducts);
  const { isLoading, hasTarvoTariff } = useHaveProducts();
  // The purchase is that of a first line: it sends whoever has one straight back here.
  const hasMobile = useAppSelector(isMobileSubscriber);
  const { isRedirectDisabled } = useAppSelector(selectDeveloperSettingsState);
  // With redirects disabled in the developer settings an existing line does not count, and the
  // loaded products alone decide.
  const hasLine = hasMobile && !isRedirectDisabled;
  // An existing line already rules the tariff out, so there is nothing to wait for: with hasLine
  // true, isLoading no longer matters.
  const isAwaited = isLoading && !hasLine;
  const isSettled = useSettled(!isAwaited, useAppSelector(selectCurrentAccountId));
  return (
    <CvmBannersSection
      title={hasProducts ? 'for_you' : 'discovery_banners_title'}
      hasProducts={hasProducts}
      withoutTariff={hasTarvoTariff || hasLine || isAwaited}
      isLoading={!isSettled}
      isLoggedIn
    />
  );
}
