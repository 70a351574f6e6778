import type { UnknownAction } from '@reduxjs/toolkit';

import type { PaymentGatewayTypes } from '@/graphql/model/payments';
import { getPaymentId, useEstablishPayment } from '@/graphql/payments/establishPayment';
import { usePatchPaymentInstruction } from '@/graphql/payments/patchPaymentInstruction';
import { useCardPayment } from './useCardPayment';

/**
 * A card payment for a purpose; the result serves as the `paymentProps` of `PaymentGatewayView`.
 *
 * @param baNumber the payer
 * @param subscriber the receiver
 * @param price crowns, as a decimal text
 * @param paymentId settled in place of the established payment
 * @param afterResume what the store is told if the payment ends after the modal has gone
 */
export function usePaymentGateway(
  baNumber: string,
  subscriber: string,
  price: string,
  type: PaymentGatewayTypes,
  paymentInstrId?: string,
  paymentId?: string,
  afterResume?: UnknownAction[],
) {
  const establishment = useEstablishPayment();
  const patch = usePatchPaymentInstruction();

  async function establish() {
    patch.reset();
    const answer = await establishment.mutateAsync({
      type,
      baNumber,
      subscriber,
      price,
      paymentInstrId,
    });
    return {
      id: getPaymentId(answer)?.value,
      href: answer.establishPayment?.details?.redirectionURL,
    };
  }

  const payment = useCardPayment({ establish, given: { id: paymentId }, afterResume });
  return {
    ...payment,
    url: payment.redirectUrl,
    isError: payment.isError || patch.isError,
    isPatchPaymentInstructionLoading: patch.isLoading,
    isPatchPaymentInstructionError: patch.isError,
    isPatchPaymentInstructionLoaded: patch.isSuccess,
    onPatchPaymentInstruction: (id: string) => patch.mutate({ paymentInstrId: id }),
  };
}
