import { Platform, StyleSheet, type ViewStyle } from 'react-native';

import { Colors, Fonts, type Theme } from '@/packages/foundation/themes';
import { themedStyles } from '@/packages/foundation/themes/themedStyles';

/** The one shadow of all business cards. */
export const cardShadowStyle: ViewStyle = Platform.select<ViewStyle>({
  android: { shadowColor: Colors.black, elevation: 6 },
  default: { boxShadow: `0 5px 10px ${Colors.blackRGBA(0.064)}` },
});

/** What the views of the package have in common. */
export const sharedStyles = themedStyles(({ colors }: Theme) =>
  StyleSheet.create({
    card: {
      borderRadius: 6.2,
      padding: 16,
      backgroundColor: colors.cardBackgroundColor,
      ...cardShadowStyle,
    },
    row: { flexDirection: 'row', alignItems: 'center' },
    spread: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      columnGap: 12,
    },
    underlined: { borderBottomWidth: 1, borderColor: colors.borderColorThree },
    chipText: { textTransform: 'none' },
    fill: { flex: 1 },
    shrink: { flexShrink: 1 },
    text: { fontSize: 16, lineHeight: 22, color: colors.headerTitleColor },
    boldText: { ...Fonts.type.bold, fontSize: 16, lineHeight: 22, color: colors.headerTitleColor },
    note: { fontSize: 14, lineHeight: 18, color: colors.textColorNine },
  }),
);

/** The look of a plan card, for hosts that draw one of their own too. */
export const planCardStyles = themedStyles((theme: Theme) => {
  const { card, row, underlined } = sharedStyles(theme);
  return StyleSheet.create({
    containerStyle: card,
    usersContainerStyle: { ...row, ...underlined, paddingVertical: 16.7, marginBottom: 5 },
    usersTextStyle: { flexShrink: 1, fontSize: 16.6, lineHeight: 22.9, marginLeft: 17 },
    priceLabelStyle: { ...Fonts.type.bold, flexShrink: 1, fontSize: 16.6 },
    priceTextStyleStyle: { fontFamily: Fonts.type.KorimoLt, fontSize: 32, lineHeight: 40 },
  });
});

/** Room under a tab, so that its end clears the tray. */
export const spaceBelow = (withTray?: boolean) =>
  withTray ? (Platform.OS === 'ios' ? 106 : 130) : 16;

/** The header of a screen that shows nothing but an error. */
export const flatHeader: ViewStyle = { backgroundColor: Colors.transparent, borderBottomWidth: 0 };
