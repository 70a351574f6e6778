/*
 * Gathers the TV products of the digital subscription from several queries and joins them by
 * billing account. useKRTVTarvoQuery finds the payers, reads their orders and products, then uses
 * the TV products found to ask for devices and payment instructions. The answers are combined into
 * one entry for each payer, and useKRTVTarvo flattens these into lists. The arrays of payers,
 * orders and products are matched by index, so their order must stay the same throughout.
 */
import { useMemo } from 'react';

import { useArrayMemo } from '@/core/hooks/useArrayMemo';
import { notEmpty } from '@/core/session/predicates';
import { UserRoles, type UserAsset } from '@/core/session/userModel';
import { useAppSelector } from '@/core/store/hooks';
import { mergeStates } from '../../client/mergeStates';
import { useOrdersOfEach } from '../../orders/billingAccountOrders';
import {
  invalidatePaymentInstructions,
  usePaymentInstructions,
} from '../../payments/paymentInstructions';
import { useDigitalPayer, useDigitalPayers } from '../../products/digitalSubscriptionIds';
import { invalidateProducts, useProductsOfEach, type Product } from '../../products/products';
import { useTVDevicesCount } from '../../resources/hardwareResource';
import { getProductGroup } from '../product';
import { SubscriptionType } from '../productTypes';
import { getServiceNumbersFromProducts, getSubscriberNumber } from '../relatedParties';
import { pendingOrderStates } from '../subscription/pendingOrders';
import { selectAllPaymentEstablishmentDT } from '../subscription/repayments';
import { combineResults } from './combineResults';
import { mapKRTVTarvoOrders, mapKRTVTarvoProducts } from './records';

interface KRTVTarvoOptions {
  /** The services whose payments are read; those of the digital subscription by default. */
  userAssets?: readonly (UserAsset | undefined)[];
  enabled?: boolean;
}

/**
 * An empty list of assets means no restriction, so all products pass. Otherwise a product passes
 * if its subscriber number is the id of one of the assets.
 */
const filterProducts = (products: readonly Product[], assets: readonly UserAsset[]) =>
  products.filter(
    ({ relatedParty }) =>
      assets.length === 0 || assets.some(({ id }) => id === getSubscriberNumber(relatedParty)),
  );

/**
 * Created once outside the hook, so each query and each render passes the same object.
 */
const options = { productSpecification: { atReferredType: 'LargeSubscriberProductWithPrice' } };

const isTv = (product: Product) => getProductGroup(product) === SubscriptionType.KrtvSubscription;

/** What is known of the TV products on each billing account of the digital subscription. */
export function useKRTVTarvoQuery({ userAssets = [], enabled = true }: KRTVTarvoOptions = {}) {
  // Empty entries are dropped first, so a list holding nothing but undefined counts as no choice
  // at all. With a choice, the payer of the first asset is the only account read.
  const assets = userAssets.filter(notEmpty);
  const { payer, accounts } = useDigitalPayer(assets[0]?.id);
  const all = useDigitalPayers().payers;
  // The literal array is new on each render, and payers is a dependency of byAccount below, hence
  // the pass through useArrayMemo.
  const payers = useArrayMemo(assets.length > 0 ? [payer].filter(notEmpty) : all);
  const ids = payers.map(({ id }) => id);

  const orders = useOrdersOfEach(ids, pendingOrderStates);
  const products = useProductsOfEach(
    ids.map((id) => ({ role: UserRoles.ADMIN, id, options, disabled: !enabled })),
  );
  // An account that hasn't answered yet adds nothing, so this list can grow as answers arrive.
  const tvProducts = products.data.flatMap((answer) => answer?.products?.filter(isTv) ?? []);
  const devicesCount = useTVDevicesCount(getServiceNumbersFromProducts(tvProducts));
  // The chosen assets narrow the products here alone. byAccount keeps all TV products, and those
  // not chosen merely lack payment details.
  const instructions = usePaymentInstructions(
    payer?.id,
    filterProducts(tvProducts, assets),
    enabled,
  );
  const repayments = useAppSelector(selectAllPaymentEstablishmentDT);

  const byAccount = useMemo(
    () =>
      payers.map((billingAccount, index) => {
        // The index is that of the payer in ids, from which both queries were built.
        const baOrders = orders.data[index]?.productOrder ?? [];
        const allProducts = products.data[index]?.products ?? [];
        const KRTVTarvoProducts = combineResults({
          products: allProducts.filter(isTv),
          orders: baOrders,
          instructions: instructions.data,
          devicesCount,
          repayments,
        });
        return { billingAccount, baOrders, allProducts, KRTVTarvoProducts };
      }),
    [payers, products.data, orders.data, instructions.data, devicesCount, repayments],
  );

  // isSuccess is set after the spread so that it replaces the merged one. It needs all four
  // sources to succeed and the product query not to be idle.
  const sources = [products, accounts, instructions, orders];
  return {
    byAccount,
    refetchPaymentInstructions: instructions.refetch,
    ...mergeStates(...sources),
    isSuccess: !products.isIdle && sources.every(({ isSuccess }) => isSuccess),
  };
}

/** The TV subscriptions; of each billing account first those that are only ordered. */
export function useKRTVTarvo(wanted?: KRTVTarvoOptions) {
  const { byAccount, ...query } = useKRTVTarvoQuery(wanted);
  // Depends on byAccount alone, so the lists keep their identity while it is unchanged.
  const lists = useMemo(
    () => ({
      products: byAccount.flatMap(({ billingAccount, baOrders, KRTVTarvoProducts }) => [
        ...mapKRTVTarvoOrders(baOrders, billingAccount),
        ...mapKRTVTarvoProducts(KRTVTarvoProducts, billingAccount),
      ]),
      baOrders: { productOrder: byAccount.flatMap(({ baOrders }) => baOrders) },
      allUserProducts: { products: byAccount.flatMap(({ allProducts }) => allProducts) },
    }),
    [byAccount],
  );
  return { ...query, ...lists };
}

/**
 * Both invalidations start at once, and the promise rejects if either of them fails.
 */
export const invalidateKRTVTarvo = (billingAccountId: string, serviceNumber: string) =>
  Promise.all([
    invalidateProducts(billingAccountId),
    invalidatePaymentInstructions({ billingAccountId, serviceNumber }),
  ]);
