import { selectUserAssetById } from '@/core/session/assetSelectors';
import { useAppSelector } from '@/core/store/hooks';
import type { ProductAssetInfo } from '@/features/products';
import { SubscriptionType } from '@/graphql/model/productTypes';
import { useSubscription } from '@/graphql/model/subscription/useSubscription';
import { useKRTVTarvo } from '@/graphql/model/tvSubscription/useKRTVTarvo';

export interface SubscriptionContentProps {
  /** Without it the content is about the customer's first mobile subscription. */
  productAssetInfo?: ProductAssetInfo;
}

/** The digital subscription that a content is about: a mobile line or a TV. */
export function useOpenedSubscription(info?: ProductAssetInfo) {
  const serviceNumber = info?.serviceNumber;
  const isTv = info?.productConsumptionData?.subscriptionType === SubscriptionType.KrtvSubscription;
  const asset = useAppSelector(selectUserAssetById(serviceNumber));
  const mobile = useSubscription({ enabled: !isTv, customServiceNumber: serviceNumber });
  const tv = useKRTVTarvo({ userAssets: [asset], enabled: isTv });
  const { isLoading, isError } = isTv ? tv : mobile;
  return {
    isTv,
    mobile: isTv ? undefined : mobile.subscriptionData,
    tv: isTv ? tv.products.find((record) => record.serviceNumber === serviceNumber) : undefined,
    isLoading,
    isError,
    retry: () => (isTv ? info?.onReloadData() : void mobile.refetch()),
  };
}
