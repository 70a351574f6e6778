import type { DimensionValue, StyleProp, ViewStyle } from 'react-native';

export interface ShimmerShape {
  type: 'circle' | 'line' | 'square';
  /** How many copies are drawn, one after the other. */
  count: number;
  /** The diameter of a circle, the width of a line. */
  dimension?: DimensionValue;
  style?: StyleProp<ViewStyle>;
}

/** One shape, or several after an optional direction; without one they are stacked. */
export type ShimmerSide = ShimmerShape | ('row' | 'column' | ShimmerShape | null)[] | null;

export interface ShimmerRow {
  left?: ShimmerSide;
  /** Takes the width that the other two leave. */
  main?: ShimmerSide;
  right?: ShimmerSide;
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The shape of content to come, row by row. */
export type ShimmerLoadingConfig = ShimmerRow[];

export interface ShimmerOptions {
  autoRun?: boolean;
  /** How long one sweep takes and the pause before it, in milliseconds. */
  duration?: number;
  delay?: number;
  /** The colours of the edges and the middle of the sweep, in place of the theme's. */
  shimmerColors?: [string, string, string];
}

export const setLoadingConfigObject = (
  type: ShimmerShape['type'],
  count: number,
  dimension?: DimensionValue,
  style?: StyleProp<ViewStyle>,
): ShimmerShape => ({ type, count, dimension, style });

/** The timing that all loaders share. */
export const shimmerPlaceholderConfig: ShimmerOptions = {
  autoRun: true,
  duration: 600,
  delay: 300,
};
