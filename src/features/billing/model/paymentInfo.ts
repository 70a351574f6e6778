/*
 * Prepares the block of payment information for an issued bill or for the running period.
 * getPaymentInfo chooses the adapter: one follows the state given by judgeBill, the other the
 * payer's billing cycle. Both fill the same shape, in which only the sticker is required.
 */
import { asQuantity } from '@/core/format/quantity';
import { getRemainingDays } from '@/core/language/dates';
import type { Money } from '@/graphql/generated/schema';
import { BillingCardState, judgeBill } from '@/graphql/model/billState/billingCardState';
import { getCycle } from '@/graphql/model/billingAccount';
import { formatWithPattern } from '@/packages/foundation/services/dateLibrary';
import { Translator } from '@/packages/foundation/services/translator';
import { ContentImportance } from '@/packages/framework/contentImportance';
import { readSymbol, type PayableBill, type Payer } from './records';

/** What the block of payment information shows. The keys are the catalogue's. */
export interface PaymentInfo {
  roundSticker: { key: string; type: ContentImportance; translationOptions?: { count: number } };
  payButton?: { title: string; show: boolean; isDisabled: boolean };
  downloadButton?: boolean;
  creditNoteButton?: boolean;
  dueDate?: string;
  remainingAmount?: Money;
  transferredAmount?: Money;
  billingPeriod?: { billingStartDate: string; billingEndDate: string };
  /**
   * Holds the variable symbol of an issued bill, or the payer's number in the running period.
   */
  infoTableSecondCell?: { key: string; value: string };
  billNo?: string;
  billId?: string | null;
  isCurrentBill?: boolean;
}

const { NOT_PAID, OVER_PAID, PARTIALLY_PAID, PREPARING } = BillingCardState;

export function paymentInfoDataAdapter(bill: PayableBill, transferredAmount?: Money): PaymentInfo {
  const { state, card, amount } = judgeBill(bill);
  // The state itself serves as the catalogue key, so its values have to exist in the catalogue.
  const roundSticker = { key: state, type: card.stateImportance };
  // A bill in preparation gets the sticker alone, with no buttons, dates or amounts.
  if (state === PREPARING) return { roundSticker };

  // An amount of 50 carried over is shown on an unpaid bill but not on a partially paid one, and
  // zero or less is not shown at all.
  const hasTransferred = state === NOT_PAID && (transferredAmount?.value ?? 0) > 0;
  // Payment is offered for unpaid and partially paid bills. The remaining amount is given only for
  // partially paid and overpaid ones.
  return {
    roundSticker,
    payButton: {
      title: Translator.translate('billing_pay_button'),
      show: state === NOT_PAID || state === PARTIALLY_PAID,
      isDisabled: false,
    },
    downloadButton: true,
    creditNoteButton: true,
    dueDate: bill.paymentDueDate ?? '',
    remainingAmount:
      state === PARTIALLY_PAID || state === OVER_PAID ? asQuantity(amount) : undefined,
    transferredAmount: hasTransferred ? transferredAmount : undefined,
    billingPeriod: {
      billingStartDate: bill.billingPeriod?.startDateTime ?? '',
      billingEndDate: bill.billingPeriod?.endDateTime ?? '',
    },
    infoTableSecondCell: {
      key: 'billing_payment_info_variable_symbol',
      value: readSymbol(bill, 'variableSymbol'),
    },
    billNo: bill.billNo ?? undefined,
    billId: bill.id,
  };
}

/** Of a period whose end is not known, nothing that depends on it is said. */
export function currentPaymentInfoDataAdapter(payer: Payer): PaymentInfo {
  const start = getCycle(payer)?.startDateTime ?? '';
  const end = getCycle(payer)?.endDateTime ?? '';
  // Without an end the date stays empty and the formatter is not called. With one, 31 May reads as
  // 31. 5.
  const date = end && formatWithPattern(end, 'D. M.');
  // The day count stops at 0 once the end has passed. The pay button appears when the end is
  // known, but stays disabled while the period runs.
  return {
    roundSticker: {
      key: end ? 'billing_current_bill_period' : 'billing_current_bill_title',
      type: ContentImportance.Disabled,
      translationOptions: end ? { count: Math.max(0, getRemainingDays(end)) } : undefined,
    },
    payButton: {
      title: Translator.translate('billing_current_bill_pay_button', [], { date }),
      show: Boolean(end),
      isDisabled: true,
    },
    downloadButton: false,
    creditNoteButton: false,
    dueDate: end,
    billingPeriod: { billingStartDate: start, billingEndDate: end },
    infoTableSecondCell: { key: 'billing_current_bill_payer_number', value: payer.id },
    isCurrentBill: true,
  };
}

export function getPaymentInfo(
  isCurrentBill: boolean,
  payer?: Payer,
  bill?: PayableBill,
  transferredAmount?: Money,
) {
  // The result is undefined as long as the payer or the bill it needs is missing, so callers have
  // to allow for that.
  if (isCurrentBill) return payer && currentPaymentInfoDataAdapter(payer);
  return bill && paymentInfoDataAdapter(bill, transferredAmount);
}
