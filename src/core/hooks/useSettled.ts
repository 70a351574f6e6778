import { useEffect, useReducer } from 'react';

/** What takes longer may move the rest of the screen, which is better than no rest at all. */
const PATIENCE = 5_000;

/**
 * Whether there may be something below a part whose height depends on answers. What stood there before
 * `isKnown` would move under the finger. It stays when the part is read anew.
 */
export function useSettled(isKnown: boolean) {
  const [isSettled, settle] = useReducer(() => true, isKnown);
  if (isKnown && !isSettled) settle();
  useEffect(() => {
    const timer = setTimeout(settle, PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  return isSettled;
}
