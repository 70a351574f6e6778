import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { useAttempt, type Source } from '../shell/useAttempt';

/**
 * Makes the cart of a purchase that has none.
 *
 * @param create makes it and stores its id; missing while it is not known what goes in
 */
export function useCartCreation(cartId: string, create?: () => Promise<unknown>): Source {
  const attempt = useAttempt();
  const isDue = useIsFocused() && !cartId && Boolean(create);
  const start = useEffectEvent(() => attempt.run(create));
  useEffect(() => {
    if (isDue) start();
  }, [isDue]);
  return { ...attempt, isLoading: !cartId };
}
