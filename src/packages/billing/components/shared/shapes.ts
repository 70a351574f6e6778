/*
 * Builds loader shapes through setLoadingConfigObject. In square and line the given style is
 * spread last, so it can override the preset sizes.
 */
import type { DimensionValue, ViewStyle } from 'react-native';

import { setLoadingConfigObject } from '@/packages/foundation/components/Shimmer/loadingConfig';

/** The shapes that the package's loaders are made of. */
export const square = (width: DimensionValue, height: number, style?: ViewStyle) =>
  setLoadingConfigObject('square', 1, undefined, { width, height, ...style });

export const line = (style?: ViewStyle) =>
  setLoadingConfigObject('line', 1, '100%', { height: 1, ...style });

/**
 * Here the style is passed on as given, with no defaults.
 */
export const icons = (count: number, style?: ViewStyle) =>
  setLoadingConfigObject('circle', count, 32, style);
