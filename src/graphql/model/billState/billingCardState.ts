import { MINIMAL_BILLING_AMOUNT } from '@/core/config/domainConstants';
import { ContentImportance } from '@/packages/framework/contentImportance';
import type { Money } from '../../generated/schema';
import { type BillRecord, TBillingState } from './billRecords';

/** What a bill's card says of it. The values are keys of the texts. */
export enum BillingCardState {
  PAID = 'billing_payment_state_paid',
  OVER_PAID = 'billing_payment_state_over_paid',
  NOT_PAID = 'billing_payment_state_not_paid',
  PARTIALLY_PAID = 'billing_payment_state_partially_paid',
  PROCESSING = 'billing_payment_state_processing',
  PREPARING = 'billing_payment_state_preparing',
  DO_NOT_PAY = 'billing_payment_state_do_not_pay',
}

/** The order of cards, most urgent first. */
export enum BillingPriority {
  NotPaid = 1,
  PartiallyPaid,
  Processing,
  Preparing,
  OverPaid,
  DoNotPay,
  Paid,
}

interface BillingCard {
  stateText: BillingCardState;
  stateImportance: ContentImportance;
  priority: BillingPriority;
  amountImportance?: ContentImportance;
}

const card = (
  stateText: BillingCardState,
  stateImportance: ContentImportance,
  priority: BillingPriority,
): BillingCard => ({ stateText, stateImportance, priority });

const { Ok, Critical, Warning, Neutral } = ContentImportance;

export const stateMap: Record<BillingCardState, BillingCard> = {
  [BillingCardState.PAID]: card(BillingCardState.PAID, Ok, BillingPriority.Paid),
  [BillingCardState.OVER_PAID]: card(BillingCardState.OVER_PAID, Ok, BillingPriority.OverPaid),
  [BillingCardState.NOT_PAID]: card(BillingCardState.NOT_PAID, Critical, BillingPriority.NotPaid),
  [BillingCardState.PARTIALLY_PAID]: card(
    BillingCardState.PARTIALLY_PAID,
    Warning,
    BillingPriority.PartiallyPaid,
  ),
  [BillingCardState.PROCESSING]: card(BillingCardState.PROCESSING, Ok, BillingPriority.Processing),
  [BillingCardState.PREPARING]: {
    ...card(BillingCardState.PREPARING, Neutral, BillingPriority.Preparing),
    amountImportance: Ok,
  },
  [BillingCardState.DO_NOT_PAY]: card(BillingCardState.DO_NOT_PAY, Ok, BillingPriority.DoNotPay),
};

const cardStates: Partial<Record<string, BillingCardState>> = {
  [TBillingState.SETTLED]: BillingCardState.PAID,
  [TBillingState.NEW]: BillingCardState.PREPARING,
  [TBillingState.PARTIALLY_PAID]: BillingCardState.PARTIALLY_PAID,
};

/** A bill's own state counts only when its amount is worth paying, or nothing at all. */
function findCardState(state: string | null | undefined, amount: Money | null | undefined) {
  const value = amount?.value ?? 0;
  if (value < 0) return BillingCardState.OVER_PAID;
  // Without a bill there is neither field; a bill that lacks them has them empty.
  const isMissing = state === undefined && amount === undefined;
  if (isMissing || (value !== 0 && value < MINIMAL_BILLING_AMOUNT)) {
    return BillingCardState.DO_NOT_PAY;
  }
  return cardStates[state ?? ''] ?? BillingCardState.NOT_PAID;
}

export interface BillingStateProps {
  state: BillingCardState;
  card: BillingCard;
  amount: Money;
}

/** How the card of a bill shows its state, and the amount to show there. */
export function getBillingStateProps(
  billState?: string | null,
  billAmount?: Money | null,
): BillingStateProps {
  const state = findCardState(billState, billAmount);
  const amount = { ...billAmount };
  if (state === BillingCardState.OVER_PAID) amount.value = Math.abs(amount.value ?? 0);
  return { state, card: stateMap[state], amount };
}

type JudgedBill = Pick<BillRecord, 'state' | 'amountDue' | 'remainingAmount'>;

/**
 * What every screen says of a bill, and the amount that this is about: what a paid one came to, and
 * what is left of any other. Of a credit note, or where nothing has been paid, that is all of it.
 */
export function judgeBill(bill?: JudgedBill): BillingStateProps {
  if (!bill) return getBillingStateProps();
  const { state, amountDue, remainingAmount } = bill;
  const isTouched = state === TBillingState.SETTLED || state === TBillingState.PARTIALLY_PAID;
  const isCredit = (amountDue?.value ?? 0) < 0;
  const left = isCredit ? amountDue : (remainingAmount ?? (isTouched ? null : amountDue));
  const judged = getBillingStateProps(state, left);
  return judged.state === BillingCardState.PAID ? { ...judged, amount: { ...amountDue } } : judged;
}
