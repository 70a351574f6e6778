/*
 * Derives the package's shared styles and the colours of its text fields from the current theme.
 * Both exported functions call `useTheme`, so they follow the rules of hooks and belong in the
 * render of a component.
 */
import { StyleSheet } from 'react-native';

import { Fonts, useTheme, type Theme } from '@/packages/foundation/themes';
import { themedStyles } from '@/packages/foundation/themes/themedStyles';

/**
 * `inset` takes its margin from this number, so changing it moves the views that use either.
 */
export const sideMargin = 16;

const commonStyles = themedStyles(({ colors }: Theme) =>
  StyleSheet.create({
    inset: { marginHorizontal: sideMargin },
    heading: {
      fontFamily: Fonts.type.KorimoLt,
      fontSize: 25,
      lineHeight: 31,
      color: colors.textColorThree,
    },
    text: { fontSize: 16, lineHeight: 22, color: colors.text.primary },
    note: { fontSize: 14, lineHeight: 19, color: colors.textColorTwo },
    bold: Fonts.type.bold,
    centred: { textAlign: 'center' },
    row: { flexDirection: 'row', alignItems: 'center' },
    grow: { flex: 1, minWidth: 0 },
    divider: { height: 1, backgroundColor: colors.fillColor },
    buttons: { gap: 12 },
  }),
);

/** What all views of the package have in common. */
export const useCommonStyles = () => commonStyles(useTheme());

/** The colours of a text field, for `KRInput`. */
export function useFieldColors(isWrong = false) {
  // The colours come as a whole from either the error set or the default set, never mixed.
  const { textInput } = useTheme().colors;
  const { baseColor, tintColor, selectionColor } = isWrong ? textInput.error : textInput.default;
  return { baseColor, tintColor, selectionColor, error: isWrong };
}
