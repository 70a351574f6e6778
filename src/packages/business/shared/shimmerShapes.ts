/*
 * Builds plain descriptions of placeholder rows for Shimmer, without state or drawing. Sizes of
 * the shapes are set here, while the space around a row comes from the caller.
 */
import type { ViewStyle } from 'react-native';

import type { ShimmerRow } from '@/packages/foundation/components/Shimmer/loadingConfig';
import { bar, circle } from '@/packages/foundation/components/Shimmer/shapes';

/**
 * The line is the bottom border of a container without content, so marginTop falls above it and
 * marginBottom below.
 */
export const separator = (color: string, marginTop = 0, marginBottom = 0): ShimmerRow => ({
  containerStyle: { marginTop, marginBottom, borderBottomWidth: 1, borderColor: color },
});

/** An icon beside two lines of text. */
export const iconRow = (
  size: number,
  containerStyle?: ViewStyle,
  iconStyle?: ViewStyle,
): ShimmerRow => ({
  left: circle(size, { marginRight: 18, ...iconStyle }),
  main: [bar('100%', 12), bar('100%', 12, { marginTop: 10 })],
  containerStyle,
});

/** A row of filter chips. */
export const chipsRow = (count: number, containerStyle?: ViewStyle): ShimmerRow => ({
  main: ['row', { ...bar(88, 35, { borderRadius: 25, marginRight: 12.7 }), count }],
  containerStyle,
});
