/*
 * Draws placeholders while the running bill loads: an upper block, a dividing line and a lower
 * block, each a Shimmer with its own configuration. The blocks sit in padded views, while the line
 * stands outside them.
 */
import { View, type ViewStyle } from 'react-native';

import {
  setLoadingConfigObject,
  type ShimmerLoadingConfig,
} from '@/packages/foundation/components/Shimmer/loadingConfig';
import { bar, circle } from '@/packages/foundation/components/Shimmer/shapes';
import { Shimmer } from '@/packages/foundation/components/Shimmer/Shimmer';

export const currentBillCardUpperSectionLoadingConfig: ShimmerLoadingConfig = [
  { left: bar(80, 16, { marginBottom: 8 }) },
  { left: bar(80, 16, { marginBottom: 16 }) },
  { left: bar(162, 24, { marginBottom: 29 }) },
];

/**
 * Must stay outside the inset views: its 100% is then the full width, as with the divider of the
 * loaded card.
 */
export const currentBillCardMiddleSectionLoadingConfig: ShimmerLoadingConfig = [
  { main: bar('100%', 1) },
];

/**
 * One row with a bar at either end, used twice below. The equal bottom margins of 20 keep both
 * sides the same height.
 */
const charge = {
  left: bar(175, 16, { marginBottom: 20 }),
  right: bar(49, 16, { marginBottom: 20, marginRight: 5 }),
};

export const currentBillCardLowerSectionLoadingConfig: ShimmerLoadingConfig = [
  { left: bar(221, 16, { marginTop: 16, marginBottom: 20 }) },
  charge,
  charge,
  { left: bar(221, 16, { marginBottom: 20 }) },
  {
    left: ['row', setLoadingConfigObject('circle', 4, 32, { marginRight: 8, borderRadius: 6 })],
    right: circle(32, { marginRight: 2 }),
  },
];

const inset: ViewStyle = { width: '100%', paddingHorizontal: 16.6, overflow: 'hidden' };

/** The shape of a card of the running bill. */
export const CurrentBillCardLoader = () => (
  <>
    <View style={inset}>
      <Shimmer config={currentBillCardUpperSectionLoadingConfig} />
    </View>
    <Shimmer config={currentBillCardMiddleSectionLoadingConfig} />
    <View style={inset}>
      <Shimmer config={currentBillCardLowerSectionLoadingConfig} />
    </View>
  </>
);
