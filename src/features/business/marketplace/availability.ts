import { FeatureFlagEnum } from '@/core/flags/featureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import {
  selectCurrentEntityType,
  selectIsBusinessConsumer,
  selectIsCustomer,
} from '@/core/session/currentAccountSelectors';
import { EntityTypes } from '@/core/session/userModel';
import { useAppSelector } from '@/core/store/hooks';
import { getBuildUrl } from '@/platform/buildConfiguration';
import {
  isMarketplaceProduct,
  useVisibleProducts,
  type Service,
} from '../shared/useBusinessServices';

export const MARKETPLACE_URL = `${getBuildUrl('marketplaceUrl')}/en-US`;

export const openMarketplaceWebsite = () =>
  navigationAdapter.navigate('WebViewScreen', { url: `${MARKETPLACE_URL}/home` });

/** Why a user cannot enter the marketplace. The values are the middle of the keys of its texts. */
export enum MarketplaceAvailabilityCase {
  INACTIVE_FOR_CA = 'inactive_for_ca',
  INACTIVE_FOR_BA_EU = 'inactive_for_ba_eu',
  ACTIVE_NOT_FOR_BA_EU = 'active_not_for_ba_eu',
}
const { INACTIVE_FOR_CA, INACTIVE_FOR_BA_EU, ACTIVE_NOT_FOR_BA_EU } = MarketplaceAvailabilityCase;

const MarketplaceAvailabilityConfig = {
  [INACTIVE_FOR_CA]: { translationKey: INACTIVE_FOR_CA, iconName: 'icLoggedInRed' },
  [INACTIVE_FOR_BA_EU]: { translationKey: INACTIVE_FOR_BA_EU, iconName: 'icLoggedInRed' },
  [ACTIVE_NOT_FOR_BA_EU]: { translationKey: ACTIVE_NOT_FOR_BA_EU, iconName: 'icInfoCircleRed' },
};

/** Nothing for the one who may enter: the administrator of an account that has the marketplace. */
export function getAvailabilityConfig(entityType: string | undefined, hasProduct: boolean) {
  if (entityType === EntityTypes.OWNING_ACCOUNT) {
    return hasProduct ? undefined : MarketplaceAvailabilityConfig[INACTIVE_FOR_CA];
  }
  return MarketplaceAvailabilityConfig[hasProduct ? ACTIVE_NOT_FOR_BA_EU : INACTIVE_FOR_BA_EU];
}

/** Looks among the products of the account, or among an employee's own. */
function useHasMarketplaceProduct() {
  const isBusiness = useAppSelector(selectIsBusinessConsumer);
  // Only a customer account has a segment, so anybody else may belong to a company.
  const isWanted = !useAppSelector(selectIsCustomer) || isBusiness;
  const { data, isLoading } = useVisibleProducts(isWanted);
  const products: readonly Service[] = (isWanted && data?.products) || [];
  return {
    hasMarketplaceProduct: products.some(isMarketplaceProduct),
    isKnown: !isWanted || data !== undefined,
    isLoading,
  };
}

export function useMarketplaceAvailabilityConfig(setTrayVisable?: (visible: boolean) => void) {
  const isInApp = useFeatureFlag(FeatureFlagEnum.KBU_MARKETPLACE);
  const entityType = useAppSelector(selectCurrentEntityType);
  const { hasMarketplaceProduct, isKnown, isLoading } = useHasMarketplaceProduct();
  const reason = getAvailabilityConfig(entityType, hasMarketplaceProduct);
  // Until the products have come no company is told that it has no marketplace; its pages are public.
  const mayHaveIt = !isKnown && entityType === EntityTypes.OWNING_ACCOUNT;

  function navigateToMarketplace() {
    if (!isInApp) return openMarketplaceWebsite();
    setTrayVisable?.(false);
    navigationAdapter.navigate('MarketplaceScreen');
  }
  return {
    navigateToMarketplace,
    availabilityConfig: mayHaveIt ? undefined : reason,
    isMarketplaceAvailable: !reason,
    isLoading,
  };
}
