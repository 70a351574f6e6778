import type { ViewStyle } from 'react-native';

import type { Theme } from '@/packages/foundation/themes';

/** A dark card may have the colour of its ground, on which no shadow shows. */
export const cardEdge = ({ isDark, colors }: Theme): ViewStyle | undefined =>
  isDark ? { borderWidth: 1, borderColor: colors.horizontalLineColor } : undefined;
