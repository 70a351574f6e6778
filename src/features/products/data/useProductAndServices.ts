/*
 * Gathers what the detail of one service number shows, from queries that depend on how the number
 * is paid. useProductAndServices runs a classic path and a digital path on each render, because
 * hooks may not be called conditionally, and returns the digital result only when the number has
 * both a stored asset and a paying account. Each path maps its answers to ProductConsumptionData
 * and folds the states of its queries into one set of flags. Where a classic result reads as
 * prepaid while the accounts are unresolved, the flags of the accounts replace its own.
 */
import { useMemo } from 'react';

import { selectUserAssetById } from '@/core/session/assetSelectors';
import { UserRoles } from '@/core/session/userModel';
import { useAppSelector } from '@/core/store/hooks';
import { mergeQueriesParams } from '@/graphql/client/mergeQueriesParams';
import { retryFailedQueries } from '@/graphql/client/retryFailedQueries';
import { getProductGroup } from '@/graphql/model/product';
import { SubscriptionType } from '@/graphql/model/productTypes';
import { useInvalidateSubscription } from '@/graphql/model/subscription/useInvalidateSubscription';
import { useSubscription } from '@/graphql/model/subscription/useSubscription';
import { getBaNumber } from '@/graphql/model/tvSubscription/digisubAssets';
import { invalidateKRTVTarvo, useKRTVTarvo } from '@/graphql/model/tvSubscription/useKRTVTarvo';
import { getUsageRecord } from '@/graphql/model/usage/usageRecord';
import { useDigitalPayer } from '@/graphql/products/digitalSubscriptionIds';
import { invalidateProducts, useProducts, type Product } from '@/graphql/products/products';
import { TMF637ProductStatusType } from '@/graphql/schema/enumerations';
import {
  invalidateSubscriberUsageConsumption,
  useSubscriberUsageConsumption,
} from '@/graphql/usage/usageConsumption';
import { mapProductConsumption, mapZeltoProductConsumption } from './mapProductConsumption';
import { ProductPaymentType, type ProductAssetInfo } from './productAssetInfo';

function reloadNumber(serviceNumber: string) {
  // What tells the kind of product may have failed along with the product.
  retryFailedQueries();
  // Neither promise is awaited, so the caller goes on before new figures arrive; they come back
  // through the hooks' own queries.
  void invalidateProducts(serviceNumber);
  void invalidateSubscriberUsageConsumption(serviceNumber);
}

function useQMAProductAndServices(serviceNumber: string, isDigital: boolean): ProductAssetInfo {
  const products = useProducts({ role: UserRoles.SUBSCRIBER, id: serviceNumber });
  const usage = useSubscriberUsageConsumption(serviceNumber, isDigital);
  // With no answer or an empty list this is undefined, and the figures stay undefined until both
  // the product and its usage are there. The memo keeps the same object between renders whose
  // answers have not changed.
  const product = products.data?.products?.[0];
  return {
    serviceNumber,
    productConsumptionData: useMemo(
      () =>
        product &&
        usage.data &&
        mapProductConsumption(product, getUsageRecord(usage.data)?.bucketRefOrValue),
      [product, usage.data],
    ),
    ...mergeQueriesParams([products, usage]),
    lastUpdatedAt: usage.dataUpdatedAt,
    onReloadData: () => reloadNumber(serviceNumber),
  };
}

/** What a line has left says nothing while it has stopped, or has yet to begin. */
const canBeUsed = (product?: Product) =>
  product?.status !== TMF637ProductStatusType.suspended &&
  product?.status !== TMF637ProductStatusType.pendingActive;

function useZeltoProductAndServices(serviceNumber: string): ProductAssetInfo {
  const asset = useAppSelector(selectUserAssetById(serviceNumber));
  const products = useProducts({ role: UserRoles.SUBSCRIBER, id: serviceNumber });
  const product = products.data?.products?.[0];
  const group = getProductGroup(product);
  const isKrtv = group === SubscriptionType.KrtvSubscription;
  const isGsm = group === SubscriptionType.GsmSubscription;

  const tv = useKRTVTarvo({ userAssets: [asset], enabled: isKrtv });
  const usage = useSubscriberUsageConsumption(serviceNumber, !isGsm);
  const subscription = useSubscription({ enabled: isGsm, customServiceNumber: serviceNumber });
  const invalidateSubscription = useInvalidateSubscription(serviceNumber);

  // A TV is ready once its product and TV record are, so usage cannot hold it up; anything else
  // waits for the subscription and usage too. One failed source sets isError and keeps isSuccess
  // false, even if the others succeeded.
  const sources = isKrtv ? [products, tv] : [products, subscription, usage];
  return {
    serviceNumber,
    productConsumptionData: mapZeltoProductConsumption({
      group,
      tariff: products.activeTariff,
      tvRecord: tv.products.find((record) => record.serviceNumber === serviceNumber),
      subscription: subscription.subscriptionData,
      buckets: canBeUsed(product) ? getUsageRecord(usage.data)?.bucketRefOrValue : undefined,
    }),
    isSuccess: sources.every(({ isSuccess }) => isSuccess),
    isError: sources.some(({ isError }) => isError),
    isLoading: sources.some(({ isLoading }) => isLoading),
    isFetching: [products, subscription, usage].some(({ isFetching }) => isFetching),
    lastUpdatedAt: usage.dataUpdatedAt,
    // A TV also has its account's record invalidated, which needs the asset to find the account
    // number, hence the check.
    onReloadData() {
      reloadNumber(serviceNumber);
      void invalidateSubscription();
      if (isKrtv && asset) void invalidateKRTVTarvo(getBaNumber([asset]), serviceNumber);
    },
  };
}

/** The figures of the product with that number, whichever way it is paid for. */
export function useProductAndServices(serviceNumber: string): ProductAssetInfo {
  const asset = useAppSelector(selectUserAssetById(serviceNumber));
  // A link may name a service of an account that is not the chosen one.
  const { payer, accounts } = useDigitalPayer(serviceNumber);
  const isDigital = Boolean(asset && payer);
  const classic = useQMAProductAndServices(serviceNumber, isDigital);
  const digital = useZeltoProductAndServices(isDigital ? serviceNumber : '');
  if (isDigital) return digital;

  // Without its billing account a digital subscription looks like a prepaid card with no credit.
  const isInDoubt =
    classic.productConsumptionData?.paymentType === ProductPaymentType.PREPAID &&
    (accounts.isLoading || accounts.isError);
  if (!isInDoubt) return classic;
  // The flags must follow the spread to win over the classic ones. If the accounts failed while
  // product and usage arrived, the result is isError true and isSuccess false, though the prepaid
  // figures are still in it.
  return {
    ...classic,
    isSuccess: false,
    isLoading: accounts.isLoading,
    isError: accounts.isError,
    isFetching: accounts.isFetching,
    // Reloading the number would not settle the doubt; what is missing is the accounts.
    onReloadData: () => void accounts.refetch(),
  };
}
