/*
 * Lays out the loading state of a product card from three shimmer blocks: a header row, two equal
 * columns of detail and a footer line.
 */
import { StyleSheet, View } from 'react-native';

import type { ShimmerRow } from '@/packages/foundation/components/Shimmer/loadingConfig';
import { Shimmer } from '@/packages/foundation/components/Shimmer/Shimmer';

/**
 * The const assertion keeps 'circle' a literal type, which the ShimmerRow annotations below need.
 */
const circle = (dimension: number) =>
  ({ type: 'circle', count: 1, dimension, style: { marginRight: 8 } }) as const;
const line = {
  type: 'line',
  count: 1,
  dimension: '100%',
  style: { height: 24, borderRadius: 4 },
} as const;

const header: ShimmerRow[] = [{ left: circle(56), main: line }];
/**
 * Used once per column: a small circle with a line, then a line alone 8 below.
 */
const detail: ShimmerRow[] = [
  { left: circle(32), main: line },
  { main: line, containerStyle: { marginTop: 8 } },
];
const footer: ShimmerRow[] = [{ main: line }];

/** The inside of a card that is on its way. */
export const ProductSelectorShimmer = () => (
  <>
    <Shimmer config={header} />
    <View style={styles.details}>
      {[0, 1].map((column) => (
        <View key={column} style={styles.detail}>
          <Shimmer config={detail} />
        </View>
      ))}
    </View>
    <Shimmer config={footer} />
  </>
);

/**
 * With flex 1 on both, the columns share the width left by the gap of 16.
 */
const styles = StyleSheet.create({
  details: { flexDirection: 'row', gap: 16 },
  detail: { flex: 1 },
});
