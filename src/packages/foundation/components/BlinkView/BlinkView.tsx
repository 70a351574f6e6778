/*
 * Pulses its children between two opacities. A repeating timer starts one fade per period, and
 * each fade drives a single animated value that the wrapping view reads. With reduced motion the
 * value is set to `to` and no timer runs.
 */
import { useEffect, useState, type ReactNode } from 'react';
import { Animated, Platform, type StyleProp, type ViewStyle } from 'react-native';

import { useReducedMotion } from '@/packages/foundation/hooks/useReducedMotion';
import { testIds } from '@/packages/foundation/testIds';

interface BlinkViewProps {
  children?: ReactNode;
  /**
   * Has no effect while disabled, as there is then no wrapping view to carry it.
   */
  style?: StyleProp<ViewStyle>;
  /** Draws the children as they are. */
  disabled?: boolean;
  /** The two opacities. */
  from?: number;
  to?: number;
  /** Milliseconds from the start of one fade to that of the next. */
  blinkRate?: number;
}

function Blinking({ children, style, from = 0.4, to = 1, blinkRate = 300 }: BlinkViewProps) {
  const [opacity] = useState(() => new Animated.Value(from));
  const isReduced = useReducedMotion();

  useEffect(() => {
    if (isReduced) return opacity.setValue(to);
    let isBright = false;
    const fade = () => {
      isBright = !isBright;
      // Half of each period is spent fading and half resting: at 300 a fade takes 150 ms, then
      // holds for 150 ms.
      Animated.timing(opacity, {
        toValue: isBright ? to : from,
        duration: blinkRate / 2,
        useNativeDriver: Platform.OS !== 'web',
      }).start();
    };
    fade();
    const timer = setInterval(fade, blinkRate);
    // The effect runs again when an opacity or the rate changes; a timer left behind would go on
    // fading the same value beside the new one.
    return () => {
      clearInterval(timer);
      opacity.stopAnimation();
    };
  }, [opacity, from, to, blinkRate, isReduced]);

  return (
    <Animated.View style={[style, { opacity }]} testID={testIds.blinkView}>
      {children}
    </Animated.View>
  );
}

/** Makes its children fade in and out. */
export const BlinkView = (props: BlinkViewProps) =>
  props.disabled ? props.children : <Blinking {...props} />;
