/*
 * Ends a successful purchase: it closes the modal, leads home and has the data about the line read
 * anew. Leaving happens after a delay or when the modal is closed, whichever comes first. The
 * refresh runs on a timer of its own, which leaving does not cancel.
 */
import { SUCCESS_ACTION_DELAY } from '@/core/config/domainConstants';
import { afterSeeing } from '@/core/hooks/useAppActive';
import type { ModalBodyProps } from '@/core/modals/useModal';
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

/**
 * Products are invalidated under both numbers, since they are read by account as well as by line.
 */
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

/** Leaves the success on screen for a while, unless it is closed sooner, and then leads home. */
export function finishPurchase(
  line: Line,
  { closeModal, setOnCloseHandler }: Pick<ModalBodyProps, 'closeModal' | 'setOnCloseHandler'>,
) {
  // Not delayed like the rest, as the payment may have saved a card.
  void invalidateBankCard();
  const stopTimer = afterSeeing(leave, SUCCESS_ACTION_DELAY);
  const removeHandler = setOnCloseHandler(leave);
  // Both ways out end here. The timer and the handler are removed before the modal is closed, so
  // that closing cannot start a second leave.
  function leave() {
    stopTimer();
    removeHandler();
    closeModal();
    // The customer may have logged out during the delay, and must then not be led to the
    // dashboard.
    if (selectIsLoggedIn(store.getState())) navigationAdapter.navigate('Dashboard');
  }
  // The pack takes the operator some seconds, however soon the success is closed.
  setTimeout(() => {
    if (selectIsLoggedIn(store.getState())) void refresh(line);
  }, SUCCESS_ACTION_DELAY);
}
