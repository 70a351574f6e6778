import { useEffect, useEffectEvent } from 'react';

import { selectIsLoggedIn } from '@/core/session/loginSelectors';
import { Roles } from '@/core/session/userModel';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { getKRTVCartId } from '@/core/store/selectors/krtvPurchase';
import { getCartId } from '@/core/store/selectors/tariffPurchase';
import { resetKRTVCartId } from '@/core/store/slices/krtvPurchase';
import { clearShoppingCartID } from '@/core/store/slices/tariffPurchase';
import { useCartQuery, type Cart } from '@/graphql/cart/cart';
import { selectCartItems, useSelectCardRecapData } from '@/graphql/cart/cartRecap';
import { useBuyer } from './useBuyer';

/** A tariff and a TV can be under way side by side, each with a cart of its own. */
export type PurchaseKind = 'tariff' | 'tv';

const isOfOtherPayer = ({ relatedParty }: Cart, baNumber: string) =>
  relatedParty?.some(
    (party) => 'role' in party && party.role === Roles.BILLING_ACCOUNT && party.id !== baNumber,
  );

/**
 * The cart of a purchase. Only a login can read it. One that is gone is forgotten, and so is one that
 * was made for another account than the chosen one.
 */
export function usePurchaseCart(kind: PurchaseKind) {
  const dispatch = useAppDispatch();
  const id = useAppSelector((state) => {
    const stored = kind === 'tv' ? getKRTVCartId(state) : getCartId(state);
    return (selectIsLoggedIn(state) && stored) || '';
  });
  const { data, isLoading, isError, refetch } = useCartQuery(id);
  const { baNumber } = useBuyer();
  const content = data?.cart && !isOfOtherPayer(data.cart, baNumber) ? data.cart : undefined;
  const isGone = Boolean(data) && !content;

  const forget = () => void dispatch(kind === 'tv' ? resetKRTVCartId() : clearShoppingCartID());
  const drop = useEffectEvent(forget);
  useEffect(() => {
    if (isGone) drop();
  }, [isGone]);

  const items = selectCartItems(content);
  const recap = useSelectCardRecapData(data);
  return {
    id,
    content,
    items,
    recap,
    hasExpired: Boolean(data?.hasExpired),
    isLoading: isLoading || isGone,
    isError,
    refetch,
    forget,
  };
}

export type PurchaseCart = ReturnType<typeof usePurchaseCart>;

/** A cart that tells no price cannot be ordered: for a recap it has failed to load. */
export const toBeOrdered = (cart: PurchaseCart) => ({
  ...cart,
  isError: cart.isError || (Boolean(cart.content) && !cart.recap.isPriced),
});
