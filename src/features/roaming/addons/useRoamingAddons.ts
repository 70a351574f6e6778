import { useMemo } from 'react';

import { FeatureFlagEnum } from '@/core/flags/featureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { ProductTypes, SubscriptionType } from '@/graphql/model/productTypes';
import { useBillingTypeProducts } from '@/graphql/products/billingTypeProducts';
import { getAddonData, mapRoamingAddons } from './roamingAddons';

const mobileSubscriptions = {
  productType: [ProductTypes.DIGISUB],
  productGroup: [SubscriptionType.GsmSubscription],
};

/** What the digital mobile subscription has for roaming and for calls abroad. */
export function useRoamingAddons() {
  const showsDayCounter = useFeatureFlag(FeatureFlagEnum.BPU_2868_ROAMING_DASCOUNT);
  const { products, ...query } = useBillingTypeProducts(mobileSubscriptions);
  const roamingAddons = useMemo(
    () => mapRoamingAddons(products, showsDayCounter),
    [products, showsDayCounter],
  );
  return { ...query, roamingAddons };
}

export const useAddonData = (offeringId: string) =>
  getAddonData(useBillingTypeProducts(mobileSubscriptions).products, offeringId);
