import type { ViewStyle } from 'react-native';

import {
  setLoadingConfigObject,
  type ShimmerLoadingConfig,
} from '@/packages/foundation/components/Shimmer/loadingConfig';

const lines = (style: ViewStyle, count = 1) => ({
  main: setLoadingConfigObject('square', count, undefined, {
    width: '100%',
    height: 12,
    alignSelf: 'center',
    ...style,
  }),
});

/** The shape of the month and of the two lines under it. */
export const calendarLoadingConfig: ShimmerLoadingConfig = [
  lines({ width: 129, marginTop: 15, marginBottom: 4 }),
  lines({ marginTop: 21 }, 7),
  lines({ width: 129, marginTop: 44, marginBottom: 9 }),
  lines({ width: 202, marginBottom: 32 }),
];

/** The shape of a divider and a button. */
export const bottomLoadingConfig: ShimmerLoadingConfig = [
  lines({ height: 1, marginTop: 16 }),
  lines({ height: 28, marginTop: 24 }),
];
