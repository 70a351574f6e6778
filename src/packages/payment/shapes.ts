/*
 * Shortens the calls that describe loader shapes; a square takes its width and height from the
 * style, while a line and a circle pass their width or diameter as an argument.
 */
import type { DimensionValue, ViewStyle } from 'react-native';

import { setLoadingConfigObject } from '@/packages/foundation/components/Shimmer/loadingConfig';

/** The shapes that the package's loaders are made of. */
export const block = (width: DimensionValue, height: number, style?: ViewStyle) =>
  setLoadingConfigObject('square', 1, undefined, [{ width, height }, style]);

export const line = (width: DimensionValue, height: number, style?: ViewStyle) =>
  setLoadingConfigObject('line', 1, width, [{ height }, style]);

export const circle = (diameter: number, style?: ViewStyle) =>
  setLoadingConfigObject('circle', 1, diameter, style);
