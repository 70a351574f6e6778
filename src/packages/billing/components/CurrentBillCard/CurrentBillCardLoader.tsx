import { View, type ViewStyle } from 'react-native';

import type { ShimmerLoadingConfig } from '@/packages/foundation/components/Shimmer/loadingConfig';
import { Shimmer } from '@/packages/foundation/components/Shimmer/Shimmer';
import { icons, line, square } from '../shared/shapes';

export const currentBillCardUpperSectionLoadingConfig: ShimmerLoadingConfig = [
  { left: square(80, 16, { marginBottom: 8 }) },
  { left: square(80, 16, { marginBottom: 16 }) },
  { left: square(162, 24, { marginBottom: 29 }) },
];

export const currentBillCardMiddleSectionLoadingConfig: ShimmerLoadingConfig = [{ main: line() }];

const charge = {
  left: square(175, 16, { marginBottom: 20 }),
  right: square(49, 16, { marginBottom: 20, marginRight: 5 }),
};

export const currentBillCardLowerSectionLoadingConfig: ShimmerLoadingConfig = [
  { left: square(221, 16, { marginTop: 16, marginBottom: 20 }) },
  charge,
  charge,
  { left: square(221, 16, { marginBottom: 20 }) },
  {
    left: ['row', icons(4, { marginRight: 8, borderRadius: 6 })],
    right: icons(1, { marginRight: 2 }),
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
