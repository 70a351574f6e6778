import { useRef } from 'react';

/** Gives a press handler that acts on so many presses, each soon enough after the one before. */
export function useMultiTap(action: () => void, count = 3, pause = 300) {
  const taps = useRef({ count: 0, at: 0 });
  return () => {
    const at = Date.now();
    const counted = (at - taps.current.at > pause ? 0 : taps.current.count) + 1;
    taps.current = { count: counted % count, at };
    if (counted === count) action();
  };
}
