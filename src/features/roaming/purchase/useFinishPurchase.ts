import { useEffect, useRef } from 'react';

import { FB_EVENTS, logFBEvent } from '@/core/analytics/facebookEvents';
import { SUCCESS_ACTION_DELAY } from '@/core/config/domainConstants';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { useAppDispatch } from '@/core/store/hooks';
import { clearStorage } from '@/core/store/slices/userCredentials';
import { invalidateBillingAccountOrders } from '@/graphql/orders/billingAccountOrders';
import { invalidateBankCard } from '@/graphql/payments/bankCard';
import { invalidatePayments } from '@/graphql/payments/payments';
import { invalidateCaOrBaProducts } from '@/graphql/products/caBaProducts';
import { invalidateProducts } from '@/graphql/products/products';
import { invalidateProductsExtended } from '@/graphql/products/productsExtended';
import { invalidateSubscriberUsageConsumption } from '@/graphql/usage/usageConsumption';

export interface Line {
  baNumber: string;
  serviceNumber: string;
}

const refresh = ({ baNumber, serviceNumber }: Line) =>
  Promise.all([
    invalidateBillingAccountOrders(baNumber),
    invalidateCaOrBaProducts(),
    invalidateProducts(serviceNumber),
    invalidateProductsExtended(serviceNumber),
    invalidateSubscriberUsageConsumption(serviceNumber),
    invalidatePayments(),
  ]);

/** Leaves the success on screen for a while and then leads home, also if the modal is closed sooner. */
export function useFinishPurchase(line: Line, closeModal: () => void) {
  const dispatch = useAppDispatch();
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  return () => {
    void invalidateBankCard();
    setTimeout(() => {
      // A modal of this name that is open by now belongs to another purchase.
      if (isOpen.current) closeModal();
      dispatch(clearStorage());
      logFBEvent(FB_EVENTS.PAYMENT_SUCCESS);
      void refresh(line);
      navigationAdapter.navigate('Dashboard');
    }, SUCCESS_ACTION_DELAY);
  };
}
