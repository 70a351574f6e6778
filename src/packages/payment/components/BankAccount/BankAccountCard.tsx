/*
 * Draws one row for a bank account: an icon, the last characters of the IBAN within a translated
 * text, and an edit button, with a divider below. Only the IBAN is read from the account. The card
 * holds no state and leaves it to `onRightButtonPress` to open whatever does the editing.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { getThemeImages } from '@/packages/foundation/featureTheme/images';
import { useTheme } from '@/packages/foundation/themes';
import { useCommonStyles } from '../../styles';
import { testIds } from '../../testIds';
import type { BankAccount } from './iban';

export interface BankAccountCardProps {
  bankAccountData: BankAccount;
  /**
   * The account screen hands this same prop to the edit form, where it sets how many characters
   * stay readable at each end of the mask, not only at the last one.
   */
  numberOfDigitsToShow?: number;
  /**
   * Without a handler the button is still drawn, and a press does nothing.
   */
  onRightButtonPress?: () => void;
  leftIconSize?: number;
  rightIconSize?: number;
  leftIconStyle?: StyleProp<ViewStyle>;
}

/** The end of an account's IBAN, with the button that changes it. */
export function BankAccountCard({
  bankAccountData: { IBAN = '' },
  numberOfDigitsToShow = 4,
  onRightButtonPress,
  leftIconSize = 27,
  rightIconSize = 16,
  leftIconStyle,
}: BankAccountCardProps) {
  const common = useCommonStyles();
  const { name, colors } = useTheme();
  const images = getThemeImages(name);
  // With 4 digits, an IBAN of 24 characters is cut at 20 and 'CZ6508000000192000145399' gives
  // '5399'. Asking for 30 would cut at -6, which `slice` counts from the end, so `Math.max` makes
  // it 0 and the whole text shows. Asking for 0 gives an empty text, which `slice(-0)` would not.
  const ending = IBAN.slice(Math.max(0, IBAN.length - numberOfDigitsToShow));

  return (
    <View style={common.inset} testID={testIds.BankAccountCard}>
      <View style={[common.row, styles.row]}>
        <Icon name={images.bank_account} size={leftIconSize} style={leftIconStyle} />
        <View style={common.grow}>
          <KRText i18nKey="payment_methods_bank_details_text" style={[common.text, common.bold]} />
          <KRText i18nKey="payment_methods_iban_text" placeHolders={[ending]} style={common.note} />
        </View>
        <Touchable
          role="button"
          onPress={() => onRightButtonPress?.()}
          style={[common.row, styles.edit]}
          testID={testIds.BankCardRightButton}
        >
          <KRText
            i18nKey="payment_methods_bank_account_right_text"
            style={[styles.editText, { color: colors.usageSubTitle }]}
          />
          <Icon name={images.edit_pen_two} size={rightIconSize} />
        </Touchable>
      </View>
      <View style={[common.divider, styles.divider]} />
    </View>
  );
}

/**
 * The minimum height keeps the edit button easy to hit although its text is small.
 */
const styles = StyleSheet.create({
  row: { gap: 14 },
  edit: { minHeight: 44, gap: 6 },
  editText: { fontSize: 15 },
  divider: { marginVertical: 16 },
});
