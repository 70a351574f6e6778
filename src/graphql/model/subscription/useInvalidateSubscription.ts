/*
 * Invalidates together the five sources behind a subscription: products, payment instruction,
 * orders of the number, orders of the billing account, and offers. The promise resolves when all
 * five are done and rejects as soon as one fails. The hook supplies both ids and passes `stale` on
 * unchanged.
 */
import { useCallback } from 'react';

import { invalidateSubscriberOffers } from '../../offers/productOfferingQualification';
import { invalidateBillingAccountOrders } from '../../orders/billingAccountOrders';
import { invalidateSubscriberOrders } from '../../orders/subscriberOrders';
import { invalidatePaymentInstruction } from '../../payments/paymentInstruction';
import { useDAVivadTariffIds } from '../../products/digitalSubscriptionIds';
import { invalidateProducts } from '../../products/products';

/** Has all that `useSubscription` is made of read anew. */
export const invalidateSubscription = (baNumber: string, serviceNumber: string, stale?: boolean) =>
  Promise.all([
    invalidateProducts(baNumber, stale),
    invalidatePaymentInstruction({ serviceNumber, billingAccountId: baNumber }, stale),
    invalidateSubscriberOrders(serviceNumber, stale),
    invalidateBillingAccountOrders(baNumber, stale),
    invalidateSubscriberOffers({ serviceNumber, billingAccountId: baNumber }, stale),
  ]);

export function useInvalidateSubscription(customServiceNumber?: string) {
  const { baNumber, serviceNumber } = useDAVivadTariffIds(customServiceNumber);
  // The function keeps its identity until one of the ids changes, so effects may depend on it.
  return useCallback(
    (stale?: boolean) => invalidateSubscription(baNumber, serviceNumber, stale),
    [baNumber, serviceNumber],
  );
}
