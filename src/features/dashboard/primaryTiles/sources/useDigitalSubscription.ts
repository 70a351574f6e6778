import { FeatureFlagEnum } from '@/core/flags/featureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { ProductTypes, SubscriptionType } from '@/graphql/model/productTypes';
import { getLineStatus } from '@/graphql/model/subscription/lineStatus';
import { useSubscription } from '@/graphql/model/subscription/useSubscription';
import { useListedProducts } from '@/graphql/products/billingTypeProducts';
import { useSimCard } from '@/graphql/sim/useSimCard';
import { useSourceState } from './useSourceState';

export const digitalSubscriptionKind = {
  productType: ProductTypes.DIGISUB,
  productGroup: SubscriptionType.GsmSubscription,
};

const wanted = {
  productType: [digitalSubscriptionKind.productType],
  productGroup: [digitalSubscriptionKind.productGroup],
};

/** All that the tile and the card of the digital subscription are made of. */
export function useDigitalSubscription() {
  // Its tile and its card are built anew when this flag changes.
  useFeatureFlag(FeatureFlagEnum.BPU_2370_MULTISUBSCRIPTION_DASHBOARD);
  const { products } = useListedProducts(wanted);
  const simCards = useSimCard();
  const subscription = useSubscription();
  return {
    ...useSourceState(simCards, subscription),
    products,
    subscription: subscription.subscriptionData,
    status: getLineStatus(simCards.simCardData, subscription.subscriptionData?.status),
  };
}
