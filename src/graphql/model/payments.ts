import { readDay } from '@/packages/foundation/services/dateLibrary';
import type { GetPaymentsQuery } from '../generated/operations';

/** What a card payment is for. The payment history has it as the `name` of a payment. */
export enum PaymentGatewayTypes {
  PREPAID_RECHARGE = 'PrepaidRecharge',
  POSTPAID_BILLING_ACCOUNT_PAYMENT = 'PostpaidBillingAccountPayment',
  RESERVE_PAYMENT = 'ReservePayment',
  REGISTRATION_RESERVE_PAYMENT = 'RegistrationReservePayment',
  EXTRA_SUBSCRIPTION_PAYMENT = 'ExtraSubscriptionPayment',
  EXTRA_RESERVE_PAYMENT = 'ExtraReservePayment',
}

export enum PaymentStatusEnum {
  COMPLETED = 'Completed',
}

export const ALL_PAYMENT_STATES = [
  'WaitForSettlement',
  'inProgress',
  'completed',
  'error',
  'waitForRefund',
  'refunded',
  'reserved',
  'planned',
];

export type PaymentRecord = NonNullable<GetPaymentsQuery['payments']>[number];
type Payments = readonly PaymentRecord[] | null;

const valueOf = ({ amount }: PaymentRecord) => Number(amount?.value ?? 0);

const isReservation = ({ name }: PaymentRecord) =>
  name === PaymentGatewayTypes.RESERVE_PAYMENT ||
  name === PaymentGatewayTypes.REGISTRATION_RESERVE_PAYMENT;

/** Without the crowns that only prove a card. */
export const selectHistoricalPayments = (payments?: Payments) =>
  (payments ?? []).filter((payment) => valueOf(payment) > 1 && !isReservation(payment));

export const selectReservationPayments = (payments?: Payments) =>
  (payments ?? []).filter((payment) => valueOf(payment) === 1 && isReservation(payment));

/** The customer's money has left and is not on its way back. States come in either case. */
const isPaid = ({ status }: PaymentRecord) =>
  ['completed', 'waitforsettlement'].includes(status?.toLowerCase() ?? '');

export interface PaymentMonth {
  /** The start of the month by the phone's clock; its name is read from `paymentDateMoment`. */
  paymentDate: string;
  paymentDateMoment: ReturnType<typeof readDay>;
  amount: { value: number; unit: string };
  payments: PaymentRecord[];
}

/** What was paid in each month, newest first. */
export function groupPaymentsByMonth(payments?: Payments) {
  const months = new Map<string, PaymentMonth>();
  for (const payment of payments ?? []) {
    const start = readDay(payment.paymentDate ?? '').startOf('month');
    if (!start.isValid() || !isPaid(payment)) continue;
    const paymentDate = start.toISOString();
    const month = months.get(paymentDate) ?? {
      paymentDate,
      paymentDateMoment: start,
      amount: { value: 0, unit: 'CZK' },
      payments: [],
    };
    month.payments.push(payment);
    month.amount.value += valueOf(payment);
    months.set(paymentDate, month);
  }
  return [...months.values()].sort((a, b) => b.paymentDate.localeCompare(a.paymentDate));
}
