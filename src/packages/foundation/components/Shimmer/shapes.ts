import type { DimensionValue, ViewStyle } from 'react-native';

import { setLoadingConfigObject } from './loadingConfig';

/** A rectangle that stands for a text, a button or a picture. */
export const bar = (width: DimensionValue, height: number, style?: ViewStyle) =>
  setLoadingConfigObject('square', 1, undefined, { width, height, ...style });

/** A disc that stands for an icon or an avatar. */
export const circle = (diameter: number, style?: ViewStyle) =>
  setLoadingConfigObject('circle', 1, diameter, style);
