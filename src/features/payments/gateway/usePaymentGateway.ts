/*
 * Turns a payment request into a `Request` whose `send` establishes the payment and gives the page
 * on which to pay it. Nothing is sent until `send` is called.
 */
import {
  getPaymentId,
  useEstablishPayment,
  type PaymentRequest,
} from '@/graphql/payments/establishPayment';
import type { Intent } from '../transactions/intent';
import type { Request } from '../transactions/request';

/** A card payment that no order comes with, as a request for `PaymentGatewayView`. */
export function usePaymentGateway(
  intent: Intent,
  payment: PaymentRequest,
  refresh?: Request['refresh'],
): Request {
  const { mutateAsync } = useEstablishPayment();
  // The amount and terms come from the payment and replace those that `intent` may bring.
  return {
    intent: { ...intent, amount: Number(payment.price), terms: payment.type },
    isHarmless: true,
    isAsShown: 'always',
    refresh,
    // A page needs both the id and the address; an answer that lacks either one counts as failed.
    // A rejected call is passed on to the caller.
    async send() {
      const answer = await mutateAsync(payment);
      const id = getPaymentId(answer)?.value;
      const url = answer.establishPayment?.details?.redirectionURL;
      return id && url ? { stage: 'page', page: { id, url } } : { stage: 'failed' };
    },
  };
}
