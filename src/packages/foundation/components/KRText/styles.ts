/*
 * Builds the text styles from the theme's colours: one base, and a colour for each `type` of
 * KRText, which finds them by name, so the names must match.
 */
import type { TextStyle } from 'react-native';

import { Fonts, type Theme } from '@/packages/foundation/themes';
import { themedStyles } from '@/packages/foundation/themes/themedStyles';

export const textStyles = themedStyles(({ colors: { text } }: Theme) => ({
  text: { fontFamily: Fonts.type.KRFont, color: text.text, textAlign: 'left' } as TextStyle,
  primary: { color: text.primary },
  primaryWhite: { color: text.primaryWhite },
  secondary: { color: text.secondary },
  tertiary: { color: text.tertiary },
  textWithIcon: { color: text.textWithIcon },
}));
