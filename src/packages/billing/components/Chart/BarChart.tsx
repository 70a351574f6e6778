/*
 * Holds the state of the bar chart: which bar is open, which was open before, and one animated
 * value that drives the change. The entries become bars in useBars, and a press updates the
 * selection, tells the caller and starts the timing. Bars and labels get their motion from the
 * same progress and selection, so they move together. The end of the animation is reported with
 * the selection and bars it belongs to.
 */
import { useState, useEffect, useEffectEvent, useMemo } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { useFade } from '@/packages/foundation/hooks/useFade';
import { useReducedMotion } from '@/packages/foundation/hooks/useReducedMotion';
import { useCatalogueVersion } from '@/packages/foundation/services/useCatalogueVersion';
import { billingTestIds as ids } from '../../testIds';
import { Bars, type BarsOptions } from './Bars';
import {
  beginsYear,
  getDataFormatted,
  getFormattingConfig,
  type Bar,
  type ChartEntry,
  type FormattingConfig,
} from './chartData';
import {
  getBillAnimatedStyle,
  SELECTION_DURATION,
  type AnimationEnd,
  type Selection,
} from './chartMotion';
import { VerticalLabels, type LabelsOptions } from './VerticalLabels';

export interface BarChartProps extends BarsOptions, LabelsOptions, Partial<FormattingConfig> {
  /** Oldest first. */
  data?: readonly ChartEntry[];
  /** 0 is no bound. */
  minNumberOfBars?: number;
  maxNumberOfBars?: number;
  /** Opens the newest bar at once. */
  isLastBarExpanded?: boolean;
  /** Told of every press on a bar, also of one that closes it. */
  onActiveIndexChange?: (
    index: number,
    duration: number,
    data: readonly ChartEntry[],
    bars: Bar[],
  ) => void;
  onBarAnimationEnd?: (end: AnimationEnd) => void;
  /** Told which bar is open, at first and after every change. */
  getCurentActiveIndex?: (index?: number) => void;
}

/**
 * Stands in for missing data in the callbacks and in the check for negative values; useBars still
 * gets the raw prop.
 */
const NO_BILLS: ChartEntry[] = [];

function useBars({
  data,
  minNumberOfBars = 12,
  maxNumberOfBars = 24,
  isStartDateBillDate = false,
  getTimePeriod,
  getYear,
  getMonth,
  getShortMonth,
  getMonthNumber,
}: BarChartProps) {
  const language = useCatalogueVersion();
  // Keeps its identity until a formatter or the language changes, so a press does not format all
  // the bars again. A formatter written inline by the caller is new in each render and defeats
  // this.
  const config = useMemo(
    () => ({
      ...getFormattingConfig(
        isStartDateBillDate,
        getTimePeriod,
        getYear,
        getMonth,
        getShortMonth,
        getMonthNumber,
      ),
      // The same formatters write other months in another language.
      language,
    }),
    [
      isStartDateBillDate,
      getTimePeriod,
      getYear,
      getMonth,
      getShortMonth,
      getMonthNumber,
      language,
    ],
  );
  return useMemo(
    () => getDataFormatted(data, minNumberOfBars, maxNumberOfBars, config),
    [data, minNumberOfBars, maxNumberOfBars, config],
  );
}

/** The bars with their months; it knows which one is open. */
export function BarChart(props: BarChartProps) {
  const { data = NO_BILLS, isLastBarExpanded } = props;
  const bars = useBars(props);
  const [selection, setSelection] = useState<Selection>({});
  // Created once by the initialiser. A new value in each render would lose the progress of a
  // running animation.
  const [progress] = useState(() => new Animated.Value(0));
  const entry = useFade(0, 1, { duration: 300, delay: 400 });
  const isReduced = useReducedMotion();
  const { currentActiveIndex: activeIndex, previousActiveIndex } = selection;

  // Toggles a bar. With 8 open, a press on 11 gives current 11 and previous 8; a second press on
  // 11 gives current undefined and previous 11, and the progress runs back to 0.
  function press(index: number) {
    const next = {
      currentActiveIndex: index === activeIndex ? undefined : index,
      previousActiveIndex: activeIndex,
    };
    const isOpening = next.currentActiveIndex !== undefined;
    setSelection(next);
    props.onActiveIndexChange?.(index, SELECTION_DURATION, data, bars);
    // Progress is at 1, or on its way there, while a bar is open. Without the reset, a switch to
    // another bar would have little or nothing to animate.
    if (isOpening && activeIndex !== undefined) progress.setValue(0);
    // Reduced motion shortens the duration to 0 but still runs the timing, so the end is reported
    // as well. The native driver stays off because it cannot animate margins. A press that
    // interrupts a running animation makes that one report finished as false.
    Animated.timing(progress, {
      toValue: isOpening ? 1 : 0,
      duration: isReduced ? 0 : SELECTION_DURATION,
      useNativeDriver: false,
    }).start(({ finished }) =>
      props.onBarAnimationEnd?.({ finished, ...next, data, barsData: bars }),
    );
  }

  // Reads the props and bars of the moment the timer fires. The length check keeps an empty chart
  // from pressing index -1.
  const openNewest = useEffectEvent(() => {
    if (isLastBarExpanded && bars.length > 0) press(bars.length - 1);
  });
  // Runs on mount, so bars that arrive later do not open by themselves. The cleanup matters
  // because a press toggles: if the effect ran twice, a second timer would close the bar again.
  useEffect(() => {
    const timer = setTimeout(openNewest);
    return () => clearTimeout(timer);
  }, []);

  // As an effect event it lets the caller pass a new function in each render without being told
  // again. The void keeps the caller's return value from being taken for an effect cleanup.
  const tellActiveIndex = useEffectEvent(
    (index?: number) => void props.getCurentActiveIndex?.(index),
  );
  useEffect(() => tellActiveIndex(activeIndex), [activeIndex]);

  const row = {
    bars,
    activeIndex,
    onPress: press,
    // Asks about the following bar, since the margin lies to the right of this one and a new year
    // there needs more room.
    motionOf: (index: number) =>
      getBillAnimatedStyle(
        progress,
        index > 0 && beginsYear(bars, index + 1),
        index,
        activeIndex,
        previousActiveIndex,
      ),
  };
  // Slides the chart in from 75 to the left; halfway through it stands at -37.5. The hidden
  // overflow of the container clips what sticks out.
  const translateX = entry.interpolate({ inputRange: [0, 1], outputRange: [-75, 0] });
  return (
    <View style={styles.chart} testID={ids.BarChartView}>
      <Animated.View style={{ transform: [{ translateX }] }} testID={ids.BarChartAnimatedView}>
        <Bars {...props} {...row} hasNegtiveValues={data.some(({ value = 0 }) => value < 0)} />
        <View testID={ids.BarChartVerticalLabelsView}>
          <VerticalLabels {...props} {...row} />
        </View>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({ chart: { paddingHorizontal: 10, overflow: 'hidden' } });
