/*
 * Settles which subscription a content shows and reads it from one of two sources. The number
 * leads to an asset; its type, or the subscription type passed in, decides between TV and mobile.
 * That choice enables one of the two readings, whose loading and error state is handed on.
 */
import { selectUserAssetById } from '@/core/session/assetSelectors';
import { UserAssetType } from '@/core/session/userModel';
import { useAppSelector } from '@/core/store/hooks';
import { retryFailedQueries } from '@/graphql/client/retryFailedQueries';
import { SubscriptionType } from '@/graphql/model/productTypes';
import { useSubscription } from '@/graphql/model/subscription/useSubscription';
import { useDigisubUserAssets } from '@/graphql/model/tvSubscription/digisubAssets';
import { useKRTVTarvo } from '@/graphql/model/tvSubscription/useKRTVTarvo';

/** With neither, the content is about the customer's first mobile subscription, or else the first TV. */
export interface SubscriptionContentProps {
  productAssetInfo?: {
    serviceNumber: string;
    productConsumptionData?: { subscriptionType?: string };
  };
  serviceNumber?: string;
}

/** The digital subscription that a content is about: a mobile line or a TV. */
export function useOpenedSubscription(
  { productAssetInfo: info, serviceNumber: named = info?.serviceNumber }: SubscriptionContentProps,
  withOffers = true,
) {
  // An explicit `serviceNumber` wins over the one in `productAssetInfo`. With neither, a customer
  // with a mobile line leaves the number undefined, and `useSubscription` picks the line.
  const { assets } = useDigisubUserAssets();
  const hasMobile = assets.some(({ assetType }) => assetType === UserAssetType.Mobile);
  const serviceNumber = named ?? (hasMobile ? undefined : assets[0]?.id);
  const asset = useAppSelector(selectUserAssetById(serviceNumber));
  const isTv =
    info?.productConsumptionData?.subscriptionType === SubscriptionType.KrtvSubscription ||
    asset?.assetType === UserAssetType.Krtv;
  // Hooks can't be called conditionally, so both run and `enabled` turns off the one not needed.
  const mobile = useSubscription({
    enabled: !isTv,
    customServiceNumber: serviceNumber,
    withOffers,
  });
  const tv = useKRTVTarvo({ userAssets: [asset], enabled: isTv });
  const { isLoading, isError } = isTv ? tv : mobile;
  return {
    wanted: serviceNumber,
    isTv,
    mobile: isTv ? undefined : mobile.subscriptionData,
    tv: isTv ? tv.products.find((record) => record.serviceNumber === serviceNumber) : undefined,
    isLoading,
    isError,
    retry: retryFailedQueries,
  };
}
