/*
 * Derives the two statuses shown for a TV product. The product status combines the orders with the
 * status of the product, and the billing status combines the payment instruction with the last
 * repayment. Each function tests its cases in order of precedence and gives undefined when none
 * applies.
 */
import type { Maybe } from '../../generated/schema';
import { TMF637ProductStatusType } from '../../schema/enumerations';
import type { PaymentInstruction } from '../paymentInstruction';
import { getProductOrderByCategory, type AccountOrder } from '../subscriberOrders';
import { Category } from '../subscription/category';
import { isPaymentFailed, isPaymentInProgress } from '../subscription/payments';
import { isPendingOrder } from '../subscription/pendingOrders';

export enum KRTVTarvoProductStatus {
  KRTV_TARVO_CANCEL_RAISED = 'KRTV_TARVO_CANCEL_RAISED',
  KRTV_TARVO_WAITING_FOR_ACTIVATION = 'KRTV_TARVO_WAITING_FOR_ACTIVATION',
  KRTV_TARVO_ACTIVE = 'KRTV_TARVO_ACTIVE',
}

export enum KRTVTarvoBillingStatus {
  KRTV_TARVO_PAYMENT_FAILED = 'KRTV_TARVO_PAYMENT_FAILED',
  /** The customer has just paid what the card did not. */
  KRTV_TARVO_PAYMENT_IN_PROGRESS = 'KRTV_TARVO_PAYMENT_IN_PROGRESS',
}

type Orders = readonly Pick<AccountOrder, 'category' | 'state'>[];

/**
 * Rests on the one order found for TARIFF_SUSPEND, which counts only while it is pending.
 */
export const isKRTVTarvoCancelRaised = (orders?: Orders) =>
  isPendingOrder(getProductOrderByCategory(Category.TARIFF_SUSPEND, orders));

export function getKRTVTarvoProductStatus(product: { status: Maybe<string> }, orders?: Orders) {
  // This has to come before the switch: a product being cancelled may still be active, and would
  // then be shown as active.
  if (isKRTVTarvoCancelRaised(orders)) return KRTVTarvoProductStatus.KRTV_TARVO_CANCEL_RAISED;
  switch (product.status) {
    case TMF637ProductStatusType.pendingActive:
      return KRTVTarvoProductStatus.KRTV_TARVO_WAITING_FOR_ACTIVATION;
    case TMF637ProductStatusType.active:
      return KRTVTarvoProductStatus.KRTV_TARVO_ACTIVE;
    default:
      // Any other status, null included, is left without a value rather than shown as one of the
      // three.
      return undefined;
  }
}

export function getKRTVTarvoBillingStatus(
  instruction?: PaymentInstruction | null,
  lastRepayment?: string,
) {
  // Failure is tested first, so it wins should both checks hold for the same instruction and
  // repayment.
  if (isPaymentFailed(instruction, lastRepayment)) {
    return KRTVTarvoBillingStatus.KRTV_TARVO_PAYMENT_FAILED;
  }
  return isPaymentInProgress(instruction, lastRepayment)
    ? KRTVTarvoBillingStatus.KRTV_TARVO_PAYMENT_IN_PROGRESS
    : undefined;
}
