/*
 * Describes the placeholder rows of a loading bill card, from the text bars over a thin dividing
 * line down to the round icons.
 */
import {
  setLoadingConfigObject,
  type ShimmerLoadingConfig,
} from '@/packages/foundation/components/Shimmer/loadingConfig';
import { bar, circle } from '@/packages/foundation/components/Shimmer/shapes';

/**
 * Used on both sides of the last row, so that their icons keep the same top margin.
 */
const icon = { marginTop: 15, borderRadius: 6 };

export const billCardLoadingConfig: ShimmerLoadingConfig = [
  { left: bar(83, 16, { marginTop: 10 }), right: bar(83, 24, { marginTop: 10 }) },
  { left: bar(141, 24, { marginTop: 15 }), right: bar(83, 24, { marginTop: 15 }) },
  { right: bar(91, 16, { marginTop: 15 }) },
  { main: bar('100%', 1, { marginTop: 25 }) },
  {
    left: ['row', setLoadingConfigObject('circle', 4, 32, { ...icon, marginRight: 10 })],
    right: circle(32, { ...icon, alignSelf: 'flex-end' }),
  },
];
