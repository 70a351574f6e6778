/*
 * Draws a row of bars and under it a row of dates, both in columns of the same style so that the
 * labels stand under their bars. One animated value, `growth`, is shared by all bars: it runs from
 * 0 to 1 on mount, and again when the owner starts the animation it gets from `runChartAnimation`.
 * Without `isAnimated`, or with reduced motion, the value is set to 1 and the bars stand at full
 * height.
 */
import { useEffect, useImperativeHandle, useState, type Ref } from 'react';
import {
  Animated,
  Easing,
  StyleSheet,
  View,
  type LayoutChangeEvent,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { useReducedMotion } from '@/packages/foundation/hooks/useReducedMotion';
import { testIds } from '@/packages/foundation/testIds';
import { useTheme } from '@/packages/foundation/themes';
import { KRText } from '../KRText/KRText';
import { BarIndicator } from './BarIndicator';

export interface UsagePeriod {
  startDate?: string;
  endDate?: string;
  /** Shares of the bar in per cent, stacked from its base. */
  values: number[];
}

interface UsageChartHandle {
  /** The growth of all bars, for the owner to start once more. */
  runChartAnimation(): Animated.CompositeAnimation;
}

interface UsageChartProps {
  ref?: Ref<UsageChartHandle>;
  data: UsagePeriod[];
  /** One for each value of a bar. */
  colors?: string[];
  isAnimated?: boolean;
  style?: {
    chartContainerStyle?: StyleProp<ViewStyle>;
    timeLabelsTextStyle?: StyleProp<TextStyle>;
  };
  handleLayout?: (event: LayoutChangeEvent) => void;
}

/**
 * The first timing lasts no time and puts the bars back to 0, so that a repeated run starts from
 * the base. The native driver cannot animate `height`, which is why it is off.
 */
const grow = (growth: Animated.Value) =>
  Animated.sequence([
    Animated.timing(growth, { toValue: 0, duration: 0, useNativeDriver: false }),
    Animated.timing(growth, {
      toValue: 1,
      duration: 500,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: false,
    }),
  ]);

/** A bar for each period, over the period's first and last day. */
export function UsageChart({
  ref,
  data,
  colors,
  isAnimated = false,
  style = {},
  handleLayout,
}: UsageChartProps) {
  const { primaryColor, activeColorThree, fillColor } = useTheme().colors;
  // The hook comes first so that it is called whether or not `isAnimated` is set.
  const moves = !useReducedMotion() && isAnimated;
  // Starts at 0 where the bars will grow, so they don't flash at full height before the effect
  // runs.
  const [growth] = useState(() => new Animated.Value(moves ? 0 : 1));

  // The owner has to call `start` on the result. When nothing may move it gets an empty group,
  // which it can start all the same.
  useImperativeHandle(ref, () => ({
    runChartAnimation: () => Animated.parallel(moves ? [grow(growth)] : []),
  }));
  // New `data` doesn't run the growth again; a change of `moves` does. The cleanup ends a running
  // growth before the next one or the unmount.
  useEffect(() => {
    if (!moves) return growth.setValue(1);
    grow(growth).start();
    return () => growth.stopAnimation();
  }, [growth, moves]);

  // A missing or empty date draws nothing.
  const label = (text: string | undefined, testID: string) =>
    !!text && (
      <KRText
        type="primary"
        i18nKey={text}
        style={[styles.label, style.timeLabelsTextStyle]}
        testID={testID}
      />
    );

  return (
    <View onLayout={handleLayout} testID={testIds.usageChartMainView}>
      <View
        style={[styles.chart, style.chartContainerStyle]}
        testID={testIds.usageChartContainerView}
      >
        {data.length > 0 && (
          <>
            <View style={styles.bars} testID={testIds.usageChartColumnsView}>
              {data.map(({ values }, index) => (
                <View key={index} style={styles.column}>
                  <BarIndicator
                    values={values}
                    colors={colors ?? [primaryColor, activeColorThree]}
                    fillColor={fillColor}
                    growth={growth}
                  />
                </View>
              ))}
            </View>
            <View style={styles.labels} testID={testIds.usageChartTimeLabelsContainerView}>
              {data.map(({ startDate, endDate }, index) => (
                <View key={index} style={styles.column} testID={testIds.usageChartTimeLabel}>
                  {label(startDate, testIds.usageChartTimeLabelStartDate)}
                  {label(endDate, testIds.usageChartTimeLabelEndDate)}
                </View>
              ))}
            </View>
          </>
        )}
      </View>
    </View>
  );
}

const row = { flexDirection: 'row', justifyContent: 'space-evenly' } as const;

const styles = StyleSheet.create({
  chart: { paddingTop: 5, paddingBottom: 16 },
  bars: { ...row, alignItems: 'flex-end' },
  labels: { ...row, marginTop: 8 },
  column: { width: 43, flexShrink: 1, alignItems: 'center' },
  // Many bars make narrow columns, and a label then reaches under its neighbours.
  label: { width: 52, fontSize: 14, lineHeight: 18, textAlign: 'center' },
});
