import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useReducedMotion } from '@/packages/foundation/hooks/useReducedMotion';
import { testIds } from '@/packages/foundation/testIds';
import { useTheme } from '@/packages/foundation/themes';
import {
  AnimationTypeEnum,
  toShare,
  TypeEnum,
  type IndicatorAnimation,
  type IndicatorType,
} from './indicatorTypes';

export { AnimationTypeEnum, TypeEnum };

export interface PercentageIndicatorProps {
  /** The filled share, from 0 to 100. */
  value?: number | string;
  /** Of the filled share. */
  color?: string;
  /** Of the track. */
  fillColor?: string;
  type?: IndicatorType;
  /** Either of the two lets the share grow into place. */
  animate?: boolean;
  isAnimated?: boolean;
  animationType?: IndicatorAnimation;
  duration?: number;
  delay?: number;
  borderRadius?: number;
  /** Both go to the track, `style` last. */
  containerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  /** Without it the bar is a decoration of the figures beside it, and screen readers pass it by. */
  accessibilityLabel?: string;
  testID?: string;
}

/** A progress bar: 6 high and as wide as its parent, or upright, 24 wide and as high as its parent. */
export function PercentageIndicator({
  value,
  color,
  fillColor,
  type = TypeEnum.HORIZONTAL,
  animate = false,
  isAnimated = false,
  animationType = AnimationTypeEnum.SCALEUP,
  duration = 600,
  delay = 0,
  borderRadius = 3,
  containerStyle,
  style,
  accessibilityLabel,
  testID = testIds.percentageIndicator,
}: PercentageIndicatorProps) {
  const { colors } = useTheme();
  const share = toShare(value);
  const isReduced = useReducedMotion();
  const moves = (animate || isAnimated) && !isReduced;
  const [shown] = useState(
    () => new Animated.Value(animationType === AnimationTypeEnum.SCALEDOWN ? 100 : 0),
  );

  useEffect(() => {
    if (!moves) return shown.setValue(share);
    const growth = Animated.timing(shown, {
      toValue: share,
      duration,
      delay,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: false,
    });
    growth.start();
    return () => growth.stop();
  }, [shown, share, moves, duration, delay]);

  const isUpright = type === TypeEnum.VERTICAL;
  const length = moves
    ? shown.interpolate({ inputRange: [0, 100], outputRange: ['0%', '100%'] })
    : (`${share}%` as const);

  return (
    <View
      testID={testID}
      style={[
        isUpright ? styles.upright : styles.lying,
        { borderRadius, backgroundColor: fillColor ?? colors.fillColor },
        containerStyle,
        style,
      ]}
      {...(!!accessibilityLabel && {
        accessible: true,
        role: 'progressbar',
        'aria-label': accessibilityLabel,
        'aria-valuemin': 0,
        'aria-valuemax': 100,
        'aria-valuenow': Math.round(share),
      })}
    >
      <Animated.View
        testID={testIds.percentageIndicatorShare}
        style={[
          { borderRadius, backgroundColor: color ?? colors.primaryColor },
          isUpright ? { height: length } : { width: length },
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  lying: { height: 6, alignSelf: 'stretch', flexDirection: 'row', overflow: 'hidden' },
  upright: { width: 24, height: '100%', justifyContent: 'flex-end', overflow: 'hidden' },
});
