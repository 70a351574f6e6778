/*
 * Sets a bold title and a coloured state side by side in a full-width row. The title can shrink,
 * so a long one wraps instead of pushing the state out, and both are aligned at the top, which
 * keeps the state level with the title's first line.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { KRGText } from '@/core/ui/KRGText/KRGText';
import { ContentImportance } from '@/packages/framework/contentImportance';
import { Sticker } from './Sticker';

interface CardHeaderProps {
  /** Catalogue keys or finished texts. */
  title?: string;
  rightText?: string;
  /**
   * Picks the colour behind `rightText`, which is that of Ok if this is left out.
   */
  rightTextType?: ContentImportance;
  style?: StyleProp<ViewStyle>;
}

export const CardHeader = ({
  title,
  rightText,
  rightTextType = ContentImportance.Ok,
  style,
}: CardHeaderProps) => (
  <View style={[styles.row, style]} testID="Billing_Card_Header_Container">
    <KRGText i18nKey={title} bold h6 style={styles.title} testKey="Billing_Card_Header_title" />
    <Sticker text={rightText} type={rightTextType} />
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    justifyContent: 'space-between',
    width: '100%',
  },
  title: { flexShrink: 1, marginRight: 8 },
});
