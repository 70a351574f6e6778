/*
 * Builds the month, period, amount and label at the head of a bill's detail. For the running
 * period they come from the payer's cycle and the sum of the usages; for an issued bill, from the
 * bill itself and the verdict of judgeBill.
 */
import { formatCrowns, formatMoney } from '@/core/format/crowns';
import { getDateWithFormat, getMonth, getShortDateWithDateOrder } from '@/core/language/dates';
import type { TimePeriod } from '@/graphql/generated/schema';
import { BillingCardState, judgeBill } from '@/graphql/model/billState/billingCardState';
import { getCycle } from '@/graphql/model/billingAccount';
import { messageCatalogue } from '@/packages/foundation/services/messageCatalogue';
import type { Bill, Payer, Usage } from './records';
import { getTotalAmount } from './usageTotals';

const SPENT = 'billing_payment_info_billingAmountLabel_to_be_paid';

/**
 * The lookup uses ??, so only a state without an entry here takes the general label.
 */
const amountLabels: Partial<Record<BillingCardState, string>> = {
  [BillingCardState.PAID]: SPENT,
  [BillingCardState.OVER_PAID]: 'billing_payment_info_billingAmountLabel_overpaid',
  // Any other says that it is to be paid.
  [BillingCardState.DO_NOT_PAY]: '',
};

/**
 * The month needs only the start, but the range needs both ends and is left blank otherwise. Each
 * caller brings its own date format.
 */
function describePeriod(period: TimePeriod | null | undefined, format: (date: string) => string) {
  const { startDateTime: start, endDateTime: end } = period ?? {};
  return {
    billingMonth: start ? getMonth(start) : '',
    billingPeriod: start && end ? `${format(start)} - ${format(end)}` : '',
  };
}

interface Sources {
  isCurrentBill: boolean;
  payer?: Payer;
  usages?: readonly Usage[] | null;
  bill?: Bill;
}

/** What the head of a bill's detail says. The label is a catalogue key. */
export function getBillingDetails({ isCurrentBill, payer, usages, bill }: Sources) {
  // A bill passed along with this flag is ignored.
  if (isCurrentBill) {
    const pattern = messageCatalogue.locale === 'cs' ? 'day_of_month' : 'long_day_of_month';
    // Usages that add up to 349.90 are shown as 349.
    return {
      ...describePeriod(getCycle(payer), (date) => getDateWithFormat(date, pattern)),
      // Rounded down, as on the card that leads here.
      billingAmount: formatCrowns(Math.floor(getTotalAmount(usages))),
      billingAmountLabel: SPENT,
    };
  }
  // The verdict is asked for even without a bill, but then neither its amount nor its state is
  // shown.
  const { state, amount } = judgeBill(bill);
  return {
    ...describePeriod(bill?.billingPeriod, getShortDateWithDateOrder),
    billingAmount: bill ? formatMoney(amount) : '',
    billingAmountLabel: bill
      ? (amountLabels[state] ?? 'billing_payment_info_billingAmountLabel')
      : '',
  };
}

export type BillingDetails = ReturnType<typeof getBillingDetails>;
