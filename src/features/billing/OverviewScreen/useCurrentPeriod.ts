/*
 * Gathers what is known of a period not yet billed from three queries: the payer's account, its
 * usages and its products. Their states are combined by `stateOf`, and their data becomes the
 * cycle, the total and the items. The service flags also draw on the session in the store, so
 * either source can turn one on.
 */
import { shallowEqual } from 'react-redux';

import { hasBAProvidedSubscription } from '@/core/session/assetSelectors';
import { UserAssetType, UserRoles } from '@/core/session/userModel';
import { useAppSelector } from '@/core/store/hooks';
import { useGetUsage } from '@/graphql/billing/usages';
import { getSubscriptionName } from '@/graphql/model/product';
import { SubscriptionType } from '@/graphql/model/productTypes';
import { useProductsQuery } from '@/graphql/products/products';
import { getCycle } from '@/graphql/model/billingAccount';
import { condenseItems, getItems, getTotalAmount } from '../model/usageTotals';
import { stateOf } from '../stateOf';
import { usageOf, usePayer } from '../usePayers';

/** The period of a billing account that has not been billed yet. */
export function useCurrentPeriod(payerId: string) {
  const accounts = usePayer(payerId);
  const usages = useGetUsage(usageOf(payerId));
  const products = useProductsQuery({ role: UserRoles.ADMIN, id: payerId });
  // Until the products have come, this set is empty and the flags rest on the session alone.
  const subscriptions = new Set(products.data?.products?.map(getSubscriptionName));
  // The selector builds a new object at each run, so `shallowEqual` compares the flags one by one;
  // without it, each store change would render the caller again.
  const services = useAppSelector((state) => {
    // The login of a large company names none of its services, but its products do.
    const has = (asset: UserAssetType, subscription: SubscriptionType) =>
      hasBAProvidedSubscription(payerId, asset)(state) || subscriptions.has(subscription);
    return {
      showRouter: has(UserAssetType.Broadband, SubscriptionType.FbbSubscription),
      showPhone: has(UserAssetType.Mobile, SubscriptionType.GsmSubscription),
      showTv: has(UserAssetType.Krtv, SubscriptionType.KrtvSubscription),
      showBastionix: has(UserAssetType.Bastionix, SubscriptionType.SecSubscription),
    };
  }, shallowEqual);

  // Listed once, so that the combined state and `isAwaited` cover the same queries.
  const sources = [accounts, usages, products];
  // The total loses its fraction: 149.9 becomes 149. A query that failed and is loading again no
  // longer counts for `isAwaited`, as it has been fetched once.
  return {
    ...stateOf(sources),
    /** Until each reading has come or failed once. */
    isAwaited: sources.some(({ isLoading, isFetched }) => isLoading && !isFetched),
    cycle: getCycle(accounts.payer),
    total: Math.floor(getTotalAmount(usages.data?.usages)),
    items: condenseItems(getItems(products.data?.products)),
    services,
  };
}

export type CurrentPeriod = ReturnType<typeof useCurrentPeriod>;
