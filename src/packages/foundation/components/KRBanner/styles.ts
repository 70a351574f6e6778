/*
 * Styles for the banner's frames and contents, rebuilt from the theme's colours. The gradient uses
 * the box alone and the card is laid over it, while the loading shape stands by itself with its
 * own padding and a fixed height.
 */
import { Platform, StyleSheet } from 'react-native';

import { Colors, Fonts, type Theme } from '@/packages/foundation/themes';
import { themedStyles } from '@/packages/foundation/themes/themedStyles';

const isIos = Platform.OS === 'ios';
/**
 * Shared by the title and the button titles, so the two change together.
 */
const bold = { ...Fonts.type.bold, fontSize: isIos ? 16.6 : 16 };

/**
 * The buttons may be 32 high because KRBanner gives them a slop of 6, which above and below makes
 * 44. The title and its group may shrink, so a long title wraps instead of pushing the cross out.
 */
export const bannerStyles = themedStyles(({ colors }: Theme) =>
  StyleSheet.create({
    loading: {
      marginTop: 16,
      padding: 16,
      height: 166,
      borderRadius: 6,
      backgroundColor: colors.cardBackgroundColorThree,
    },
    box: { marginTop: 16.7, marginHorizontal: 16, padding: 16, borderRadius: 6.2 },
    card: {
      backgroundColor: colors.cardBackgroundColor,
      ...Platform.select({
        android: { elevation: 6 },
        default: { boxShadow: `0 2px 6px ${Colors.linegrey}` },
      }),
    },
    titleRow: {
      flexDirection: 'row',
      justifyContent: 'space-between',
      alignItems: 'flex-start',
      gap: 12,
      marginBottom: 8.3,
    },
    titleGroup: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
    leftIcon: { marginRight: 8 },
    title: { ...bold, flexShrink: 1 },
    description: { fontSize: isIos ? 14.6 : 14, lineHeight: 18.7 },
    buttons: { flexDirection: 'row', gap: 16.6, marginTop: 16.6 },
    button: { flex: 1, minHeight: 32, paddingHorizontal: 17 },
    buttonTitle: bold,
  }),
);
