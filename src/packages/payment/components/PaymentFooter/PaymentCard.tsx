/*
 * Draws a saved card in one of two forms that share the name line and the base style. With
 * `isDefault` it is a wide row showing the masked number and the expiry; otherwise it is a
 * pressable tile showing the brand and the last digits, which acts as a radio button. The card's
 * fields arrive as separate props, so callers spread a card record into it, and it holds no state
 * of its own.
 */
import { Platform, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { Colors, useTheme } from '@/packages/foundation/themes';
import type { SavedCard } from '../../records';
import { useCommonStyles } from '../../styles';
import { testIds } from '../../testIds';

interface PaymentCardProps extends SavedCard {
  /** The wide form, for the card that will be charged; it cannot be pressed. */
  isDefault?: boolean;
  /**
   * Makes the name bold in both forms. The thick border and the checked state follow it in the
   * tile alone, since the wide form has its highlight regardless.
   */
  isSelected?: boolean;
  /**
   * Used by the tile; the wide form is a plain view and ignores it.
   */
  onPress?: () => void;
  customCardStyle?: StyleProp<ViewStyle>;
  /**
   * The wide form falls back to a fixed id, the tile to none.
   */
  testID?: string;
}

/** One saved card. */
export function PaymentCard({
  icon,
  brand = '',
  lastFourDigits = '',
  expiry,
  cardName,
  isDefault = false,
  isSelected = false,
  onPress,
  customCardStyle,
  testID,
}: PaymentCardProps) {
  const common = useCommonStyles();
  // Must come after `styles.tile` in the style list, because it replaces that tile's border of 1
  // and its colour. The thicker line takes 1.1 more on each side.
  const highlight = { borderWidth: 2.1, borderColor: useTheme().colors.activeColorThree };
  // Kept to one line, so a long name is cut off instead of making the card taller.
  const name = (
    <KRText i18nKey={cardName} numberOfLines={1} style={[styles.name, isSelected && common.bold]} />
  );

  // The icon and the expiry are left out when empty, while the masked number is drawn even with no
  // digits.
  if (isDefault) {
    return (
      <View
        style={[styles.card, styles.wide, highlight, customCardStyle]}
        testID={testID ?? testIds.TPDefaultPaymentCard}
      >
        {!!icon && <Icon name={icon} resizeMode="contain" style={styles.wideLogo} />}
        <View style={common.grow}>
          {name}
          <View style={styles.details}>
            <KRText
              i18nKey="payment_card_masked_number"
              placeHolders={[lastFourDigits]}
              style={common.note}
            />
            {!!expiry && (
              <KRText i18nKey="payment_method_expiry" placeHolders={[expiry]} style={common.note} />
            )}
          </View>
        </View>
      </View>
    );
  }
  // Announces itself as one option of a set, so it belongs inside a radio group such as the one in
  // the card list.
  return (
    <Touchable
      role="radio"
      aria-checked={isSelected}
      onPress={() => onPress?.()}
      style={[styles.card, styles.tile, isSelected && highlight, customCardStyle]}
      testID={testID}
    >
      {!!icon && <Icon name={icon} resizeMode="contain" style={styles.logo} />}
      {name}
      <KRText
        i18nKey="top_up_quick_action_payment_method_subtitle"
        placeHolders={[brand, lastFourDigits]}
        style={common.note}
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 6.2, marginBottom: 17, paddingHorizontal: 14, paddingVertical: 6 },
  wide: { minHeight: 70, flexDirection: 'row', alignItems: 'center', gap: 14 },
  tile: {
    width: 220,
    minHeight: 90,
    marginRight: 10,
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Colors.brownGrey,
  },
  wideLogo: { width: 50, height: 30 },
  logo: { width: 40, height: 26.7 },
  name: { fontSize: Platform.OS === 'ios' ? 18.7 : 18, lineHeight: 24 },
  details: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: 8,
  },
});
