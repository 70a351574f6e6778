/*
 * Fills a page with a theme gradient and draws the children over it. When animation is asked for
 * and reduced motion is off, a second gradient with its ends swapped fades in and out between the
 * ground and the children. Both layers are fed from one object, so a caller's own direction
 * reaches the two alike.
 */
import { LinearGradient, type LinearGradientProps } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { Animated, Platform, StyleSheet } from 'react-native';

import { useReducedMotion } from '@/packages/foundation/hooks/useReducedMotion';
import { Metrics, useTheme, type ThemeColors } from '@/packages/foundation/themes';
import { gradientOf } from '@/packages/foundation/themes/gradientOf';

interface KRBackgroundProps extends Omit<LinearGradientProps, 'colors'> {
  type?: keyof ThemeColors['background'];
  /** Lets the gradient slowly soften and deepen again. */
  isAnimated?: boolean;
}

/** The gradient the other way round, fading in and out over it. */
function Counterflow({ colors, start, end }: LinearGradientProps) {
  // Made once and kept in state, so that a new render does not restart the fade.
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const fade = (toValue: number) =>
      Animated.timing(opacity, {
        toValue,
        duration: 2400,
        isInteraction: false,
        useNativeDriver: Platform.OS !== 'web',
      });
    // One round takes 4.8 seconds, from 0 to 0.3 and back. It ends at the opacity it began with,
    // so the loop shows no jump.
    const flow = Animated.loop(Animated.sequence([fade(0.3), fade(0)]));
    flow.start();
    return () => flow.stop();
  }, [opacity]);

  return (
    <Animated.View style={[styles.layer, { opacity }]}>
      <LinearGradient colors={colors} start={end} end={start} style={styles.page} />
    </Animated.View>
  );
}

/** The brand's gradient behind a whole page. */
export function KRBackground({
  type = 'primary',
  isAnimated = false,
  style,
  children,
  ...rest
}: KRBackgroundProps) {
  const colors = gradientOf(useTheme().colors.background[type]);
  const isReduced = useReducedMotion();
  // The rest comes last, so a caller's `start` or `end` replaces the usual orientation.
  const gradient = { colors, ...Metrics.backgroundGradientOrientation, ...rest };
  return (
    <LinearGradient {...gradient} style={[styles.page, style]}>
      {isAnimated && !isReduced && <Counterflow {...gradient} />}
      {children}
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  layer: { position: 'absolute', inset: 0, pointerEvents: 'none' },
});
