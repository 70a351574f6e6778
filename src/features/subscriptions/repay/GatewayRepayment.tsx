/*
 * Pays what is owed on a line through the payment gateway and provides the matching success card
 * for a line that has been repaid. Both draw on one configuration, so the success message reads
 * the same either way.
 */
import { ResultCard } from '@/core/ui/ResultCard/ResultCard';
import {
  PaymentGatewayTypes,
  PaymentGatewayView,
  usePaymentGateway,
  type PaymentGatewayConfig,
} from '@/features/payments';
import type { Repayment } from './useRepayment';

/**
 * Using satisfies checks the shape but keeps the exact inferred type, so the success texts can be
 * spread into the card below without a test for undefined.
 */
const config = {
  success: {
    title: 'subscription_repay_modal_renewed_title',
    text: 'subscription_repay_modal_renewed_success_msg_body',
  },
  failure: {
    title: 'subscription_renew_modal_error_title',
    text: 'subscription_repay_modal_error_body',
    primaryBtnTitle: 'button_try_again',
  },
} satisfies PaymentGatewayConfig;

export const AlreadyRepaid = () => <ResultCard type="success" {...config.success} />;

/**
 * Apart from the repayment, these properties go on to the payment view unchanged.
 */
interface GatewayRepaymentProps {
  repayment: Repayment;
  isUnasked?: boolean;
  onClose: () => void;
}

/** Begins the payment when it is shown. */
export function GatewayRepayment({ repayment, ...view }: GatewayRepaymentProps) {
  // Translates the repayment into the gateway's own field names, such as serviceNumber to
  // subscriber and instructionId to paymentInstrId. The refresh function goes along separately, as
  // it is not part of the payment data.
  const request = usePaymentGateway(
    repayment.intent,
    {
      type: PaymentGatewayTypes.EXTRA_RESERVE_PAYMENT,
      baNumber: repayment.baNumber,
      subscriber: repayment.serviceNumber,
      price: repayment.price,
      paymentInstrId: repayment.instructionId,
    },
    repayment.refresh,
  );
  return <PaymentGatewayView config={config} request={request} {...view} />;
}
