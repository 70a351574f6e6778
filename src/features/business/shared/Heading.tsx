import { View, type StyleProp, type ViewStyle } from 'react-native';

import { KRGText } from '@/core/ui/KRGText/KRGText';

/** The title of a section of a business screen. */
export const Heading = ({ title, style }: { title: string; style?: StyleProp<ViewStyle> }) => (
  <View accessible role="heading" style={style}>
    <KRGText i18nKey={title} QMA12H3Bold />
  </View>
);
