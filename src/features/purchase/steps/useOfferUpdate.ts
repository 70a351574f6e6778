/*
 * Swaps the offering in an existing cart, which is read afresh for its item ids. Without a cart,
 * nothing is sent and `forget` is called instead.
 */
import { readCart, type Cart } from '@/graphql/cart/cart';
import { selectCartItems } from '@/graphql/cart/cartRecap';
import { useUpdateCartItem } from '@/graphql/cart/updateTariff';
import { useAttempt } from '../shell/useAttempt';
import type { PurchaseCart } from '../shell/usePurchaseCart';

/** Puts the picked offering into the cart, if there is a cart already, and then goes on. */
export function useOfferUpdate({ id: cartId, forget }: PurchaseCart) {
  const { mutateAsync } = useUpdateCartItem();
  const attempt = useAttempt();
  function put(productID: string, productPrice: number, goOn: (cart?: Cart) => void) {
    // Declared outside `save` so that the follow-up can see it. It is the cart as read before the
    // swap, so its items still show the former offering.
    let cart: Cart | undefined;
    async function save() {
      cart = cartId ? await readCart(cartId) : undefined;
      if (cart) {
        const { root, tariff } = selectCartItems(cart);
        await mutateAsync({
          cartId,
          firstLevelProductId: root?.id ?? '',
          secondLevelProductId: tariff?.id ?? '',
          productID,
          productPrice,
        });
      } else forget();
    }
    attempt.run(save, () => goOn(cart));
  }
  return { ...attempt, put };
}
