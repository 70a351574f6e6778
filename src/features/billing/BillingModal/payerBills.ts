import { DEFAULT_MONEY_UNIT } from '@/core/config/domainConstants';
import { formatMoney, sumMoney } from '@/core/format/crowns';
import { BillingCardState, judgeBill } from '@/graphql/model/billState/billingCardState';
import { TBillingState } from '@/graphql/model/billState/billRecords';
import { getUnpaidBill } from '@/graphql/model/billState/findBills';
import { Translator } from '@/packages/foundation/services/translator';
import type { Bill } from '../model/records';

/** Stands for the bill of an account that has none. */
export const DEFAULT_ACTUAL_BILL = {
  billingAccount: { id: '0' },
  state: 'onHold',
  remainingAmount: { value: 0, unit: DEFAULT_MONEY_UNIT },
} as const;

/** Not a number for an unpaid bill that does not tell. */
const remainingOf = (bill?: Bill) =>
  bill?.remainingAmount?.value ?? (bill && getUnpaidBill([bill]) ? NaN : 0);

const isOwed = (remaining: number) => remaining > 0 || Number.isNaN(remaining);

export const isPayable = (bill?: Bill) =>
  bill?.state !== TBillingState.SETTLED && isOwed(remainingOf(bill));

/** What one payer has overpaid does not lower what the others owe. */
export const getTotalToPay = (bills: readonly Bill[]) =>
  sumMoney(bills.map(remainingOf).filter(isOwed));

export function getPayText(bill?: Bill) {
  const pay = Translator.translate('billing_pay_button');
  return Number.isNaN(remainingOf(bill)) ? pay : `${pay} ${formatMoney(bill?.remainingAmount)}`;
}

/** The amount on a payer's card, or the catalogue key of what stands in its place. */
export function getAmountText(bill?: Bill) {
  const { state, amount } = judgeBill(bill);
  if (state === BillingCardState.PREPARING) return 'billing_card_see_soon';
  if (state === BillingCardState.DO_NOT_PAY && !bill?.remainingAmount)
    return 'billing_card_nothing_to_pay';
  return formatMoney(state === BillingCardState.OVER_PAID ? amount : bill?.remainingAmount);
}
