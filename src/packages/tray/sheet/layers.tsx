/*
 * Two animated layers of an open sub-tray: a pressable cover over the whole parent and a small
 * handle near its bottom. Both unmount as soon as `isVisible` is false, so a fade-out in
 * `animation` can be seen only if the caller keeps the flag true until it ends.
 */
import { Animated, Pressable, StyleSheet } from 'react-native';

import { Colors, useTheme } from '@/packages/foundation/themes';
import type { AnimatedStyle } from '../types';

interface LayerProps {
  isVisible?: boolean;
  animation?: AnimatedStyle;
}

/** Dims the screen behind an open sub-tray. */
export const Overlay = ({ isVisible, animation, onPress }: LayerProps & { onPress: () => void }) =>
  isVisible ? (
    <Animated.View style={[styles.overlay, animation]}>
      <Pressable
        aria-hidden
        tabIndex={-1}
        onPress={() => onPress()}
        style={StyleSheet.absoluteFill}
        testID="trayOverlay"
      />
    </Animated.View>
  ) : null;

/** The handle at the top of an open sub-tray. */
export function CollapseIcon({ isVisible, animation }: LayerProps) {
  // Read before the visibility test, since a hook may not be called conditionally.
  const backgroundColor = useTheme().colors.borderColorThree;
  return isVisible ? (
    <Animated.View style={[styles.handle, { backgroundColor }, animation]} />
  ) : null;
}

/**
 * The handle takes no pointer events, so a press on it reaches what lies beneath.
 */
const styles = StyleSheet.create({
  overlay: { position: 'absolute', inset: 0, backgroundColor: Colors.overlay },
  handle: {
    position: 'absolute',
    bottom: 50,
    alignSelf: 'center',
    width: 40,
    height: 4,
    borderRadius: 2,
    pointerEvents: 'none',
  },
});
