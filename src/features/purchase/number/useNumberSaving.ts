/*
 * Returns a function that writes a transfer into the root item of a cart, or removes it, by
 * sending that item back with a rebuilt list of characteristics.
 */
import type { HaveSIMInfo } from '@/core/store/slices/tariffPurchase';
import type { Cart } from '@/graphql/cart/cart';
import { selectCartItems } from '@/graphql/cart/cartRecap';
import { useUpdateCartCharacteristics } from '@/graphql/cart/updateCharacteristics';
import { getCharacteristics, withPortIn } from './portIn';

/** Tells a cart which number is to be moved here, or that none is. */
export function useNumberSaving() {
  const { mutateAsync } = useUpdateCartCharacteristics();
  return async (cart: Cart, portIn?: HaveSIMInfo) => {
    const { root } = selectCartItems(cart);
    // With nothing to set and no ported number to remove, the cart already agrees and no request
    // is made.
    if (!portIn && !getCharacteristics(root?.characteristic).phoneNumber) return;
    const characteristic = withPortIn(root?.characteristic, portIn);
    await mutateAsync({
      id: cart.id ?? '',
      itemId: root?.id ?? '',
      cartItem: { ...root, characteristic },
    });
  };
}
