/*
 * Keeps its children mounted while they are open or moving, and animates their height and opacity
 * between the two states. A change of `isOpen` is noticed while rendering and marks a motion; the
 * effect then runs the timing, and its end clears the mark. Until then a closing fold stays on the
 * screen.
 */
import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

import { useReducedMotion } from '@/packages/foundation/hooks/useReducedMotion';

interface FoldProps {
  isOpen: boolean;
  duration?: number;
  /** Called once it has finished opening or closing. */
  onAnimationEnd?: () => void;
  children?: ReactNode;
  testID?: string;
}

/** Unfolds its children and folds them away; while it is closed they are not mounted. */
export function Fold({ isOpen, duration = 200, onAnimationEnd, children, testID }: FoldProps) {
  const [opening] = useState(() => new Animated.Value(isOpen ? 1 : 0));
  const [height, setHeight] = useState(0);
  const [{ goal, isMoving }, setMotion] = useState({ goal: isOpen, isMoving: false });
  // Setting state during render makes React render again before it commits. From an effect, a fold
  // told to close would first return null and unmount its children.
  if (goal !== isOpen) setMotion({ goal: isOpen, isMoving: true });

  const isReduced = useReducedMotion();
  const rest = useEffectEvent(() => {
    setMotion({ goal, isMoving: false });
    onAnimationEnd?.();
  });
  useEffect(() => {
    if (!isMoving) return undefined;
    const motion = Animated.timing(opening, {
      toValue: goal ? 1 : 0,
      duration: isReduced ? 0 : duration,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: false,
    });
    // A stopped motion ends with `finished` false, so turning round halfway is not reported as an
    // end.
    motion.start(({ finished }) => finished && rest());
    return () => motion.stop();
  }, [opening, goal, isMoving, duration, isReduced]);

  if (!isOpen && !isMoving) return null;
  return (
    <Animated.View
      aria-hidden={!isOpen}
      testID={testID}
      style={[
        isMoving
          ? { height: Animated.multiply(opening, height), opacity: opening, overflow: 'hidden' }
          : styles.open,
        !isOpen && styles.leaving,
      ]}
    >
      <View
        style={isMoving && styles.unsqueezed}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      >
        {children}
      </View>
    </Animated.View>
  );
}

/**
 * While moving, the children lie absolutely at their full height, so `onLayout` measures them
 * unsqueezed by the animated box.
 */
const styles = StyleSheet.create({
  open: { height: 'auto', opacity: 1 },
  leaving: { pointerEvents: 'none' },
  unsqueezed: { position: 'absolute', top: 0, left: 0, right: 0 },
});
