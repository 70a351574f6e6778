import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';

import { selectIsLoggedIn } from '@/core/session/loginSelectors';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { getKRTVCartId } from '@/core/store/selectors/krtvPurchase';
import { getCartId } from '@/core/store/selectors/tariffPurchase';
import { resetKRTVCartId } from '@/core/store/slices/krtvPurchase';
import { clearShoppingCartID } from '@/core/store/slices/tariffPurchase';
import { payerOf, useCartQuery } from '@/graphql/cart/cart';
import { selectCartItems, useSelectCardRecapData } from '@/graphql/cart/cartRecap';
import { useBuyer } from './useBuyer';

/** A tariff and a TV can be under way side by side, each with a cart of its own. */
export type PurchaseKind = 'tariff' | 'tv';

/**
 * The cart of a purchase. Only a login can read it. One that is gone is forgotten, and so is one that
 * was made for another account than this purchase.
 */
export function usePurchaseCart(kind: PurchaseKind) {
  const dispatch = useAppDispatch();
  const id = useAppSelector((state) => {
    const stored = kind === 'tv' ? getKRTVCartId(state) : getCartId(state);
    return (selectIsLoggedIn(state) && stored) || '';
  });
  const { data, isLoading, isFetching, isError, refetch } = useCartQuery(id);
  const { baNumber } = useBuyer();
  // A dialog is on no route, but above a wizard that has made sure of this.
  const isInDialog = !useContext(NavigationRouteContext);
  const isOwn = isInDialog || (payerOf(data?.cart) ?? baNumber) === baNumber;
  const content = (isOwn && data?.cart) || undefined;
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
    isFetching,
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
