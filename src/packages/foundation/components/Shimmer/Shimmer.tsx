/*
 * Turns a loading config into rows of placeholders. Each entry gives a row with a left, a main and
 * a right part; a part holds one shape or a list of them, and each shape is drawn as many times as
 * its `count` says. The theme colours the band unless the options bring colours of their own.
 * `ShimmerWrapper` puts such a loader on a card's ground for as long as something is loading.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { useReducedMotion } from '@/packages/foundation/hooks/useReducedMotion';
import { testIds } from '@/packages/foundation/testIds';
import { useTheme } from '@/packages/foundation/themes';
import {
  shimmerPlaceholderConfig as sharedOptions,
  type ShimmerLoadingConfig,
  type ShimmerOptions,
  type ShimmerShape,
  type ShimmerSide,
} from './loadingConfig';
import { ShimmerPlaceholder } from './ShimmerPlaceholder';

const row: ViewStyle = { flexDirection: 'row', alignItems: 'center', overflow: 'hidden' };
const wide: ViewStyle = { width: '100%' };
const growing: ViewStyle = { flex: 1 };

/**
 * The order in each list decides which size wins. A circle's own style overrides the size from
 * `dimension`, while a line's `dimension` overrides the width in its style. Any other type is
 * sized by its style alone.
 */
function shapeStyle({ type, dimension, style }: ShimmerShape): StyleProp<ViewStyle> {
  if (type === 'circle') {
    // Only a number can be halved: 48 gives 24. A percentage or a missing dimension leaves the
    // radius to the style.
    const radius = typeof dimension === 'number' ? dimension / 2 : undefined;
    return [{ width: dimension, height: dimension, borderRadius: radius }, style];
  }
  return type === 'line' ? [style, { width: dimension }] : style;
}

interface ShimmerProps {
  config?: ShimmerLoadingConfig;
  /**
   * Replaces the shared options as a whole. One left out here gets the default in `Shimmer`, not
   * the shared value.
   */
  shimmerPlaceholderConfig?: ShimmerOptions;
}

/** Draws the shape of content to come, with a light band sweeping across it. */
export function Shimmer({ config = [], shimmerPlaceholderConfig = sharedOptions }: ShimmerProps) {
  const { shimmerEdgesColor, shimmerCenterColor } = useTheme().colors;
  // Where reduced motion is asked for, the placeholders stay still whatever `autoRun` says.
  const isReduced = useReducedMotion();
  const {
    autoRun = false,
    duration = 600,
    delay = 0,
    shimmerColors = [shimmerEdgesColor, shimmerCenterColor, shimmerEdgesColor] as const,
  } = shimmerPlaceholderConfig;

  // The copy number completes the key: the second copy of a lone shape on the left of the first
  // entry is `0-left-0-1`.
  const drawShape = (shape: ShimmerShape, key: string) =>
    Array.from({ length: shape.count }, (_, copy) => (
      <ShimmerPlaceholder
        key={`${key}-${copy}`}
        style={shapeStyle(shape)}
        colors={shimmerColors}
        isRunning={autoRun && !isReduced}
        duration={duration}
        delay={delay}
      />
    ));

  // A lone shape goes straight into its part of the row; a list gets a View of its own to carry
  // the direction.
  const drawSide = (side: ShimmerSide | undefined, key: string) => {
    if (!Array.isArray(side)) return side && drawShape(side, `${key}-0`);
    // A string at the head of the list is its direction, as in `['row', line, line]`; without one
    // the shapes stack in a column. The map below passes over strings and empty places.
    const [first] = side;
    return (
      <View
        style={{ flexDirection: typeof first === 'string' ? first : 'column' }}
        testID={testIds.shimmerShapeView}
      >
        {side.map(
          (shape, k) => typeof shape !== 'string' && shape && drawShape(shape, `${key}-${k}`),
        )}
      </View>
    );
  };

  // The main part grows into the width that the left and right ones leave. An empty config draws
  // nothing.
  return config.map(({ left, main, right, style, containerStyle }, i) => (
    <View key={`Config-Shape-${i}`} style={[row, containerStyle]} testID={testIds.shimmerContainer}>
      <View style={[row, wide, style]} testID={testIds.shimmerContainer2}>
        <View testID={testIds.shimmerShapeLeft}>{drawSide(left, `${i}-left`)}</View>
        <View testID={testIds.shimmerShapeMain} style={growing}>
          {drawSide(main, `${i}-main`)}
        </View>
        <View testID={testIds.shimmerShapeRight}>{drawSide(right, `${i}-right`)}</View>
      </View>
    </View>
  ));
}

interface ShimmerWrapperProps {
  isLoading?: boolean;
  loadingConfig: ShimmerLoadingConfig;
  /**
   * When it is undefined, the default of `Shimmer` applies and the shared options are used.
   */
  shimmerPlaceholderConfig?: ShimmerOptions;
  containerStyle?: StyleProp<ViewStyle>;
}

/** A loader on the ground of a card, drawn only while loading. */
export function ShimmerWrapper({
  isLoading,
  loadingConfig,
  shimmerPlaceholderConfig,
  containerStyle,
}: ShimmerWrapperProps) {
  // Read before `isLoading` is looked at, because a hook has to run on every render.
  const { cardBackgroundColor } = useTheme().colors;
  return (
    isLoading && (
      <View
        style={[{ backgroundColor: cardBackgroundColor }, containerStyle]}
        testID={testIds.shimmerWrapperView}
      >
        <Shimmer config={loadingConfig} shimmerPlaceholderConfig={shimmerPlaceholderConfig} />
      </View>
    )
  );
}
