import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

import { useReducedMotion } from './useReducedMotion';

/** A value that moves from one number to the other as its component appears. */
export function useFade(from: number, toValue: number, { duration = 300, delay = 0 } = {}) {
  const isReduced = useReducedMotion();
  const [value] = useState(() => new Animated.Value(isReduced ? toValue : from));
  useEffect(() => {
    if (isReduced) return value.setValue(toValue);
    const fade = Animated.timing(value, { toValue, duration, delay, useNativeDriver: false });
    fade.start();
    return () => fade.stop();
  }, [value, toValue, duration, delay, isReduced]);
  return value;
}
