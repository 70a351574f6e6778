import { useEffect, useRef, useState, type ReactNode } from 'react';
import {
  Animated,
  View,
  type EasingFunction,
  type ImageProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { testIds } from '@/packages/foundation/testIds';
import { AnimatedKRText, type KRTextProps } from '../KRText/KRText';

interface Interpolation {
  inputRange: number[];
  outputRange: number[] | string[];
  /** The style key that receives the interpolated value. */
  effect: string;
  type?: 'transform' | (string & {});
}

interface Motion {
  /** true drives the value towards `to`; a change to false plays the way back. */
  run?: boolean;
  from?: number;
  to?: number;
  duration?: number;
  /** Delay before each animation, in milliseconds. */
  start?: number;
  easing?: EasingFunction;
  /** The way back runs from `from` to `to` once more. */
  oneWay?: boolean;
  /** The style key that receives the animated value itself. */
  effect?: string;
  interpolateValues?: Interpolation[];
  /** Draws an empty placeholder as long as nothing has run. */
  scroll?: boolean;
  /** May hold animated values of the caller's own. */
  style?: unknown;
  accessibilityLabel?: string;
  children?: ReactNode;
}

export type AnimationViewProps = Motion &
  (
    | { type?: 'view'; testID?: string }
    | ({ type: 'image' } & Omit<Partial<ImageProps>, keyof Motion>)
    | ({ type: 'text' } & Omit<KRTextProps, keyof Motion | 'type'>)
  );

function animatedStyle(
  value: Animated.Value,
  effect: string | undefined,
  interpolations: Interpolation[],
) {
  const own = effect ? { [effect]: value } : undefined;
  if (interpolations.length === 0) return own;

  const interpolated = interpolations.map(({ effect: key, type, inputRange, outputRange }) => ({
    isTransform: type === 'transform',
    style: { [key]: value.interpolate({ inputRange, outputRange }) },
  }));
  return {
    ...Object.assign({}, ...interpolated.filter((e) => !e.isTransform).map((e) => e.style)),
    ...own,
    transform: interpolated.filter((e) => e.isTransform).map((e) => e.style),
  };
}

const elements = { view: Animated.View, image: Animated.Image, text: AnimatedKRText };

/** Drives one value from a start to an end and feeds it into the style of what it draws. */
export function AnimationView({
  run = false,
  from = 0,
  to = from,
  duration = 350,
  start,
  easing,
  oneWay = false,
  effect,
  interpolateValues = [],
  type = 'view',
  scroll = false,
  style,
  accessibilityLabel,
  children,
  ...rest
}: AnimationViewProps) {
  const [value] = useState(() => new Animated.Value(from));
  const [isVisible, setVisible] = useState(run);
  if (run && !isVisible) setVisible(true);

  const wasRunning = useRef(false);
  // Runs after every draw: an owner that draws again while `run` is set renews the way to `to`.
  useEffect(() => {
    const animate = (toValue: number, onEnd?: Animated.EndCallback) =>
      Animated.timing(value, {
        toValue,
        duration,
        delay: start,
        easing,
        useNativeDriver: false,
      }).start(onEnd);
    if (run) {
      animate(to);
    } else if (wasRunning.current) {
      value.setValue(oneWay ? from : to);
      animate(oneWay ? to : from, ({ finished }) => finished && setVisible(false));
    }
    wasRunning.current = run;
  });
  useEffect(() => () => value.stopAnimation(), [value]);

  const testID = accessibilityLabel ?? testIds.animationView;
  if (scroll && !isVisible) return <View accessibilityLabel={accessibilityLabel} testID={testID} />;

  const Element = elements[type] as typeof Animated.View;
  return (
    <Element
      testID={testID}
      {...(type === 'view' ? undefined : rest)}
      accessibilityLabel={accessibilityLabel}
      style={[style as StyleProp<ViewStyle>, animatedStyle(value, effect, interpolateValues)]}
    >
      {children}
    </Element>
  );
}
