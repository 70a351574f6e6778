import { FeatureFlagEnum } from '@/core/flags/featureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import {
  selectCurrentEntityType,
  selectIsBusinessCaOrBa,
} from '@/core/session/currentAccountSelectors';
import { EntityTypes } from '@/core/session/userModel';
import { useAppSelector } from '@/core/store/hooks';
import { MARKETPLACE_PRODUCT_ID } from '@/graphql/model/businessPlans';
import { useProductList } from '@/graphql/products/productList';
import { getBuildUrl } from '@/platform/buildConfiguration';

export const MARKETPLACE_URL = `${getBuildUrl('marketplaceUrl')}/en-US`;

export const openMarketplaceWebsite = () =>
  navigationAdapter.navigate('WebViewScreen', { url: `${MARKETPLACE_URL}/home` });

/** Why a user cannot enter the marketplace: the middle of the keys of its texts, and its icon. */
const MarketplaceAvailabilityConfig = {
  INACTIVE_FOR_CA: { translationKey: 'inactive_for_ca', iconName: 'icLoggedInRed' },
  INACTIVE_FOR_BA_EU: { translationKey: 'inactive_for_ba_eu', iconName: 'icLoggedInRed' },
  ACTIVE_NOT_FOR_BA_EU: { translationKey: 'active_not_for_ba_eu', iconName: 'icInfoCircleRed' },
};

/** Nothing for the one who may enter: the administrator of an account that has the marketplace. */
export function getAvailabilityConfig(entityType: string | undefined, hasProduct: boolean) {
  if (entityType === EntityTypes.OWNING_ACCOUNT) {
    return hasProduct ? undefined : MarketplaceAvailabilityConfig.INACTIVE_FOR_CA;
  }
  return MarketplaceAvailabilityConfig[hasProduct ? 'ACTIVE_NOT_FOR_BA_EU' : 'INACTIVE_FOR_BA_EU'];
}

export function useMarketplaceAvailabilityConfig(setTrayVisable?: (visible: boolean) => void) {
  const isInApp = useFeatureFlag(FeatureFlagEnum.KBU_MARKETPLACE);
  const entityType = useAppSelector(selectCurrentEntityType);
  const isBusiness = useAppSelector(selectIsBusinessCaOrBa);
  const { data, isLoading } = useProductList(isBusiness);
  const products = (isBusiness && data?.products) || [];
  // Until the products have come nobody is told that they have no marketplace; its pages are public.
  const isKnown = !isBusiness || data !== undefined;
  const reason = getAvailabilityConfig(
    entityType,
    products.some(
      (product) =>
        'productOffering' in product && product.productOffering?.id === MARKETPLACE_PRODUCT_ID,
    ),
  );

  function navigateToMarketplace() {
    if (!isInApp) return openMarketplaceWebsite();
    setTrayVisable?.(false);
    navigationAdapter.navigate('MarketplaceScreen');
  }
  return {
    navigateToMarketplace,
    availabilityConfig: isKnown ? reason : undefined,
    isMarketplaceAvailable: !reason,
    isLoading,
  };
}
