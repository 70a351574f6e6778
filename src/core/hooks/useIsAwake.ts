import { useEffect, useState } from 'react';

/** Longer than the pause inside a double press, shorter than anybody reads. */
const DOUBLE_PRESS = 300;

/** False at first: the second half of a double press must not hit what has just taken its place. */
export function useIsAwake(isAwakeAtOnce = false) {
  const [isAwake, setIsAwake] = useState(isAwakeAtOnce);
  useEffect(() => {
    const timer = setTimeout(() => setIsAwake(true), DOUBLE_PRESS);
    return () => clearTimeout(timer);
  }, []);
  return isAwake;
}
