import { View, type StyleProp, type ViewStyle } from 'react-native';

import { useTheme } from '@/core/theme';

/** The line between the blocks of a card. */
export function DividerLine({ style }: { style?: StyleProp<ViewStyle> }) {
  const backgroundColor = useTheme().colors.fillColor;
  return (
    <View style={[{ width: '100%', height: 1, backgroundColor }, style]} testID="Divider_Line" />
  );
}
