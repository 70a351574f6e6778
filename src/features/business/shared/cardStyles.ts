/*
 * Derives from the theme the styles that business cards share: the frame, the dividing line and a
 * row with two ends. Components get them through useCardStyles while rendering, so the colours
 * follow the current theme.
 */
import { StyleSheet } from 'react-native';

import { useTheme, type AppTheme } from '@/core/theme';
import { cardShadowStyle } from '@/packages/business/styles';
import { themedStyles } from '@/packages/foundation/themes/themedStyles';

/**
 * The shadow is spread last, so a property it shares with the card would override the one set
 * here.
 */
const cardStyles = themedStyles(({ colors }: AppTheme) =>
  StyleSheet.create({
    card: { borderRadius: 6.2, backgroundColor: colors.cardBackgroundColor, ...cardShadowStyle },
    divider: { height: 1, backgroundColor: colors.borderColorThree },
    /** Its two ends apart; on a narrow phone the second moves under the first. */
    spread: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      justifyContent: 'space-between',
      columnGap: 12,
    },
  }),
);

export const useCardStyles = () => cardStyles(useTheme());
