import { useCallback } from 'react';

import { invalidateBillingAccountOrders } from '../orders/billingAccountOrders';
import {
  invalidateServiceQualification,
  TMF645ServiceQualificationCategory,
} from '../orders/serviceQualification';
import { invalidateSubscriberOrders } from '../orders/subscriberOrders';
import { useDAVivadTariffIds } from '../products/digitalSubscriptionIds';
import { invalidateProducts } from '../products/products';
import { invalidateSimResources } from '../resources/simResource';

/** Has all that decides the status of the SIM cards read anew. */
export async function invalidateSimCards(baNumber: string, serviceNumber: string, stale?: boolean) {
  if (!baNumber || !serviceNumber) return;
  const searchCategory = TMF645ServiceQualificationCategory.CAT_SIM_SUSPEND;
  await Promise.all([
    invalidateProducts(baNumber, stale),
    invalidateSubscriberOrders(serviceNumber, stale),
    invalidateBillingAccountOrders(baNumber, stale),
    invalidateServiceQualification(serviceNumber, { searchCategory }, stale),
    invalidateSimResources({}, stale),
  ]);
}

export function useInvalidateSimCards() {
  const { baNumber, serviceNumber } = useDAVivadTariffIds();
  return useCallback(
    (stale?: boolean) => invalidateSimCards(baNumber, serviceNumber, stale),
    [baNumber, serviceNumber],
  );
}
