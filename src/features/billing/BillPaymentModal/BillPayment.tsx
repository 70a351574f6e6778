import { formatCrowns } from '@/core/format/crowns';
import { getNextFullMonth } from '@/core/language/dates';
import { PaymentGatewayTypes, PaymentGatewayView, usePaymentGateway } from '@/features/payments';
import { invalidateAllBills } from '@/graphql/billing/invalidateAllBills';
import { Translator } from '@/packages/foundation/services/translator';

export interface ChosenPayment {
  amount: number;
  /** What is left of the bill afterwards. */
  remaining: number;
  periodStart?: string | null;
}

interface BillPaymentProps extends ChosenPayment {
  /** Of the billing account. */
  id: string;
  month: string;
  onClose: () => void;
}

const failure = {
  title: 'billing_payment_error_title',
  text: 'billing_payment_error_text',
  primaryBtnTitle: 'button_try_again',
};

export function BillPayment({
  id,
  month,
  amount,
  remaining,
  periodStart,
  onClose,
}: BillPaymentProps) {
  const request = usePaymentGateway(
    { kind: 'bill', baNumber: id },
    {
      type: PaymentGatewayTypes.POSTPAID_BILLING_ACCOUNT_PAYMENT,
      baNumber: '',
      subscriber: id,
      price: String(amount),
    },
    invalidateAllBills,
  );
  const success =
    remaining > 0
      ? {
          title: Translator.translate('billing_partial_payment_success_title', [], { month }),
          text: 'billing_partial_payment_success_text',
          descriptionTranslateOption: {
            amount: formatCrowns(remaining),
            month: periodStart ? getNextFullMonth(periodStart) : '',
          },
        }
      : {
          title: Translator.translate('billing_full_payment_success_title', [], { month }),
          text: 'billing_full_payment_success_text',
        };

  return <PaymentGatewayView config={{ success, failure }} request={request} onClose={onClose} />;
}
