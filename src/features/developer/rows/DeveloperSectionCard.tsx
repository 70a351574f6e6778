/*
 * Draws a titled card for a group of developer settings, with an icon and a heading above whatever
 * rows are passed as children. Colours and picture come from the current theme; the card keeps no
 * state and leaves all behaviour to its rows.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Colors, useTheme, useThemeImages, type ThemeImages } from '@/core/theme';
import { H4 } from '@/core/ui/KRGText/typography';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import type { PictureSource } from '@/packages/foundation/images/pictureSource';

interface DeveloperSectionCardProps {
  title: string;
  /**
   * Names a picture of the theme, which is looked up at each render, rather than being the picture
   * itself.
   */
  icon: keyof ThemeImages;
  children: ReactNode;
}

export function DeveloperSectionCard({ title, icon, children }: DeveloperSectionCardProps) {
  const { cardBackgroundColor, horizontalLineColor } = useTheme().colors;
  // The cast takes the place of a type check: the compiler will not notice a key whose entry is
  // something Icon cannot draw.
  const picture = useThemeImages()[icon] as PictureSource;
  return (
    <View style={[styles.card, { backgroundColor: cardBackgroundColor }]} testID="Card_Container">
      <View style={styles.header} testID="Card_Header_Container">
        <View testID="Card_Header">
          <Icon name={picture} size={32} testID="Card_Icon" />
        </View>
        <H4 bold role="heading" i18nKey={title} testKey="Card_Title" />
      </View>
      <View
        style={[styles.rows, { borderColor: horizontalLineColor }]}
        testID="Childeren_Container"
      >
        {children}
      </View>
    </View>
  );
}

/**
 * The left margin of the rows, 55, is the header's padding of 12, the icon's 32 and the gap of 11,
 * so the rows begin right under the title. Change one of them and the margin must follow.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: 15.5,
    marginBottom: 16,
    borderRadius: 6,
    boxShadow: `0 2px 8px ${Colors.shadow}`,
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: 11, padding: 12 },
  rows: { marginLeft: 55, marginRight: 16, paddingBottom: 6, borderTopWidth: 1 },
});
