/*
 * Animates a bar's width to a percentage, with support for pausing and resuming. One animated
 * value holds the part of the run still to go, from 1 down to 0, and the width is interpolated
 * from it. Each time the effect is cleaned up, the part left is stored in a ref, and the next run
 * uses it to shorten its duration.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Colors, useTheme } from '@/packages/foundation/themes';

interface PercentageIndicatorProps {
  /** From 0 to 100. */
  value: number;
  isAnimated?: boolean;
  /** "scale_down" shrinks the bar from full to its value; any other type grows it from empty. */
  animationType?: string;
  /** In milliseconds; the delay comes before a resumed run as well. */
  delay?: number;
  duration?: number;
  pause?: boolean;
  /**
   * Called when a run reaches its end, not when it is paused, unmounted or skipped with
   * `isAnimated` off.
   */
  onFinish?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A thin bar that runs to its value, and can be held on the way. */
export function PercentageIndicator({
  value,
  isAnimated = true,
  animationType = 'scale_down',
  delay = 0,
  duration = 500,
  pause = false,
  onFinish,
  containerStyle,
  style,
  testID,
}: PercentageIndicatorProps) {
  const { backgroundColorSeven } = useTheme().colors;
  const [toRun] = useState(() => new Animated.Value(isAnimated ? 1 : 0));
  // `share` is the part of the run left at the last stop. It is a ref because changing it must not
  // cause a render.
  const last = useRef({ isAnimated: false, share: 1 });

  const finish = useEffectEvent(() => onFinish?.());
  // As an effect event it reads the latest `duration` and `delay` without restarting the bar when
  // they change. With 500 ms and a share of 0.4 left, the rest takes 200 ms, which keeps the speed
  // constant.
  const run = useEffectEvent(() => {
    // A finished run must not start again when `pause` is toggled, or `onFinish` would be called
    // twice.
    if (last.current.share === 0) return;
    Animated.timing(toRun, {
      toValue: 0,
      duration: duration * last.current.share,
      delay,
      easing: Easing.linear,
      useNativeDriver: false,
    }).start(({ finished }) => finished && finish());
  });

  useEffect(() => {
    const isNewRun = isAnimated && !last.current.isAnimated;
    last.current.isAnimated = isAnimated;
    // Zero left to run puts the bar at its value at once.
    if (!isAnimated) return toRun.setValue(0);
    if (isNewRun) {
      toRun.setValue(1);
      last.current.share = 1;
    }
    // A new run starts even if `pause` is already true; after that, only an unpaused state lets it
    // go on.
    if (isNewRun || !pause) run();
    const kept = last.current;
    // Stopping ends the timing with `finished` false, so `onFinish` stays silent.
    return () => toRun.stopAnimation((share) => (kept.share = share));
  }, [isAnimated, pause, toRun]);

  // For a value of 40, halfway through the run the width is 70% when shrinking and 20% when
  // growing. Width is a layout property, which is why the native driver is off.
  const width = toRun.interpolate({
    inputRange: [0, 1],
    outputRange: [`${value}%`, animationType === 'scale_down' ? '100%' : '0%'],
  });
  // The computed width comes last in the style list so that `style` cannot override it. At 100 the
  // fill has no remainder to be set apart from, so the divider is dropped.
  return (
    <View style={[styles.track, containerStyle]} testID={testID}>
      <Animated.View style={[styles.fill, style, { width }]}>
        {value < 100 && (
          <View style={[styles.divider, { backgroundColor: backgroundColorSeven }]} />
        )}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  track: { height: 6, borderRadius: 2.5, overflow: 'hidden', backgroundColor: Colors.lightGrayTwo },
  fill: { height: '100%', alignItems: 'flex-end', backgroundColor: Colors.krRed },
  divider: { width: 2, height: '100%' },
});
