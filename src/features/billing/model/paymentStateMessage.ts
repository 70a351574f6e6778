/*
 * Picks the alert that goes with a bill's state key and fills its translated texts. The due date
 * and both amounts are formatted once, before the switch, and handed to the title as well as the
 * message, so either text may use any of the three placeholders. Two states give no message when
 * the amount they would speak of is not above zero. A key that no case names falls to the default
 * and reads as a bill in preparation.
 */
import { currencyFormatter, simpleFormat } from '@/core/format/money';
import { getDateWithPeriods } from '@/core/language/dates';
import { BillingCardState } from '@/graphql/model/billState/billingCardState';
import { Translator } from '@/packages/foundation/services/translator';
import type { PaymentInfo } from './paymentInfo';

export enum AlertType {
  Positive = 'positive',
  Critical = 'critical',
  Warning = 'warning',
  Informational = 'informational',
}

export interface Message {
  type: AlertType;
  title?: string;
  message?: string;
}

/** What a bill's state means for the customer, where there is something to say. */
export function getPaymentStateMessage(info: PaymentInfo): Message | undefined {
  const remaining = currencyFormatter(info.remainingAmount ?? {});
  const transferred = currencyFormatter(info.transferredAmount ?? {});
  const values = {
    dueDate: info.dueDate ? getDateWithPeriods(info.dueDate) : '',
    // The sum to pay is named exactly: paid without its hellers, the bill would stay open.
    remainingAmount: simpleFormat({ ...remaining, value: info.remainingAmount?.value }),
    transferredAmount: simpleFormat(transferred),
  };
  const say = (type: AlertType, title: string, message: string) => ({
    type,
    title: Translator.translate(title, [], values),
    message: Translator.translate(message, [], values),
  });

  switch (info.roundSticker.key) {
    case BillingCardState.PAID:
      return say(AlertType.Positive, 'billing_payment_state_paid', 'message_state_paid');
    case BillingCardState.DO_NOT_PAY:
      return say(AlertType.Positive, 'message_title_do_not_pay', 'message_state_do_not_pay');
    case BillingCardState.OVER_PAID:
      return say(
        AlertType.Positive,
        'billing_payment_state_over_paid_with_transferredAmount',
        'message_state_overpaid',
      );
    case BillingCardState.PARTIALLY_PAID:
      // The check reads the formatter's value while the text names the raw one. With nothing left
      // to pay a warning would ask for nothing, so there is no message.
      if (remaining.value <= 0) return undefined;
      return say(
        AlertType.Warning,
        'message_title_state_partially_paid',
        'message_state_partially_paid',
      );
    case BillingCardState.NOT_PAID:
      // An unpaid bill is worth an alert only when some amount was transferred; a transferred
      // value of 0 gives undefined.
      if (transferred.value <= 0) return undefined;
      return say(AlertType.Critical, 'message_title_accumulated', 'message_state_accumulated');
    default:
      return say(
        AlertType.Informational,
        'billing_payment_state_preparing',
        'message_state_preparing',
      );
  }
}
