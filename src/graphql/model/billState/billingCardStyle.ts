import { Dimensions, type ViewStyle } from 'react-native';

import { Colors, type Theme } from '@/packages/foundation/themes';
import { themedStyles } from '@/packages/foundation/themes/themedStyles';

/** Leaves room for the edge of the next card in the row of payers. */
export const BILLING_CARD_WIDTH = Dimensions.get('window').width - 64;

export const getStyles = themedStyles(({ colors }: Theme) => ({
  cardStyle: {
    width: BILLING_CARD_WIDTH,
    backgroundColor: colors.cardBackgroundColor,
    borderRadius: 6,
    // In the dark theme the sheet under the card has the same colour.
    borderWidth: 1,
    borderColor: colors.fillColor,
    boxShadow: `0 1px 5px ${Colors.linegrey}`,
  } satisfies ViewStyle,
}));
