import { useEffect, useRef } from 'react';

/**
 * Tells whether the component has gone, also once it has.
 *
 * @param isOpen for a dialog, which stays while its sheet slides away
 */
export function useIsGone(isOpen = true) {
  const isGone = useRef(false);
  useEffect(() => {
    isGone.current = !isOpen;
    return () => {
      isGone.current = true;
    };
  }, [isOpen]);
  return isGone;
}
