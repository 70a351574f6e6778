/*
 * Supplies an Animated.Value for entrance effects; with reduced motion it jumps straight to 1.
 */
import { useState, useEffect } from 'react';
import { Animated } from 'react-native';

import { useReducedMotion } from '@/packages/foundation/hooks/useReducedMotion';

/** Goes from 0 to 1 once, when the component is first drawn. */
export function useAppearance(duration: number, delay: number) {
  // The initialiser function keeps one value for the component's whole life.
  const [value] = useState(() => new Animated.Value(0));
  const isReduced = useReducedMotion();
  useEffect(() => {
    if (isReduced) return value.setValue(1);
    const appearance = Animated.timing(value, {
      toValue: 1,
      duration,
      delay,
      useNativeDriver: false,
    });
    appearance.start();
    // Stops a running animation on unmount or before the effect runs again.
    return () => appearance.stop();
  }, [value, duration, delay, isReduced]);
  return value;
}
