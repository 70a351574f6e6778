/*
 * Draws a shimmering placeholder inside the same card frame that a plan uses. MyPlanCardLoading
 * reads the theme, loadingConfig turns it into a list of rows from top to bottom, and Shimmer
 * draws that list.
 */
import { useWindowDimensions, View } from 'react-native';

import type {
  ShimmerLoadingConfig,
  ShimmerRow,
} from '@/packages/foundation/components/Shimmer/loadingConfig';
import { bar } from '@/packages/foundation/components/Shimmer/shapes';
import { Shimmer } from '@/packages/foundation/components/Shimmer/Shimmer';
import { useTheme, type Theme } from '@/packages/foundation/themes';
import { useCommonStyles } from '../styles';
import { FrameworkTestKeys } from '../testKeys';

/**
 * Needs no theme colour, so it is built once. The same object stands in the list three times, so a
 * change made to it would show in all three rows.
 */
const usageRow: ShimmerRow = {
  left: bar(38, 38, { borderRadius: 6.2, marginRight: 20 }),
  main: [bar('100%', 14), bar('100%', 8, { marginTop: 12 })],
  containerStyle: { marginVertical: 14 },
};

/** The shape of a plan card. */
export function loadingConfig({ colors }: Theme): ShimmerLoadingConfig {
  // A row without bars, of which only the bottom border shows. It is built for each call because
  // the border colour comes from the theme.
  const separator = {
    containerStyle: {
      marginVertical: 12,
      borderBottomWidth: 1,
      borderColor: colors.borderColorSix,
    },
  };
  return [
    { left: bar(80, 14) },
    { left: bar(180, 28, { marginTop: 16, marginBottom: 6 }) },
    separator,
    usageRow,
    usageRow,
    usageRow,
    separator,
    { left: bar(57, 14), right: bar(90, 22), containerStyle: { marginTop: 8 } },
  ];
}

/** Stands for a plan card while it loads. */
export function MyPlanCardLoading() {
  // The placeholder is as tall as the window whatever its rows add up to, and follows the window
  // when its size changes.
  const { height } = useWindowDimensions();
  return (
    <View
      aria-busy
      style={[useCommonStyles().card, { height, padding: 16 }]}
      testID={FrameworkTestKeys.MyPlanCardLoading}
    >
      <Shimmer config={loadingConfig(useTheme())} />
    </View>
  );
}
