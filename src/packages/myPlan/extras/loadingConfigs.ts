/*
 * Describes the grey shapes that stand in for the sheet's parts while the offer loads. Configs
 * with bordered boxes are functions of the theme, because their colours differ between light and
 * dark; the rest are constants.
 */
import type { ViewStyle } from 'react-native';

import type { ShimmerLoadingConfig } from '@/packages/foundation/components/Shimmer/loadingConfig';
import { bar } from '@/packages/foundation/components/Shimmer/shapes';
import { Colors, type Theme } from '@/packages/foundation/themes';

/**
 * The frame shared by tabs, options and payment parts; only the height varies.
 */
const box = ({ colors, isDark }: Theme, height: number): ViewStyle => ({
  height,
  borderWidth: 1,
  borderRadius: 6,
  borderColor: isDark ? colors.divider : colors.inActiveColorTwo,
  backgroundColor: isDark ? colors.cardBackgroundColor : Colors.snow,
});

const centred: ViewStyle = { alignSelf: 'center' };

export const titleLoadingConfig: ShimmerLoadingConfig = [
  { main: bar('70%', 24, { marginBottom: 14 }) },
];

/**
 * Same bar as the title, with 28 above it to part it from the section before.
 */
export const optionTitleLoadingConfig: ShimmerLoadingConfig = [
  { main: bar('70%', 24, { marginTop: 28, marginBottom: 14 }) },
];

export const tabLoadingConfig = (theme: Theme): ShimmerLoadingConfig => [
  { main: bar(65, 12, centred), containerStyle: box(theme, 50) },
];

/**
 * 82 is also the least height of an Option with a subtitle, so the tiles should not jump when they
 * replace these boxes.
 */
export const optionsLoadingConfig = (theme: Theme): ShimmerLoadingConfig => [
  {
    main: [bar(72, 16, centred), bar(42, 12, { ...centred, marginTop: 12 })],
    containerStyle: box(theme, 82),
  },
];

export const paymentTitleLoadingConfig: ShimmerLoadingConfig = [
  {
    main: bar('75%', 24),
    right: bar(80, 16),
    containerStyle: { marginTop: 28, marginBottom: 14 },
  },
];

/**
 * The fixed width of 220 stands beside the shared frame in a style array, leaving box unchanged.
 */
export const paymentPartLoadingConfig = (theme: Theme): ShimmerLoadingConfig => [
  {
    main: [bar(48, 32), bar(72, 16, { marginTop: 16 })],
    containerStyle: [box(theme, 126), { width: 220, paddingHorizontal: 16 }],
  },
];

export const dividerLoadingConfig: ShimmerLoadingConfig = [
  { main: bar('100%', 1, { marginVertical: 20 }) },
];

const textLine = (width: '100%' | '82%') => bar(width, 12, { marginBottom: 10 });
const button = bar('100%', 38.4, { marginTop: 12, borderRadius: 6 });

/**
 * The shorter third line makes the bars look like the end of a paragraph, above two buttons.
 */
export const footerLoadingConfig: ShimmerLoadingConfig = [
  { main: [textLine('100%'), textLine('100%')] },
  { main: textLine('82%') },
  { main: [button, button] },
];
