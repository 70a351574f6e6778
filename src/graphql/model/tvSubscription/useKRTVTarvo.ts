import { useMemo } from 'react';

import { notEmpty } from '@/core/session/predicates';
import { UserRoles, type UserAsset } from '@/core/session/userModel';
import { useAppSelector } from '@/core/store/hooks';
import { useBillingAccountOrders } from '../../orders/billingAccountOrders';
import {
  invalidatePaymentInstructions,
  usePaymentInstructions,
} from '../../payments/paymentInstructions';
import { invalidateProducts, useProducts } from '../../products/products';
import { useTVDevicesCount } from '../../resources/hardwareResource';
import { isDigisubBillingAccount } from '../billingAccount';
import { getProductGroup } from '../product';
import { SubscriptionType } from '../productTypes';
import {
  getServiceNumbersFromProducts,
  getSubscriberNumber,
  type WithRelatedParties,
} from '../relatedParties';
import { pendingOrderStates } from '../subscription/pendingOrders';
import { selectAllPaymentEstablishmentDT } from '../subscription/repayments';
import { combineResults } from './combineResults';
import { getBaNumber, getDigisubBillingAccount, useDigisubUserAssets } from './digisubAssets';
import { mapKRTVTarvoOrders, mapKRTVTarvoProducts } from './records';

interface KRTVTarvoOptions {
  /** The services whose payments are read; those of the digital subscription by default. */
  userAssets?: readonly (UserAsset | undefined)[];
  enabled?: boolean;
}

const filterProducts = <Product extends WithRelatedParties>(
  products: readonly Product[],
  assets: readonly UserAsset[],
) =>
  products.filter(
    ({ relatedParty }) =>
      assets.length === 0 || assets.some(({ id }) => id === getSubscriberNumber(relatedParty)),
  );

/** What is known of the TV products on the billing account of the digital subscription. */
export function useKRTVTarvoQuery({ userAssets = [], enabled = true }: KRTVTarvoOptions = {}) {
  const digisub = useDigisubUserAssets();
  const givenAssets = userAssets.filter(notEmpty);
  const assets = givenAssets.length > 0 ? givenAssets : digisub.assets;

  const payerId = getBaNumber(assets);
  const firstDigisubId = digisub.billingAccounts.find(isDigisubBillingAccount)?.id ?? '';
  const billingAccountId = payerId || firstDigisubId;
  const billingAccount = getDigisubBillingAccount(digisub.billingAccounts, billingAccountId);

  const baOrders = useBillingAccountOrders(firstDigisubId, pendingOrderStates);
  const products = useProducts({
    role: UserRoles.ADMIN,
    id: billingAccountId,
    options: { productSpecification: { atReferredType: 'LargeSubscriberProductWithPrice' } },
    disabled: !enabled,
  });
  const tvProducts = useMemo(
    () =>
      (products.data?.products ?? []).filter(
        (product) => getProductGroup(product) === SubscriptionType.KrtvSubscription,
      ),
    [products.data],
  );
  const devicesCount = useTVDevicesCount(getServiceNumbersFromProducts(tvProducts));
  const instructions = usePaymentInstructions(payerId, filterProducts(tvProducts, assets), enabled);
  const repayments = useAppSelector(selectAllPaymentEstablishmentDT);

  const KRTVTarvoProducts = useMemo(
    () =>
      combineResults({
        products: tvProducts,
        orders: baOrders.data?.productOrder ?? [],
        instructions: instructions.data,
        devicesCount,
        repayments,
      }),
    [tvProducts, baOrders.data, instructions.data, devicesCount, repayments],
  );

  const sources = [products, digisub, instructions, baOrders];
  return {
    KRTVTarvoProducts,
    baOrders: baOrders.data,
    productsData: products.data,
    billingAccount,
    refetchPaymentInstructions: instructions.refetch,
    isLoading: sources.some(({ isLoading }) => isLoading),
    isSuccess: sources.every(({ isSuccess }) => isSuccess),
    isError: sources.some(({ isError }) => isError),
  };
}

/** The TV subscriptions, first those that are only ordered. */
export function useKRTVTarvo(options?: KRTVTarvoOptions) {
  const { KRTVTarvoProducts, productsData, billingAccount, ...query } = useKRTVTarvoQuery(options);
  const { baOrders } = query;
  const products = useMemo(
    () => [
      ...mapKRTVTarvoOrders(baOrders?.productOrder, billingAccount),
      ...mapKRTVTarvoProducts(KRTVTarvoProducts, billingAccount),
    ],
    [KRTVTarvoProducts, billingAccount, baOrders],
  );
  return { ...query, products, allUserProducts: productsData };
}

export const invalidateKRTVTarvo = (billingAccountId: string, serviceNumber: string) =>
  Promise.all([
    invalidateProducts(billingAccountId),
    invalidatePaymentInstructions({ billingAccountId, serviceNumber }),
  ]);
