/*
 * Draws two placeholder cards while products load, using the card style and width from `cardSize`
 * so that the layout hardly shifts when real cards arrive. The shapes are built once at module
 * load from two small helpers, and each card stacks a header, two detail halves and a button bar.
 */
import { StyleSheet, View } from 'react-native';

import { Metrics, useTheme } from '@/core/theme';
import {
  setLoadingConfigObject,
  type ShimmerLoadingConfig,
} from '@/packages/foundation/components/Shimmer/loadingConfig';
import { Shimmer } from '@/packages/foundation/components/Shimmer/Shimmer';
import { testIDs } from '../testIDs';
import { CARD_GAP, cardStyle, useCardWidth } from './cardSize';

const circle = (size: number) => setLoadingConfigObject('circle', 1, size, { marginRight: 8 });
const bars = (count: number, width: number | `${number}%`, height: number) =>
  setLoadingConfigObject('line', count, width, { height, borderRadius: 4, marginVertical: 4 });

/**
 * Exported so that other code can show the same placeholder for one detail column.
 */
export const detailShapes: ShimmerLoadingConfig = [
  { left: circle(Metrics.icons.small), main: bars(2, '85%', 14) },
];

const headerShapes: ShimmerLoadingConfig = [
  { left: circle(Metrics.images.large), main: bars(1, '70%', 24) },
];
const buttonShapes: ShimmerLoadingConfig = [{ main: bars(1, '100%', 36) }];

/** Two cards in the shape of those to come. */
export function ProductSelectorShimmer({ shouldStretch }: { shouldStretch?: boolean }) {
  // Both values come from hooks, so the card follows a change of theme or window size.
  const card = [cardStyle(useTheme()), { width: useCardWidth(shouldStretch) }];
  // In a row the two cards are wider than the window: at a width of 400 they take 300 + 10 + 300.
  // The row style therefore hides what overflows.
  return (
    <View style={shouldStretch ? styles.column : styles.row}>
      {[0, 1].map((key) => (
        <View key={key} style={card} testID={testIDs.productSelectorShimmerContainer}>
          <Shimmer config={headerShapes} />
          <View style={styles.halves}>
            {[0, 1].map((half) => (
              <View key={half} style={styles.half}>
                <Shimmer config={detailShapes} />
              </View>
            ))}
          </View>
          <Shimmer config={buttonShapes} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: CARD_GAP,
    paddingLeft: Metrics.QMA12.horizontalMargin,
    overflow: 'hidden',
  },
  column: { alignItems: 'center', gap: CARD_GAP },
  halves: { flexDirection: 'row' },
  half: { flex: 1 },
});
