import { useEffect } from 'react';

import { selectIsLoggedIn } from '@/core/session/loginSelectors';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { getKRTVCartId } from '@/core/store/selectors/krtvPurchase';
import { getCartId } from '@/core/store/selectors/tariffPurchase';
import { resetKRTVCartId } from '@/core/store/slices/krtvPurchase';
import { clearShoppingCartID } from '@/core/store/slices/tariffPurchase';
import { useCartQuery } from '@/graphql/cart/cart';
import { selectCartItems, useSelectCardRecapData } from '@/graphql/cart/cartRecap';

/** A tariff and a TV can be under way side by side, each with a cart of its own. */
export type PurchaseKind = 'tariff' | 'tv';

/** The cart of a purchase. Only a login can read it, and one that is gone is forgotten. */
export function usePurchaseCart(kind: PurchaseKind) {
  const dispatch = useAppDispatch();
  const id = useAppSelector((state) => {
    const stored = kind === 'tv' ? getKRTVCartId(state) : getCartId(state);
    return (selectIsLoggedIn(state) && stored) || '';
  });
  const { data, isLoading, isError, refetch } = useCartQuery(id);
  const content = data?.cart ?? undefined;
  const isGone = Boolean(data) && !content;

  useEffect(() => {
    if (isGone) dispatch(kind === 'tv' ? resetKRTVCartId() : clearShoppingCartID());
  }, [dispatch, isGone, kind]);

  const items = selectCartItems(content);
  const recap = useSelectCardRecapData(data);
  return { id, content, items, recap, isLoading: isLoading || isGone, isError, refetch };
}

export type PurchaseCart = ReturnType<typeof usePurchaseCart>;
