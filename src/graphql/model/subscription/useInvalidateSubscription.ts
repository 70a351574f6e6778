import { useCallback } from 'react';

import { invalidateEntries } from '../../client/invalidateEntries';
import { PRODUCT_OFFERING_QUALIFICATION_QUERY_KEY } from '../../offers/productOfferingQualification';
import { GET_BILLING_ACCOUNT_ORDERS_QUERY_KEY } from '../../orders/billingAccountOrders';
import { SUBSCRIBER_ORDERS_QUERY_KEY } from '../../orders/subscriberOrders';
import { PAYMENT_INSTRUCTION_QUERY_KEY } from '../../payments/paymentInstruction';
import { useDAVivadTariffIds } from '../../products/digitalSubscriptionIds';
import { GET_PRODUCTS_QUERY_KEY } from '../../products/products';
import { pendingOrderStates } from './pendingOrders';

/** Has all that `useSubscription` is made of read anew. */
export function useInvalidateSubscription() {
  const { baNumber, serviceNumber } = useDAVivadTariffIds();
  return useCallback(
    (stale?: boolean) =>
      invalidateEntries(
        [
          [GET_PRODUCTS_QUERY_KEY, baNumber],
          [PAYMENT_INSTRUCTION_QUERY_KEY, serviceNumber, baNumber],
          [SUBSCRIBER_ORDERS_QUERY_KEY, serviceNumber],
          [GET_BILLING_ACCOUNT_ORDERS_QUERY_KEY, baNumber, { status: pendingOrderStates }],
          [PRODUCT_OFFERING_QUALIFICATION_QUERY_KEY, serviceNumber, baNumber],
        ],
        stale,
      ),
    [baNumber, serviceNumber],
  );
}
