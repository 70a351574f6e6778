/*
 * Draws a still layout of shimmering shapes in the arrangement of the extras sheet: a title, two
 * tabs, three options, the payment part, a divider and the footer. The shapes come from the shared
 * loading configs, some fixed and some made from the theme. This code only repeats them and sets
 * the space around them.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native';

import type { ShimmerLoadingConfig } from '@/packages/foundation/components/Shimmer/loadingConfig';
import { Shimmer } from '@/packages/foundation/components/Shimmer/Shimmer';
import { useTheme } from '@/packages/foundation/themes';
import { FrameworkTestKeys } from '../testKeys';
import {
  dividerLoadingConfig,
  footerLoadingConfig,
  optionsLoadingConfig,
  optionTitleLoadingConfig,
  paymentPartLoadingConfig,
  paymentTitleLoadingConfig,
  tabLoadingConfig,
  titleLoadingConfig,
} from './loadingConfigs';

/**
 * Repeats one shape, with the style on a wrapper around each copy. All copies share the same
 * config object, and positions serve as keys because the count does not change between renders.
 */
const copies = (count: number, config: ShimmerLoadingConfig, style?: ViewStyle) =>
  Array.from({ length: count }, (_, index) => (
    <View key={index} style={style}>
      <Shimmer config={config} />
    </View>
  ));

/** The shape of the extras sheet while the offer loads. */
export function ExtraLoadingScreen() {
  const theme = useTheme();
  // Tabs and options get the share style and divide the width equally; the two payment parts go
  // without it and are not stretched. The divider stands outside the inset views, so it is not
  // held in by their side margins of 21.
  return (
    <View aria-busy style={styles.screen}>
      <View
        style={[styles.inset, styles.choices]}
        testID={FrameworkTestKeys.ExtraLoadingContainerStyle}
      >
        <Shimmer config={titleLoadingConfig} />
        <View style={styles.row} testID={FrameworkTestKeys.ExtraLoadingTabs}>
          {copies(2, tabLoadingConfig(theme), styles.share)}
        </View>
        <Shimmer config={optionTitleLoadingConfig} />
        <View style={styles.row} testID={FrameworkTestKeys.ExtraLoadingOptions}>
          {copies(3, optionsLoadingConfig(theme), styles.share)}
        </View>
        <Shimmer config={paymentTitleLoadingConfig} />
        <View style={styles.row}>{copies(2, paymentPartLoadingConfig(theme))}</View>
      </View>
      <Shimmer config={dividerLoadingConfig} />
      <View style={styles.inset}>
        <Shimmer config={footerLoadingConfig} />
      </View>
    </View>
  );
}

/**
 * The screen may shrink below the height of its shapes, and what no longer fits is cut off at its
 * edge instead of being drawn over what lies around it.
 */
const styles = StyleSheet.create({
  screen: { flexShrink: 1, overflow: 'hidden' },
  inset: { marginHorizontal: 21 },
  choices: { marginTop: 29 },
  row: { flexDirection: 'row', gap: 10 },
  share: { flex: 1 },
});
