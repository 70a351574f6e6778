/*
 * Shimmer settings for a title that is still loading: one entry, 107 wide and 22 high.
 */
import { setLoadingConfigObject, type ShimmerLoadingConfig } from '../Shimmer/loadingConfig';

export { shimmerPlaceholderConfig } from '../Shimmer/loadingConfig';

export const QAMTitleLoadingConfig: ShimmerLoadingConfig = [
  { main: setLoadingConfigObject('square', 1, undefined, { width: 107, height: 22 }) },
];
