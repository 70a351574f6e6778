import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { readCart, type Cart } from '@/graphql/cart/cart';
import { useAttempt, type Source } from '../shell/useAttempt';

export type HeldCart = Cart & { id: string };

/**
 * The cart that a step fills. It is made when the purchase has none, and anew when it has expired.
 *
 * @param create makes it, stores its id and gives it; missing while it is not known what goes in
 */
export function useStepCart(cartId: string, create?: () => Promise<string>) {
  const creation = useAttempt();
  const saving = useAttempt();
  const isDue = useIsFocused() && !cartId && Boolean(create);
  const start = useEffectEvent(() => creation.run(create));
  useEffect(() => {
    if (isDue) start();
  }, [isDue]);

  /** Changes are made to the cart as the services have it at that moment, never to a copy. */
  const save = (task: (held: HeldCart) => Promise<unknown>) =>
    saving.run(async () => {
      const held = (await readCart(cartId)) ?? (create && (await readCart(await create())));
      if (!held?.id) throw new Error('There is no cart to fill.');
      await task({ ...held, id: held.id });
    });

  const sources: Source[] = [{ ...creation, isLoading: !cartId }, saving];
  return { save, sources };
}
