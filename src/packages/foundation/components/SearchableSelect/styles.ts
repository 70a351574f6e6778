/*
 * Builds the styles of the select from a theme, for its field, its panel and the rows inside.
 * Colours that depend on the theme are read inside the callback, so that they follow the theme
 * passed in.
 */
import { StyleSheet } from 'react-native';

import { Colors, Fonts, type Theme } from '@/packages/foundation/themes';
import { themedStyles } from '@/packages/foundation/themes/themedStyles';

export const selectStyles = themedStyles(({ colors, isDark }: Theme) => {
  // Shared by the field and the panel, which keeps their edges in line. `as const` holds '3%' to
  // its literal type; widened to a string, it would not fit a style.
  const frame = {
    marginHorizontal: '3%',
    borderRadius: 5,
    borderWidth: 1,
    // The app's dark theme gives that border the colour of the surface under it.
    borderColor: isDark ? colors.textInput.default.baseColor : colors.borderColorSeven,
    backgroundColor: colors.cardBackgroundColor,
  } as const;
  // The floating title sits 12 above the field's top edge, and its card-coloured ground hides the
  // border behind it. The list's 264 holds five rows of the least height with their separators, 5
  // × 48 + 5 = 245, and 19 of a sixth.
  return StyleSheet.create({
    field: {
      ...frame,
      height: 48,
      flexDirection: 'row',
      alignItems: 'center',
      paddingHorizontal: 8,
    },
    floatingTitle: {
      position: 'absolute',
      top: -12,
      left: 4,
      padding: 3,
      fontSize: 13,
      lineHeight: 16,
      color: colors.picker.itemColor,
      backgroundColor: colors.cardBackgroundColor,
    },
    shown: { flex: 1, marginLeft: 4, fontSize: 16, color: colors.picker.itemColor },
    arrow: { paddingVertical: 8 },
    turned: { transform: [{ rotate: '180deg' }] },

    panel: {
      ...frame,
      marginTop: 4,
      overflow: 'hidden',
      boxShadow: `0 2px 8px ${Colors.linegrey}`,
    },
    search: { margin: 8, marginTop: 12 },
    list: { maxHeight: 264 },
    option: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      minHeight: 48,
      paddingHorizontal: 16,
      paddingVertical: 8,
    },
    heldOption: { backgroundColor: colors.picker.dropdownActiveItem },
    disabledOption: { opacity: 0.38 },
    optionText: { flexShrink: 1, fontSize: 16, lineHeight: 22 },
    chosenText: Fonts.type.bold,
    separator: { height: 1, marginHorizontal: 16, backgroundColor: colors.dividerTwo },
  });
});
