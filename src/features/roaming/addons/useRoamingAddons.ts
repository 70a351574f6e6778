/*
 * Fetches the subscriptions and feeds them to the add-on mapping, once for the list and once for a
 * single detail. Both hooks share one source, so the same serviceNumber leads both to the same
 * subscription. Next to the result they hand out the merged state of the two queries.
 */
import { useMemo } from 'react';

import { FeatureFlagEnum } from '@/core/flags/featureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { mergeSources } from '@/graphql/client/mergeSources';
import { ProductTypes, SubscriptionType } from '@/graphql/model/productTypes';
import { useBillingTypeProducts } from '@/graphql/products/billingTypeProducts';
import { useDAVivadTariffIds } from '@/graphql/products/digitalSubscriptionIds';
import { getAddonData, mapRoamingAddons } from './roamingAddons';

const mobileSubscriptions = {
  productType: [ProductTypes.DIGISUB],
  productGroup: [SubscriptionType.GsmSubscription],
};

/** The digital mobile subscription with that number, or else all of the chosen account. */
function useSubscriptions(serviceNumber?: string) {
  // Both queries are used on every render, as hooks must be, and their states are merged even
  // though the products come from only one of them.
  const account = useBillingTypeProducts(mobileSubscriptions);
  const wanted = useDAVivadTariffIds(serviceNumber);
  // If found, it becomes a list of one, which puts it first, where the mapping reads.
  const { product } = wanted;
  return {
    ...mergeSources([account, wanted]),
    products: useMemo(() => (product ? [product] : account.products), [product, account.products]),
  };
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

/**
 * The query stays under its own key, so its fields cannot overwrite those of the add-on, such as
 * status.
 */
export function useAddonData(offeringId: string, serviceNumber?: string) {
  const { products, ...query } = useSubscriptions(serviceNumber);
  return { ...getAddonData(products, offeringId), query };
}
