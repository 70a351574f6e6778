import { useEffect, useEffectEvent } from 'react';

import { readCart, type Cart } from '@/graphql/cart/cart';
import { useAttempt } from '../shell/useAttempt';
import type { PurchaseCart } from '../shell/usePurchaseCart';

export type HeldCart = Cart & { id: string };

interface Saving {
  cart: PurchaseCart;
  /** Makes a new cart and gives its id. */
  create: () => Promise<string>;
  store: (id: string) => void;
  /** Puts into a new cart what another one held. */
  refill: (held: HeldCart, old: Cart) => Promise<unknown>;
}

/**
 * Changes the cart of a purchase as the services have it at that moment, never a copy. One that has
 * expired is made anew, and takes its place once it is filled.
 */
export function useCartSaving({ cart, create, store, refill }: Saving) {
  const attempt = useAttempt();
  const save = (task: (held: HeldCart) => Promise<unknown>, goOn?: () => void) =>
    attempt.run(async () => {
      const current = await readCart(cart.id);
      const held = current ?? (await readCart(await create()));
      if (!held?.id) throw new Error('There is no cart to fill.');
      await task({ ...held, id: held.id });
      if (!current) store(held.id);
    }, goOn);

  // The last press has found it gone, and the recap is still on show.
  const { hasExpired, content } = cart;
  const renew = useEffectEvent(() => content && save((held) => refill(held, content)));
  useEffect(() => {
    if (hasExpired) renew();
  }, [hasExpired]);

  return { save, saving: attempt };
}
