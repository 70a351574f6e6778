/*
 * Completes a purchase on the client: the hook hands out a callback that invalidates the cached
 * bank card at once and starts a timer of SUCCESS_ACTION_DELAY. When the timer fires, the modal is
 * closed if the hook's owner is still mounted, and a user who is still logged in gets the line's
 * cached data invalidated and is taken to the Dashboard.
 */
import { useEffect, useRef } from 'react';

import { SUCCESS_ACTION_DELAY } from '@/core/config/domainConstants';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { selectIsLoggedIn } from '@/core/session/loginSelectors';
import { store } from '@/core/store/store';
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
    invalidateProducts(baNumber),
    invalidateProducts(serviceNumber),
    invalidateProductsExtended(serviceNumber),
    invalidateSubscriberUsageConsumption(serviceNumber),
    invalidatePayments(),
  ]);

/** Leaves the success on screen for a while and then leads home, also if the modal is closed sooner. */
export function useFinishPurchase(line: Line, closeModal: () => void) {
  // A ref and not state, so that the timer reads the value of the moment at which it fires and not
  // that of an old render.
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
      // The login is read when the timer fires, not when it is set: after a logout in between,
      // neither the refresh nor the navigation takes place.
      if (!selectIsLoggedIn(store.getState())) return;
      // Not awaited, so the navigation does not wait for the seven invalidations.
      void refresh(line);
      navigationAdapter.navigate('Dashboard');
    }, SUCCESS_ACTION_DELAY);
  };
}
