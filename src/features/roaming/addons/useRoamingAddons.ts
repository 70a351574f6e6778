import { useMemo } from 'react';

import { FeatureFlagEnum } from '@/core/flags/featureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { Roles } from '@/core/session/userModel';
import { ProductTypes, SubscriptionType } from '@/graphql/model/productTypes';
import { findRelatedPartyId } from '@/graphql/model/relatedParties';
import { useBillingTypeProducts } from '@/graphql/products/billingTypeProducts';
import { getAddonData, mapRoamingAddons } from './roamingAddons';

const mobileSubscriptions = {
  productType: [ProductTypes.DIGISUB],
  productGroup: [SubscriptionType.GsmSubscription],
};

/** The digital mobile subscriptions; only the wanted one if it is among them. */
function useSubscriptions(serviceNumber?: string) {
  const { products: all, ...query } = useBillingTypeProducts(mobileSubscriptions);
  const products = useMemo(() => {
    const wanted = all.find(
      ({ relatedParty }) => findRelatedPartyId(relatedParty, Roles.SUBSCRIBER) === serviceNumber,
    );
    return wanted ? [wanted] : all;
  }, [all, serviceNumber]);
  return { ...query, products };
}

/** What a digital mobile subscription has for roaming and for calls abroad. */
export function useRoamingAddons(serviceNumber?: string) {
  const showsDayCounter = useFeatureFlag(FeatureFlagEnum.BPU_2868_ROAMING_DASCOUNT);
  const { products, ...query } = useSubscriptions(serviceNumber);
  const roamingAddons = useMemo(
    () => mapRoamingAddons(products, showsDayCounter),
    [products, showsDayCounter],
  );
  return { ...query, roamingAddons };
}

export function useAddonData(offeringId: string, serviceNumber?: string) {
  const { products, ...query } = useSubscriptions(serviceNumber);
  return { ...getAddonData(products, offeringId), query };
}
