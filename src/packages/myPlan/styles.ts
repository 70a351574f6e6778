import { StyleSheet } from 'react-native';

import { Colors, Fonts, useTheme, type Theme } from '@/packages/foundation/themes';
import { themedStyles } from '@/packages/foundation/themes/themedStyles';

const commonStyles = themedStyles(({ colors }: Theme) =>
  StyleSheet.create({
    card: {
      borderRadius: 6,
      backgroundColor: colors.cardBackgroundColor,
      boxShadow: `0 2px 8px ${Colors.blackRGBA(0.16)}`,
    },
    /** A card that keeps its distance from the sides and cuts off what it holds. */
    framed: {
      marginHorizontal: 16,
      borderRadius: 6,
      overflow: 'hidden',
      boxShadow: `0 2px 8px ${Colors.blackRGBA(0.2)}`,
    },
    divider: { height: 1, backgroundColor: colors.divider },
    rule: { height: 1, backgroundColor: colors.fillColor },
    text: { fontSize: 16.6, lineHeight: 23 },
    bold: Fonts.type.bold,
    row: { flexDirection: 'row', alignItems: 'center' },
    grow: { flex: 1, minWidth: 0 },
  }),
);

/** What the views of the package have in common. */
export const useCommonStyles = () => commonStyles(useTheme());
