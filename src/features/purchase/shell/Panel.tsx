import { View, type ViewProps } from 'react-native';

import { useTheme } from '@/core/theme';
import { layout } from './layout';

export function Panel({ style, ...rest }: ViewProps) {
  const backgroundColor = useTheme().colors.cardBackgroundColor;
  return <View style={[layout.card, { backgroundColor }, style]} {...rest} />;
}
