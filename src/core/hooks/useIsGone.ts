import { useEffect, useRef } from 'react';

/** Tells whether the component has gone, also once it has. */
export function useIsGone() {
  const isGone = useRef(false);
  useEffect(() => {
    isGone.current = false;
    return () => {
      isGone.current = true;
    };
  }, []);
  return isGone;
}
