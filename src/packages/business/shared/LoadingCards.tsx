/*
 * Repeats one shimmer shape inside the shared card style, once for each expected card.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native';

import type { ShimmerLoadingConfig } from '@/packages/foundation/components/Shimmer/loadingConfig';
import { Shimmer } from '@/packages/foundation/components/Shimmer/Shimmer';
import { useTheme } from '@/packages/foundation/themes';
import { sharedStyles } from '../styles';

interface LoadingCardsProps {
  config: ShimmerLoadingConfig;
  /**
   * With 0 the result is an empty array and nothing is drawn.
   */
  count?: number;
  /**
   * Comes last, so it can replace the bottom margin of 16.
   */
  style?: StyleProp<ViewStyle>;
}

/** Cards of one shape, in the place of those that are loading. */
export function LoadingCards({ config, count = 1, style }: LoadingCardsProps) {
  const { card } = sharedStyles(useTheme());
  // The cards are all alike and never reordered, so the index is enough as a key.
  return Array.from({ length: count }, (_, index) => (
    <View key={index} style={[card, { marginBottom: 16 }, style]}>
      <Shimmer config={config} />
    </View>
  ));
}
