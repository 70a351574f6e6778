/*
 * Draws three placeholder cards in a row, each a panel with two shimmering lines and a circle. A
 * name such as `firstLine` picks both the wrapper's style and the shimmer's configuration, so the
 * keys of `shapes` and `styles` have to match. Other props go straight on to each `Shimmer`.
 */
import { Dimensions, StyleSheet, View } from 'react-native';

import type { ShimmerOptions } from '@/packages/foundation/components/Shimmer/loadingConfig';
import { bar, circle } from '@/packages/foundation/components/Shimmer/shapes';
import { Shimmer } from '@/packages/foundation/components/Shimmer/Shimmer';
import { Metrics, useTheme } from '@/packages/foundation/themes';

/**
 * Read once, when the module loads; the bars do not follow a later change of window size.
 */
const { height } = Dimensions.get('window');

/**
 * `gap` is a share of the window height. At a height of 800, `line(0.01)` gives a bar of 9.6 with
 * a margin of 8 below it, and `line(0.015)` a margin of 12.
 */
const line = (gap: number) => [
  {
    main: bar('100%', 0.012 * height, { borderRadius: 0, marginBottom: gap * height }),
  },
];

const CIRCLE = 47;

const shapes = {
  firstLine: line(0.01),
  secondLine: line(0.015),
  circle: [{ main: circle(CIRCLE) }],
};

export interface LoadingProps {
  /**
   * Replaces the default shapes as a whole, without merging, so it has to bring all three names.
   */
  subTrayCardsLoadingConfig?: typeof shapes;
  shimmerPlaceholderConfig?: ShimmerOptions;
}

/** Three cards that stand for those to come. */
export function Loading({ subTrayCardsLoadingConfig = shapes, ...options }: LoadingProps) {
  const backgroundColor = useTheme().colors.backgroundColorThree;
  const shape = (name: keyof typeof shapes, testID: string) => (
    <View style={styles[name]} testID={testID}>
      <Shimmer config={subTrayCardsLoadingConfig[name]} {...options} />
    </View>
  );
  return (
    <View style={styles.row}>
      {[0, 1, 2].map((card) => (
        <View key={card} style={styles.cell} testID="trayLoadingCardView">
          <View style={[styles.panel, { backgroundColor }]} testID="trayLoadingCardMainView">
            {shape('firstLine', 'trayLoadingCardFirstLineView')}
            {shape('secondLine', 'trayLoadingCardSecondLineView')}
            {shape('circle', 'trayLoadingCardCircleView')}
          </View>
        </View>
      ))}
    </View>
  );
}

/**
 * The cell has the size and margin of a real card. The panel takes 25 + 142 = 167 of its 182,
 * which leaves 15 free below.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  cell: { height: 182, width: Metrics.galleryCardWidth, marginRight: Metrics.galleryCardMargin },
  panel: { height: 142, marginTop: 25, paddingTop: 20, borderRadius: 6, alignItems: 'center' },
  firstLine: { width: 105 },
  secondLine: { width: 86 },
  circle: { width: CIRCLE },
});
