import type { StyleProp, ViewStyle } from 'react-native';

import {
  setLoadingConfigObject,
  shimmerPlaceholderConfig,
  type ShimmerLoadingConfig,
} from '../Shimmer/loadingConfig';

export { shimmerPlaceholderConfig };

/** The shape of one line of the header. */
export const headerLoadingConfig = (style?: StyleProp<ViewStyle>): ShimmerLoadingConfig => [
  { main: setLoadingConfigObject('square', 1, undefined, style) },
];
