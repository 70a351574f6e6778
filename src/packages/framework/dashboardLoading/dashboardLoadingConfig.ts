import { Dimensions, type DimensionValue, type ViewStyle } from 'react-native';

import {
  setLoadingConfigObject,
  type ShimmerLoadingConfig,
} from '@/packages/foundation/components/Shimmer/loadingConfig';

const { width, height } = Dimensions.get('window');

const lineGap = 0.01 * height;
export const rowGap = 0.015 * height;

export const circle = setLoadingConfigObject('circle', 1, 0.08 * width, {
  marginRight: 0.03 * width,
});
const line = (length: DimensionValue, style?: ViewStyle) =>
  setLoadingConfigObject('line', 1, length, { height: 0.017 * height, ...style });
const lines = (count: number) =>
  setLoadingConfigObject('line', count, '100%', { height: 0.017 * height, marginBottom: lineGap });

// The sides of a row are as wide as their shapes, so a share of the row belongs into its middle.
const atRight: ViewStyle = { alignSelf: 'flex-end' };

/** What stands in the dashboard's cards while they load, by the kind of card. */
export const dashboardLoadingConfig = {
  mainCardsLoadingConfig: [
    {
      left: circle,
      main: line(0.4 * width),
      right: line(0.2 * width),
      style: { marginBottom: rowGap },
    },
    { main: lines(3), style: { marginBottom: rowGap - lineGap } },
    { main: line('40%') },
  ],
  secCardsLoadingConfig: [
    { left: circle, main: line('60%', atRight), style: { marginBottom: rowGap } },
    { main: lines(5) },
  ],
  adCardsLoadingConfig: [
    { left: circle, main: line('50%', atRight), style: { marginBottom: rowGap } },
    { main: line('100%') },
  ],
} satisfies Record<string, ShimmerLoadingConfig>;

/** Nothing: the cards of the discover section stay empty until they have loaded. */
export const discoverCardLoadingConfig: ShimmerLoadingConfig = [{}];

export const lastUpdatedLoadingConfig: ShimmerLoadingConfig = [{ main: line('100%') }];
