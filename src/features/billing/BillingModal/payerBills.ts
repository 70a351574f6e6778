import { DEFAULT_MONEY_UNIT } from '@/core/config/domainConstants';
import { sumMoney } from '@/core/format/crowns';
import { simpleFormat } from '@/core/format/money';
import { getBillingStateProps, BillingCardState } from '@/graphql/model/billState/billingCardState';
import { TBillingState } from '@/graphql/model/billState/billRecords';
import type { Bill } from '../model/records';

/** Stands for the bill of an account that has none. */
export const DEFAULT_ACTUAL_BILL: Bill = {
  billingAccount: { id: '0' },
  state: 'onHold',
  remainingAmount: { value: 0, unit: DEFAULT_MONEY_UNIT },
};

const remainingOf = (bill?: Bill) => bill?.remainingAmount?.value ?? 0;

export const isPayable = (bill?: Bill) =>
  bill?.state !== TBillingState.SETTLED && remainingOf(bill) > 0;

/** What one payer has overpaid does not lower what the others owe. */
export const getTotalToPay = (bills: readonly Bill[]) =>
  sumMoney(bills.map(remainingOf).filter((value) => value > 0));

/** The amount on a payer's card, or the catalogue key of what stands in its place. */
export function getAmountText(bill?: Bill) {
  const { state, amount } = getBillingStateProps(bill?.state, bill?.remainingAmount);
  if (state === BillingCardState.PREPARING) return 'billing_card_see_soon';
  if (state === BillingCardState.DO_NOT_PAY && !bill?.remainingAmount)
    return 'billing_card_nothing_to_pay';
  return simpleFormat(amount);
}
