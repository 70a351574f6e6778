/*
 * Builds the styles of the section header from a theme, whose colours go to its texts.
 */
import type { TextStyle, ViewStyle } from 'react-native';

import { Fonts, type Theme } from '@/packages/foundation/themes';
import { themedStyles } from '@/packages/foundation/themes/themedStyles';

/**
 * Used for the title row and for the action within it.
 */
const row: ViewStyle = { flexDirection: 'row', alignItems: 'center' };

/**
 * The title may shrink, so a long one wraps and leaves room for the action beside it.
 */
export const sectionHeaderStyles = themedStyles(({ colors }: Theme) => ({
  container: { marginTop: 10 },
  titleRow: { ...row, justifyContent: 'space-between' } as ViewStyle,
  title: {
    ...Fonts.type.bold,
    flexShrink: 1,
    fontSize: 25,
    lineHeight: 32,
    color: colors.headerColor,
  } as TextStyle,
  action: row,
  actionText: { fontSize: 16, color: colors.usageSubTitle, marginRight: 7, paddingTop: 4 },
  subtitle: {
    fontSize: 16.6,
    lineHeight: 20,
    color: colors.headerColor,
    marginTop: 8,
    marginBottom: 27,
  },
  illustration: { alignSelf: 'center', marginBottom: 33 } as ViewStyle,
}));
