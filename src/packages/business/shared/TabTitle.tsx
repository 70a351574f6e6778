import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { KRText, type KRTextProps } from '@/packages/foundation/components/KRText/KRText';
import { Fonts, useTheme } from '@/packages/foundation/themes';

interface TabTitleProps {
  /** Catalogue key. */
  title?: string;
  placeHolders?: KRTextProps['placeHolders'];
  /** Stands at the other end of the row, or under a title that leaves it no room. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  testID?: string;
  textTestID?: string;
}

/** The large heading of a tab or a section. */
export function TabTitle({
  title,
  placeHolders,
  children,
  style,
  textStyle,
  testID,
  textTestID,
}: TabTitleProps) {
  const color = useTheme().colors.headerColor;
  return (
    <View style={[styles.row, style]} testID={testID}>
      <View accessible role="heading" style={styles.heading}>
        <KRText
          i18nKey={title}
          placeHolders={placeHolders}
          style={[styles.title, { color }, textStyle]}
          testID={textTestID}
        />
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 12,
    minHeight: 44,
    marginTop: 14,
  },
  heading: { flexShrink: 1 },
  title: { ...Fonts.type.bold, fontSize: 25, lineHeight: 32 },
});
