/*
 * Draws a box in the first colour and, while running, slides a gradient band across it from left
 * to right. One animated value runs from 0 to 1 over the pause and the sweep together, and an
 * interpolation turns it into a shift measured in box widths. The band is therefore mounted only
 * once a layout has told the width.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { Animated, Easing, View, type StyleProp, type ViewStyle } from 'react-native';

export interface ShimmerPlaceholderProps {
  style?: StyleProp<ViewStyle>;
  colors: readonly [string, string, string];
  isRunning: boolean;
  duration: number;
  delay: number;
}

const fill = { position: 'absolute', inset: 0 } as const;
const start = { x: 0, y: 0.5 };
const end = { x: 1, y: 0.5 };

/** A grey shape with a light band that sweeps across it. */
export function ShimmerPlaceholder({
  style,
  colors,
  isRunning,
  duration,
  delay,
}: ShimmerPlaceholderProps) {
  const [sweep] = useState(() => new Animated.Value(0));
  // Zero until the first layout, which keeps the band from being drawn in place without a distance
  // to travel.
  const [width, setWidth] = useState(0);

  useEffect(() => {
    if (!isRunning) return undefined;
    // With a delay of 300 and a duration of 600 a round lasts 900 ms: the band waits off the left
    // edge until the value is 1/3, then crosses.
    const loop = Animated.loop(
      Animated.timing(sweep, {
        toValue: 1,
        duration: delay + duration,
        easing: Easing.linear,
        useNativeDriver: true,
      }),
    );
    loop.start();
    return () => loop.stop();
  }, [sweep, isRunning, duration, delay]);

  // The pause is a part of the way: a loop on the native side would keep a delay only once.
  const translateX = sweep.interpolate({
    inputRange: [delay / (delay + duration), 1],
    outputRange: [-width, width],
    extrapolate: 'clamp',
  });
  return (
    <View
      style={[{ backgroundColor: colors[0], overflow: 'hidden' }, style]}
      onLayout={(event) => setWidth(event.nativeEvent.layout.width)}
    >
      {isRunning && width > 0 && (
        <Animated.View style={[fill, { transform: [{ translateX }] }]}>
          <LinearGradient colors={colors} start={start} end={end} style={fill} />
        </Animated.View>
      )}
    </View>
  );
}
