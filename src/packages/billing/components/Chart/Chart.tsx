/*
 * Chooses between the loader, the failure notice, the scrolling chart and nothing at all. The
 * scrolling part starts at the newest bills on the right and remembers its offset, which it hands
 * over when a bar has finished moving so that the list can be scrolled to suit. The bars keep
 * their own selection, so it is lost whenever loading or a failure takes their place.
 */
import { useLayoutEffect, useState, useRef, type ReactNode } from 'react';
import { Dimensions, ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';

import {
  setLoadingConfigObject,
  type ShimmerLoadingConfig,
} from '@/packages/foundation/components/Shimmer/loadingConfig';
import { ShimmerWrapper } from '@/packages/foundation/components/Shimmer/Shimmer';
import { useTheme } from '@/packages/foundation/themes';
import { billingTestIds as ids } from '../../testIds';
import { LoadFailure } from '../shared/LoadFailure';
import { BarChart, type BarChartProps } from './BarChart';
import { handleScrollViewAnimation, onBarAnimationEnd } from './chartMotion';

/**
 * The end of the animation is left out because ScrollingChart needs it for its own scrolling.
 */
interface ChartProps extends Omit<BarChartProps, 'onBarAnimationEnd'> {
  isLoading?: boolean;
  loader?: ReactNode;
  isError?: boolean;
  onTryAgainPress?: () => void;
}

/**
 * Read once when the module loads, so a later change of the window width has no effect. A width of
 * 375 gives (375 - 104.17) / 8, about 33.85.
 */
const gap = (Dimensions.get('window').width - 10.04 - 25.38 - 68.75) / 8;
const placeholder = {
  width: 6.25,
  height: 54.17,
  borderRadius: 6.25,
  marginBottom: 37.5,
  marginRight: gap,
};

export const ChartLoadingConfig: ShimmerLoadingConfig = [
  {
    left: ['row', setLoadingConfigObject('square', 9, undefined, placeholder)],
    style: { paddingLeft: 25.38 },
  },
];

function ScrollingChart({ style, ...chart }: BarChartProps & { style: ViewStyle }) {
  const list = useRef<ScrollView>(null);
  // A ref and not state, so that scrolling does not render the chart again. It is undefined until
  // the first scroll event.
  const offset = useRef<{ x: number; y: number }>(undefined);
  const [hasScrolled, setHasScrolled] = useState(false);
  // A phone that knows the width only later scrolls then.
  useLayoutEffect(() => list.current?.scrollToEnd({ animated: false }), []);
  // The content size also changes when an opening bar widens its margin, not just at the first
  // layout, so the handler is told whether it has scrolled before. The animation handler stands
  // after the spread and cannot be overridden by it.
  return (
    <ScrollView
      ref={list}
      horizontal
      showsHorizontalScrollIndicator={false}
      onContentSizeChange={(width) => {
        // A browser measures what is still hidden as nothing.
        if (width > 0) handleScrollViewAnimation(hasScrolled, setHasScrolled, list);
      }}
      onScroll={({ nativeEvent }) => {
        offset.current = nativeEvent.contentOffset;
      }}
      scrollEventThrottle={16}
      style={[styles.list, style]}
      testID={ids.chartView}
    >
      <BarChart
        {...chart}
        onBarAnimationEnd={(end) => onBarAnimationEnd(offset.current, list, end)}
      />
    </ScrollView>
  );
}

/** The history of bills as a row of bars, each of which opens to its amount. */
export function Chart({ isLoading, loader, isError, onTryAgainPress, ...chart }: ChartProps) {
  // Calls the theme hook before the early returns, so that it runs in every state.
  const ground = { backgroundColor: useTheme().colors.cardBackgroundColorThree };
  // Loading comes before the failure, so a retry shows the loader even while isError is still set.
  if (isLoading) {
    return (
      <View style={ground} testID={ids.ChartLoadingView}>
        {loader ?? (
          <ShimmerWrapper
            isLoading
            loadingConfig={ChartLoadingConfig}
            containerStyle={[styles.loader, ground]}
          />
        )}
      </View>
    );
  }
  if (isError) {
    return (
      <View style={ground} testID={ids.ChartErrorView}>
        <LoadFailure
          text="billing_chart_error_text"
          textButton="billing_chart_error_try_again_button"
          onPress={onTryAgainPress}
          height={177.8}
          iconTop={36}
          testID={ids.ChartErrorScreen}
        />
      </View>
    );
  }
  // Bars mount once there is at least one bill. isLastBarExpanded relies on this, as it is acted
  // on at mounting.
  return chart.data?.length ? <ScrollingChart {...chart} style={ground} /> : null;
}

/**
 * A ScrollView grows by default; 0 keeps the list at the height of its content.
 */
const styles = StyleSheet.create({ list: { flexGrow: 0 }, loader: { marginTop: 75 } });
