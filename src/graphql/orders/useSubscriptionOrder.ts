import type { Operation } from '../client/operation';
import { postQuery } from '../client/postQuery';
import { useServerMutation } from '../client/useServerMutation';
import { invalidateSubscription } from '../model/subscription/useInvalidateSubscription';
import { invalidateAccountInstructions } from '../payments/accountInstructions';
import { invalidatePaymentInstructions } from '../payments/paymentInstructions';
import { invalidatePayments } from '../payments/payments';
import { invalidateCaOrBaProducts } from '../products/caBaProducts';
import { invalidateProducts } from '../products/products';
import { invalidateProductsExtended } from '../products/productsExtended';

export type OrderedLine = Record<'baNumber' | 'serviceNumber', string | number>;

/** Has a subscription, mobile or TV, read anew wherever it is shown. */
export function invalidateOrderedLine(line: OrderedLine) {
  const baNumber = String(line.baNumber);
  const serviceNumber = String(line.serviceNumber);
  return Promise.all([
    invalidateSubscription(baNumber, serviceNumber),
    invalidateProducts(serviceNumber),
    invalidateProductsExtended(serviceNumber),
    invalidateCaOrBaProducts(),
    invalidatePaymentInstructions({ billingAccountId: baNumber, serviceNumber }),
    invalidateAccountInstructions(),
    invalidatePayments(),
  ]);
}

/** An order that changes a digital subscription, which is read anew once the order is taken. */
export const useSubscriptionOrder = <Answer, Variables extends OrderedLine>(
  mutationKey: string,
  document: Operation<Answer, Variables>,
) =>
  useServerMutation(mutationKey, (variables: Variables) => postQuery(document, variables), {
    onSuccess: (_, line) => void invalidateOrderedLine(line),
  });
