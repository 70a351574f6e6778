import { useUpdateCartItem } from '@/graphql/cart/updateTariff';
import { useAttempt } from '../shell/useAttempt';
import type { PurchaseCart } from '../shell/usePurchaseCart';

/** Puts the picked offering into the cart, if there is a cart already, and then goes on. */
export function useOfferUpdate({ id: cartId, items, recap }: PurchaseCart) {
  const { mutateAsync } = useUpdateCartItem();
  const attempt = useAttempt();
  const put = (productID: string, productPrice: number, goOn: () => void) =>
    attempt.run(async () => {
      if (cartId && recap.offeringId !== productID) {
        await mutateAsync({
          cartId,
          firstLevelProductId: items.root?.id ?? '',
          secondLevelProductId: items.tariff?.id ?? '',
          productID,
          productPrice,
        });
      }
      goOn();
    });
  return { ...attempt, put };
}
