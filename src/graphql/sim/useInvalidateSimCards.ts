import { useCallback } from 'react';

import { invalidateEntries } from '../client/invalidateEntries';
import { pendingOrderStates } from '../model/subscription/pendingOrders';
import { GET_BILLING_ACCOUNT_ORDERS_QUERY_KEY } from '../orders/billingAccountOrders';
import {
  SERVICE_QUALIFICATION_QUERY_KEY,
  TMF645ServiceQualificationCategory,
} from '../orders/serviceQualification';
import { SUBSCRIBER_ORDERS_QUERY_KEY } from '../orders/subscriberOrders';
import { useDAVivadTariffIds } from '../products/digitalSubscriptionIds';
import { GET_PRODUCTS_QUERY_KEY } from '../products/products';
import { SIM_RESOURCE_QUERY_KEY } from '../resources/simResource';

/** Has all that decides the status of the SIM cards read anew. */
export function useInvalidateSimCards() {
  const { baNumber, serviceNumber } = useDAVivadTariffIds();
  return useCallback(
    async (stale?: boolean) => {
      if (!baNumber || !serviceNumber) return;
      const status = pendingOrderStates;
      const searchCategory = TMF645ServiceQualificationCategory.CAT_SIM_SUSPEND;
      await invalidateEntries(
        [
          [GET_PRODUCTS_QUERY_KEY, baNumber],
          [SUBSCRIBER_ORDERS_QUERY_KEY, serviceNumber, { status }],
          [GET_BILLING_ACCOUNT_ORDERS_QUERY_KEY, baNumber, { status }],
          [SERVICE_QUALIFICATION_QUERY_KEY, serviceNumber, { searchCategory }],
          [SIM_RESOURCE_QUERY_KEY],
        ],
        stale,
      );
    },
    [baNumber, serviceNumber],
  );
}
