/*
 * Gives the cards and their placeholders one common size and look.
 */
import { useWindowDimensions } from 'react-native';

import { Colors, Metrics, type AppTheme } from '@/core/theme';
import { themedStyles } from '@/packages/foundation/themes/themedStyles';

export const CARD_HEIGHT = 250;
export const CARD_GAP = 10;

/** A card of a row leaves room for the next one to be seen. */
export function useCardWidth(shouldStretch?: boolean) {
  // In a window 400 wide a stretched card is 400 - 40 = 360, and a card of a row is 300, which
  // leaves 100 for the gap and its neighbour.
  const { width } = useWindowDimensions();
  return shouldStretch ? width - 4 * CARD_GAP : Math.round(0.75 * width);
}

export const cardStyle = themedStyles(({ colors }: AppTheme) => ({
  height: CARD_HEIGHT,
  padding: 14,
  justifyContent: 'space-between' as const,
  borderRadius: Metrics.cardRadius,
  backgroundColor: colors.cardBackgroundColor,
  boxShadow: `0 1px 3px ${Colors.blackRGBA(0.08)}`,
}));
