/*
 * Draws the same box in the browser, with the element's own `animate` in place of an animated
 * value. Shifts in percent of the band's size make measuring needless. The band's resting style
 * keeps it off the left edge, so it is out of sight whenever no animation runs.
 */
import { useLayoutEffect, useRef } from 'react';
import { View, type ViewStyle } from 'react-native';

import type { ShimmerPlaceholderProps } from './ShimmerPlaceholder';

const band = (colors: readonly string[]) =>
  ({
    position: 'absolute',
    inset: 0,
    transform: 'translateX(-100%)',
    backgroundImage: `linear-gradient(to right, ${colors.join()})`,
  }) as ViewStyle;

/** The browser moves the band by itself, off the script's thread. */
export function ShimmerPlaceholder({
  style,
  colors,
  isRunning,
  duration,
  delay,
}: ShimmerPlaceholderProps) {
  const ref = useRef<View>(null);

  useLayoutEffect(() => {
    const element = ref.current as unknown as HTMLElement | null;
    if (!isRunning || !element) return undefined;
    // With a delay of 300 and a duration of 600 the middle keyframe stands at 1/3, so the band
    // rests for the first 300 of 900 ms.
    const animation = element.animate(
      [
        { transform: 'translateX(-100%)' },
        { transform: 'translateX(-100%)', offset: delay / (delay + duration) },
        { transform: 'translateX(100%)' },
      ],
      { duration: delay + duration, iterations: Infinity },
    );
    // One start for all: the bands of a whole screen move together.
    animation.startTime = 0;
    // Cancelling drops the keyframes, and the band falls back to its resting place.
    return () => animation.cancel();
  }, [isRunning, duration, delay]);

  return (
    <View style={[{ backgroundColor: colors[0], overflow: 'hidden' }, style]}>
      <View ref={ref} style={band(colors)} />
    </View>
  );
}
