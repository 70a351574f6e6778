import { TMF622ProductOrderStateType, TMF637ProductStatusType } from '../../schema/enumerations';
import { isFirstPayment, type PaymentInstruction } from '../paymentInstruction';
import { getProductOrderByCategory, type SubscriberOrder } from '../subscriberOrders';
import { Category } from './category';
import { isPaymentFailed, isPaymentInProgress } from './payments';
import { isPendingOrder } from './pendingOrders';

/** What the customer is told of a digital subscription. */
export enum Status {
  ACTIVE = 'active',
  /** The card is charged again later, and the customer may pay before that. */
  PAYMENT_FAILED = 'paymentFailed',
  SUSPENDED = 'suspended',
  SUSPEND_ORDERED = 'suspendedOrdered',
  TIER_DOWN = 'tierDown',
  TIER_UP_QUEUED = 'tierUpQueued',
  TIER_UP_PROCESSING = 'tierUpProcessing',
  RENEW_PROCESSING = 'renewProcessing',
  /** The customer has just paid what the card did not. */
  PAYMENT_IN_PROGRESS = 'paymentInProgress',
  /** The subscription ends and the number moves to another operator. */
  CANCEL_RAISED = 'cancelRaised',
  FIRST_PAYMENT_FAILED = 'paymentFailedFirstAttempt',
  /** There is a subscription, and the operator has a word for its state that the app has not. */
  OTHER = 'other',
}

type Orders = readonly Pick<SubscriberOrder, 'category' | 'state'>[] | null;

interface StatusSources {
  paymentInstruction?: PaymentInstruction | null;
  /** When the customer last paid for this number in the app. */
  paymentEstablishmentDT?: string;
  /** The pending orders of the billing account. */
  productOrder?: Orders;
  /** All orders of the number. */
  subscriberOrders?: Orders;
}

export function getStatusByPaymentsAndOrders({
  paymentInstruction,
  paymentEstablishmentDT,
  productOrder,
  subscriberOrders,
}: StatusSources): Status | undefined {
  const find = (category: Category) => getProductOrderByCategory(category, subscriberOrders);
  const dearerTariff = find(Category.TARIFF_MIGRATION_UP);
  const isSuspensionPending = isPendingOrder(find(Category.TARIFF_SUSPEND));

  if (isPaymentFailed(paymentInstruction, paymentEstablishmentDT)) {
    return isFirstPayment(paymentInstruction) ? Status.FIRST_PAYMENT_FAILED : Status.PAYMENT_FAILED;
  }
  if (isPaymentInProgress(paymentInstruction, paymentEstablishmentDT)) {
    return Status.PAYMENT_IN_PROGRESS;
  }
  if (isPendingOrder(find(Category.TARIFF_REBUY))) return Status.RENEW_PROCESSING;
  if (dearerTariff?.state === TMF622ProductOrderStateType.acknowledged) {
    return Status.TIER_UP_QUEUED;
  }
  if (dearerTariff?.state === TMF622ProductOrderStateType.inProgress) {
    return Status.TIER_UP_PROCESSING;
  }
  if (getProductOrderByCategory(Category.TARIFF_MIGRATION_DOWN, productOrder)) {
    return Status.TIER_DOWN;
  }
  if (isSuspensionPending) {
    return find(Category.PORT_OUT) ? Status.CANCEL_RAISED : Status.SUSPEND_ORDERED;
  }
  return undefined;
}

/** The state of a tariff about which no payment and no order says more; none once it has ended. */
export function getStatusOfTariff({ status }: { status: string | null }) {
  switch (status) {
    case TMF637ProductStatusType.active:
      return Status.ACTIVE;
    case TMF637ProductStatusType.suspended:
      return Status.SUSPENDED;
    case TMF637ProductStatusType.cancelled:
    case TMF637ProductStatusType.terminated:
      return undefined;
    default:
      return Status.OTHER;
  }
}
