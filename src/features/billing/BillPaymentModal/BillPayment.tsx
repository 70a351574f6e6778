import { useState } from 'react';

import { formatCrowns } from '@/core/format/crowns';
import { getNextFullMonth } from '@/core/language/dates';
import { PaymentGatewayTypes, PaymentGatewayView, usePaymentGateway } from '@/features/payments';
import { invalidateAllBills } from '@/graphql/billing/invalidateAllBills';
import { Translator } from '@/packages/foundation/services/translator';

export interface ChosenPayment {
  billId?: string;
  amount: number;
  /** What is left of the bill afterwards, if that is known. */
  remaining?: number;
  periodStart?: string | null;
}

interface BillPaymentProps extends ChosenPayment {
  /** Of the billing account. */
  id: string;
  /** Empty for a bill that names no period. */
  month: string;
  /** Back to the choice, whose amount is no longer what is owed. */
  onReview: () => void;
  onClose: () => void;
}

const failure = {
  title: 'billing_payment_error_title',
  text: 'billing_payment_error_text',
  primaryBtnTitle: 'button_try_again',
};

function describeSuccess(month: string, remaining?: number, periodStart?: string | null) {
  const text = 'billing_full_payment_success_text';
  if (remaining === undefined || !periodStart)
    return { title: 'billing_payment_received_title', text };
  if (remaining <= 0) {
    return {
      title: Translator.translate('billing_full_payment_success_title', [], { month }),
      text,
    };
  }
  return {
    title: Translator.translate('billing_partial_payment_success_title', [], { month }),
    text: 'billing_partial_payment_success_text',
    descriptionTranslateOption: {
      amount: formatCrowns(remaining),
      month: getNextFullMonth(periodStart),
    },
  };
}

export function BillPayment({
  id,
  month,
  billId,
  amount,
  remaining,
  periodStart,
  ...ways
}: BillPaymentProps) {
  const request = usePaymentGateway(
    { kind: 'bill', baNumber: id, billId },
    {
      type: PaymentGatewayTypes.POSTPAID_BILLING_ACCOUNT_PAYMENT,
      baNumber: '',
      subscriber: id,
      price: String(amount),
    },
    invalidateAllBills,
  );
  // The bill that was shown may not know of an earlier payment yet.
  const [left, setLeft] = useState(remaining);
  const success = describeSuccess(month, left, periodStart);

  return (
    <PaymentGatewayView
      config={{ success, failure }}
      request={request}
      onSuccess={(_, known = remaining) => setLeft(known)}
      {...ways}
    />
  );
}
