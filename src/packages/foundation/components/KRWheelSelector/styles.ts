import { Platform, StyleSheet } from 'react-native';

import { Fonts, type Theme } from '@/packages/foundation/themes';
import { themedStyles } from '@/packages/foundation/themes/themedStyles';

export const itemHeight = 50;

export const wheelStyles = themedStyles(({ colors }: Theme) => {
  const large = {
    ...Fonts.type.bold,
    fontSize: Platform.OS === 'ios' ? 49.9 : 48,
    // The font's own line is higher than a row, into which a phone would otherwise cut it.
    marginVertical: -8,
    color: colors.activeColorFour,
  };
  return StyleSheet.create({
    container: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10 },
    currencyFirst: { flexDirection: 'row-reverse' },
    currencyBox: { height: itemHeight, justifyContent: 'center' },
    wideCurrencyBox: { minWidth: 60 },
    leadingCurrency: { textAlign: 'right' },
    currency: large,
    values: { minWidth: 110, flexGrow: 0, flexShrink: 0 },
    row: { height: itemHeight, justifyContent: 'center' },
    wheelStyle: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 8 },
    gift: { width: 33, alignItems: 'center' },
    value: { flexGrow: 1, alignItems: 'center' },
    // Keeps the room of the selected size, so that the wheel is as wide wherever it stands.
    widthKeeper: { height: 0, overflow: 'hidden' },
    selectedWheelItem: large,
    nearestWheelItem: { fontSize: 32, color: colors.textColorNine },
    farWheelItem: { fontSize: 24, color: colors.text.primaryGrey },
  });
});
