import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Colors } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import type { ContentImportance } from '@/packages/framework/contentImportance';
import { ImportancePalette } from './importancePalette';

interface StickerProps {
  /** Catalogue key or finished text. */
  text?: string;
  type: ContentImportance;
  style?: StyleProp<ViewStyle>;
}

/** A state in a few words, on the colour of its importance. */
export const Sticker = ({ text, type, style }: StickerProps) => (
  <View
    style={[styles.pill, { backgroundColor: ImportancePalette[type] }, style]}
    testID="Sticker_Container"
  >
    <KRGText
      i18nKey={text}
      regular
      color={Colors.white}
      textAlign="center"
      testKey="Sticker_Text"
    />
  </View>
);

const styles = StyleSheet.create({
  pill: {
    // A state with a date in it takes a second line on most phones.
    minHeight: 24,
    maxWidth: '75%',
    borderRadius: 50,
    paddingHorizontal: 17,
    paddingVertical: 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
