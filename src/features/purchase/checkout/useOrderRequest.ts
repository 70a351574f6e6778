import { fingerprint, readOrderReply, type Intent, type Request } from '@/features/payments';
import { noteExpiry, readCart } from '@/graphql/cart/cart';
import { termsOf } from '@/graphql/cart/cartTerms';
import { invalidateAllBillingAccounts } from '@/graphql/billing/billingAccounts';
import { invalidateAllBillingAccountOrders } from '@/graphql/orders/billingAccountOrders';
import { useCreateKRTVProductOrder, useCreateProductOrder } from '@/graphql/orders/cartOrder';
import { invalidateBankCard } from '@/graphql/payments/bankCard';
import { invalidatePayments } from '@/graphql/payments/payments';
import { invalidateCaOrBaProducts } from '@/graphql/products/caBaProducts';
import { useInvalidateSimCards } from '@/graphql/sim/useInvalidateSimCards';
import { followCart } from '../plans/choice';
import type { PurchaseCart, PurchaseKind } from '../shell/usePurchaseCart';

/** The order of a cart, which must still be as it is given here: as the customer sees it. */
export function useOrderRequest(
  kind: PurchaseKind,
  { id: cartId, content, recap }: Pick<PurchaseCart, 'id' | 'content' | 'recap'>,
  baNumber: string,
  sequel?: Pick<Intent, 'isESim' | 'isReported'>,
) {
  const { mutateAsync } = { tariff: useCreateProductOrder(), tv: useCreateKRTVProductOrder() }[
    kind
  ];
  const invalidateSimCards = useInvalidateSimCards();
  const terms = termsOf(content);

  const request = (isReplacement = false): Request => ({
    intent: {
      kind,
      baNumber,
      cartId,
      offeringId: recap.offeringId,
      name: recap.chosenProductName,
      amount: recap.chosenProductPrice,
      // An order holds its cart as it was, so the page of an earlier one is none for a changed cart.
      terms: `${fingerprint(terms)} ${isReplacement}`,
      ...sequel,
    },
    async isAsShown(isInDoubt) {
      const cart = await readCart(cartId);
      if (termsOf(cart) === terms) return true;
      if (cart) followCart(kind, cart);
      else if (!isInDoubt) noteExpiry(cartId);
      return false;
    },
    send: () => mutateAsync({ cartId, baNumber, isReplacement }).then(readOrderReply),
    refresh: () =>
      Promise.all([
        invalidateSimCards(),
        // A first subscription brings a billing account of its own.
        invalidateAllBillingAccounts(),
        invalidateAllBillingAccountOrders(),
        invalidateCaOrBaProducts(),
        invalidatePayments(),
        invalidateBankCard(),
      ]),
  });

  return { baNumber, request };
}

export type Order = ReturnType<typeof useOrderRequest>;
