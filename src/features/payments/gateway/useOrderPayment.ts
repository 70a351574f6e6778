import type { UnknownAction } from '@reduxjs/toolkit';

import { useCardPayment, type EstablishedPayment, type PaymentProps } from './useCardPayment';

/**
 * The card payment of a product order.
 *
 * @param order places the order and gives its payment; or the payment of an order that is placed
 * @param afterResume what the store is told if the payment ends after the modal has gone
 */
export function useOrderPayment(
  order: (() => Promise<EstablishedPayment | null | undefined>) | EstablishedPayment | undefined,
  afterResume?: UnknownAction[],
): PaymentProps {
  const isToBePlaced = typeof order === 'function';
  const payment = useCardPayment(
    isToBePlaced ? { establish: order, afterResume } : { given: order, afterResume },
  );
  return isToBePlaced ? payment : { ...payment, onEstablishPayment: undefined };
}
