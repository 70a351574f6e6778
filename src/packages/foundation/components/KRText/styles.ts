import type { TextStyle } from 'react-native';

import { Fonts, type Theme } from '@/packages/foundation/themes';

const build = ({ colors: { text } }: Theme) => ({
  text: { fontFamily: Fonts.type.KRFont, color: text.text, textAlign: 'left' } as TextStyle,
  primary: { color: text.primary },
  primaryWhite: { color: text.primaryWhite },
  secondary: { color: text.secondary },
  tertiary: { color: text.tertiary },
  textWithIcon: { color: text.textWithIcon },
});

const byTheme = new WeakMap<Theme, ReturnType<typeof build>>();

/** Styles are built once for each theme: every text of the app asks for them. */
export function textStyles(theme: Theme) {
  let styles = byTheme.get(theme);
  if (!styles) byTheme.set(theme, (styles = build(theme)));
  return styles;
}
