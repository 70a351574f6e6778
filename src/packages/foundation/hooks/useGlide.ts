import { useEffect, useState } from 'react';
import { Animated, Easing, Platform } from 'react-native';

import { useReducedMotion } from './useReducedMotion';

/** An animated value that glides to each new target; natively where it only moves or fades things. */
export function useGlide(target: number, duration = 220, isNative = false) {
  const [value] = useState(() => new Animated.Value(target));
  const isReduced = useReducedMotion();

  useEffect(() => {
    const glide = Animated.timing(value, {
      toValue: target,
      duration: isReduced ? 0 : duration,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: isNative && Platform.OS !== 'web',
    });
    glide.start();
    return () => glide.stop();
  }, [value, target, duration, isNative, isReduced]);

  return value;
}
