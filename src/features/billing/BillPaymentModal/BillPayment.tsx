import { useState } from 'react';

import { formatCrowns } from '@/core/format/crowns';
import { PaymentGatewayTypes, PaymentGatewayView, usePaymentGateway } from '@/features/payments';
import { invalidateAllBills } from '@/graphql/billing/invalidateAllBills';
import { Translator } from '@/packages/foundation/services/translator';
import { readSymbol, type PayableBill } from '../model/records';

export interface ChosenPayment {
  /** As it was. */
  bill: PayableBill;
  amount: number;
  /** What is left of the bill afterwards, if that is known. */
  remaining?: number;
}

interface BillPaymentProps extends ChosenPayment {
  /** Of the billing account. */
  id: string;
  /** Empty for a bill that names no period. */
  month: string;
  /** Of the bill that comes next. */
  nextMonth: string;
  /** Back to the choice, whose amount is no longer what is owed. */
  onReview: () => void;
  onClose: () => void;
}

const failure = {
  title: 'billing_payment_error_title',
  text: 'billing_payment_error_text',
  primaryBtnTitle: 'button_try_again',
};

function describeSuccess(month: string, nextMonth: string, remaining?: number) {
  const text = 'billing_full_payment_success_text';
  if (remaining === undefined || !month) return { title: 'billing_payment_received_title', text };
  if (remaining <= 0) {
    return {
      title: Translator.translate('billing_full_payment_success_title', [], { month }),
      text,
    };
  }
  return {
    title: Translator.translate('billing_partial_payment_success_title', [], { month }),
    text: 'billing_partial_payment_success_text',
    descriptionTranslateOption: { amount: formatCrowns(remaining), month: nextMonth },
  };
}

export function BillPayment({
  id,
  month,
  bill,
  amount,
  remaining,
  nextMonth,
  ...ways
}: BillPaymentProps) {
  const request = usePaymentGateway(
    { kind: 'bill', baNumber: id, billId: bill.id ?? undefined },
    {
      type: PaymentGatewayTypes.POSTPAID_BILLING_ACCOUNT_PAYMENT,
      baNumber: '',
      subscriber: id,
      price: String(amount),
      variableSymbol: readSymbol(bill, 'variableSymbol'),
    },
    invalidateAllBills,
  );
  // The bill that was shown may not know of an earlier payment yet.
  const [left, setLeft] = useState(remaining);
  const success = describeSuccess(month, nextMonth, left);

  return (
    <PaymentGatewayView
      config={{ success, failure }}
      request={request}
      onSuccess={(_, known = remaining) => setLeft(known)}
      {...ways}
    />
  );
}
