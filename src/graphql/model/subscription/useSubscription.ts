/*
 * Gathers the ids, the payment instruction, two lists of orders, the offers and the last
 * repayment, and maps them to one subscription. The ids come first, since the queries are keyed by
 * them. The data stays undefined until the merged sources report success, so no status is shown
 * that a late answer would overturn.
 */
import { useMemo } from 'react';

import { useAppSelector } from '@/core/store/hooks';
import { mergeSources } from '../../client/mergeSources';
import { useProductOfferingQualification } from '../../offers/productOfferingQualification';
import { useBillingAccountOrders } from '../../orders/billingAccountOrders';
import { useSubscriberOrdersQuery } from '../../orders/subscriberOrders';
import { usePaymentInstruction } from '../../payments/paymentInstruction';
import { useDAVivadTariffIds } from '../../products/digitalSubscriptionIds';
import { mapDigitalSubscription } from './mapDigitalSubscription';
import { pendingOrderStates, selectOrdersOfLine } from './pendingOrders';
import { selectPaymentEstablishmentDT } from './repayments';

interface SubscriptionOptions {
  enabled?: boolean;
  /**
   * Changes only the account that the queries ask for; the product still comes from the lookup by
   * number.
   */
  customBaNumber?: string;
  customServiceNumber?: string;
  /** Whether it matters which tariffs the customer may have. */
  withOffers?: boolean;
}

/** The digital subscription of the customer, once all that decides its status is known. */
export function useSubscription({
  enabled = true,
  customBaNumber,
  customServiceNumber,
  withOffers = true,
}: SubscriptionOptions = {}) {
  const ids = useDAVivadTariffIds(customServiceNumber);
  // When disabled, both ids become empty strings, though the id lookup itself still runs. A custom
  // id that is an empty string is kept, as `??` falls back only on null and undefined.
  const baNumber = enabled ? (customBaNumber ?? ids.baNumber) : '';
  const serviceNumber = enabled ? (customServiceNumber ?? ids.serviceNumber) : '';

  const instruction = usePaymentInstruction(baNumber, serviceNumber);
  const billingAccountOrders = useBillingAccountOrders(baNumber, pendingOrderStates);
  const numberOrders = useSubscriberOrdersQuery(serviceNumber);
  const qualification = useProductOfferingQualification(baNumber, withOffers ? serviceNumber : '');
  // The selector is built anew on each render, but its result is a plain value that compares equal
  // while the repayment stays the same.
  const paymentEstablishmentDT = useAppSelector(selectPaymentEstablishmentDT(serviceNumber));

  const { isSuccess, isError, isLoading, isFetching, refetch } = mergeSources([
    ids,
    instruction,
    billingAccountOrders,
    numberOrders,
    qualification,
  ]);

  // Taken out of the query results so that the memo depends on these values and not on the objects
  // around them.
  const { product } = ids;
  const { paymentInstruction } = instruction.data;
  const productOrder = billingAccountOrders.data?.productOrder;
  const subscriberOrders = numberOrders.data?.subscriberOrders;
  const { productOfferingList: productQualification } = qualification;

  // The pending orders belong to the whole billing account, so they are narrowed to this number
  // first. Otherwise a cheaper tariff ordered for another number would show here as a tier down.
  const subscriptionData = useMemo(
    () =>
      isSuccess
        ? mapDigitalSubscription({
            products: product && [product],
            paymentInstruction,
            productOrder: selectOrdersOfLine(productOrder, serviceNumber),
            subscriberOrders,
            productQualification,
            paymentEstablishmentDT,
            baNumber,
            serviceNumber,
          })
        : undefined,
    [
      isSuccess,
      product,
      paymentInstruction,
      productOrder,
      subscriberOrders,
      productQualification,
      paymentEstablishmentDT,
      baNumber,
      serviceNumber,
    ],
  );

  return {
    subscriptionData,
    isSuccess,
    isError,
    isLoading,
    isFetching,
    refetch,
    refetchBillingAccountOrders: billingAccountOrders.refetch,
  };
}
