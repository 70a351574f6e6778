/*
 * Holds the place of an add-on's card while its data loads, with a round shape on the left where
 * the icon will be and shimmering lines beside it.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { setLoadingConfigObject } from '@/packages/foundation/components/Shimmer/loadingConfig';
import { circle } from '@/packages/foundation/components/Shimmer/shapes';
import { Shimmer } from '@/packages/foundation/components/Shimmer/Shimmer';
import { Colors, useTheme } from '@/packages/foundation/themes';
import { FrameworkTestKeys } from '../testKeys';

/**
 * Built once for the module, so Shimmer gets the same array on each render instead of a new one.
 */
const loadingConfig = [
  {
    left: circle(32, { marginRight: 17 }),
    main: setLoadingConfigObject('line', 2, '90%', { height: 12, marginVertical: 5 }),
  },
];

/** Stands for the card of an add-on that is loading. */
export function AddonsItemLoading({ containerStyle }: { containerStyle?: StyleProp<ViewStyle> }) {
  const backgroundColor = useTheme().colors.cardBackgroundColor;
  return (
    <View
      style={[styles.card, { backgroundColor }, containerStyle]}
      testID={FrameworkTestKeys.AddonsItemLoadingContainer}
    >
      <Shimmer config={loadingConfig} />
    </View>
  );
}

/**
 * The bottom margin of 16 equals that of AddonsCard, so the distance between cards stays the same
 * when the real ones take over.
 */
const styles = StyleSheet.create({
  card: {
    justifyContent: 'center',
    paddingHorizontal: 16,
    paddingVertical: 15,
    marginBottom: 16,
    borderRadius: 6,
    boxShadow: `0 2px 6px ${Colors.linegrey}`,
  },
});
