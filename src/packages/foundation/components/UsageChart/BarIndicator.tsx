/*
 * Draws one bar as a track with coloured shares stacked from its base, the first value lowest. The
 * owner's `growth` scales every share, so the stack rises as a whole: a `toShare` result of 40
 * gives 140 * 40 / 100 = 56 points at a growth of 1, and 28 at 0.5.
 */
import { Animated, StyleSheet, View } from 'react-native';

import { testIds } from '@/packages/foundation/testIds';
import { toShare } from '../PercentageIndicator/indicatorTypes';

interface BarIndicatorProps {
  values: number[];
  colors: string[];
  fillColor: string;
  /** From 0 to 1: how far the bar has grown. */
  growth: Animated.Value;
}

const height = 140;

/** An upright bar of several shares, one on top of the other. */
export const BarIndicator = ({ values, colors, fillColor, growth }: BarIndicatorProps) => (
  <View style={[styles.track, { backgroundColor: fillColor }]}>
    <View style={styles.stack}>
      {values.map((value, index) => (
        <Animated.View
          key={index}
          testID={testIds.usageChartBarShare}
          style={{
            backgroundColor: colors[index % colors.length],
            height: Animated.multiply(growth, (height * toShare(value)) / 100),
          }}
        />
      ))}
    </View>
  </View>
);

const rounded = { borderRadius: 6, overflow: 'hidden' } as const;

/**
 * In a parent narrower than 32 points the 75% limit takes over from the width of 24.
 */
const styles = StyleSheet.create({
  track: { ...rounded, width: 24, maxWidth: '75%', height, justifyContent: 'flex-end' },
  stack: { ...rounded, flexDirection: 'column-reverse' },
});
