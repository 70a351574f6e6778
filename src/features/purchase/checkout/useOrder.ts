import { useAppDispatch } from '@/core/store/hooks';
import { clearStorage as clearTvPurchase } from '@/core/store/slices/krtvPurchase';
import { setOnboardingComplete } from '@/core/store/slices/login';
import { clearStorage as clearTariffPurchase } from '@/core/store/slices/tariffPurchase';
import { clearStorage as clearUserCredentials } from '@/core/store/slices/userCredentials';
import { invalidateAllBillingAccounts } from '@/graphql/billing/billingAccounts';
import { invalidateAllBillingAccountOrders } from '@/graphql/orders/billingAccountOrders';
import { useCreateProductOrder } from '@/graphql/orders/cartOrder';
import { invalidateBankCard } from '@/graphql/payments/bankCard';
import { invalidatePayments } from '@/graphql/payments/payments';
import { invalidateCaOrBaProducts } from '@/graphql/products/caBaProducts';
import { useInvalidateSimCards } from '@/graphql/sim/useInvalidateSimCards';
import type { PurchaseKind } from '../shell/usePurchaseCart';

const turnedDown = ['failed', 'rejected', 'cancelled'];

/** The order of a cart, and the end of its purchase. */
export function useOrder(kind: PurchaseKind, cartId: string, baNumber: string) {
  const dispatch = useAppDispatch();
  const { mutateAsync } = useCreateProductOrder();
  const invalidateSimCards = useInvalidateSimCards();
  const endActions = [
    kind === 'tv' ? clearTvPurchase() : clearTariffPurchase(),
    clearUserCredentials(),
    setOnboardingComplete(true),
  ];

  return {
    baNumber,
    endActions,
    /** Gives the payment for which the order still waits, if it waits for one. */
    async place(isReplacement = false) {
      const { createProductOrder: order } = await mutateAsync({ cartId, baNumber, isReplacement });
      if (!order?.id || turnedDown.includes(order.state ?? '')) {
        throw new Error('The order was not taken.');
      }
      return order.payment?.find(({ href }) => href);
    },
    /** At once when the order stands, so that nothing is left to be ordered a second time. */
    end() {
      endActions.forEach((action) => dispatch(action));
      void Promise.all([
        invalidateSimCards(),
        // A first subscription brings a billing account of its own.
        invalidateAllBillingAccounts(),
        invalidateAllBillingAccountOrders(),
        invalidateCaOrBaProducts(),
        invalidatePayments(),
        invalidateBankCard(),
      ]);
    },
  };
}

export type Order = ReturnType<typeof useOrder>;
