/*
 * Draws a horizontal line one unit high in a theme colour.
 */
import { View } from 'react-native';

import { useThemeColors } from '@/core/theme';

export const LineSeparator = () => (
  <View
    style={{ height: 1, backgroundColor: useThemeColors().borderColorEight }}
    testID="line_separator"
  />
);
