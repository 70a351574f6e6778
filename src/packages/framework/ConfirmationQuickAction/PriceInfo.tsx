/*
 * Lays out the price block: title and optional subtitle on the left, amount and optional VAT line
 * on the right. The amount is formatted here and drawn with localize off, since it is finished
 * text and not a catalogue key.
 */
import { StyleSheet, View } from 'react-native';

import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { Fonts } from '@/packages/foundation/themes';
import { testIds } from '../testIds';

export interface PriceInfoProps {
  /** Shown with two decimals when it is a number. */
  price?: string | number;
  /**
   * Joined to the amount with no space between, so a wanted space must be part of this string.
   */
  currency?: string;
  /** Puts the currency before the amount. */
  isCurrencyFirst?: boolean;
  /** The other texts are catalogue keys. */
  priceInfoTitle?: string;
  /**
   * On by default, yet the line appears only when priceInfoSubtitle has text too.
   */
  withPriceInfoSubtitle?: boolean;
  priceInfoSubtitle?: string;
  /**
   * Off by default; the line needs both this flag and a non-empty priceVat.
   */
  withPriceVat?: boolean;
  priceVat?: string;
}

/** What the user is about to pay. */
export function PriceInfo({
  price = '',
  currency = '',
  isCurrencyFirst = false,
  priceInfoTitle = 'price_info_title_quick_action_text',
  withPriceInfoSubtitle = true,
  priceInfoSubtitle,
  withPriceVat = false,
  priceVat,
}: PriceInfoProps) {
  // parseFloat reads a leading number and ignores what follows it, so "12 monthly" counts as 12.
  const value = Number.parseFloat(String(price));
  // Text with no leading number, such as "free" or the empty default, stays as it is; 0 becomes
  // "0.00".
  const amount = Number.isNaN(value) ? price : value.toFixed(2);
  return (
    <View style={styles.row}>
      <View style={styles.labels}>
        <KRText i18nKey={priceInfoTitle} style={styles.title} />
        {withPriceInfoSubtitle && !!priceInfoSubtitle && (
          <KRText i18nKey={priceInfoSubtitle} style={styles.subtitle} />
        )}
      </View>
      <View>
        <KRText
          localize={false}
          i18nKey={isCurrencyFirst ? `${currency}${amount}` : `${amount}${currency}`}
          testID={testIds.ConfirmationQuickActionTotalCostText}
          style={styles.amount}
        />
        {withPriceVat && !!priceVat && <KRText i18nKey={priceVat} style={styles.vat} />}
      </View>
    </View>
  );
}

const light = { fontFamily: Fonts.type.KorimoLt, fontSize: 14 };

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginTop: 12.1,
    marginBottom: 32,
  },
  labels: { flexShrink: 1 },
  title: { fontSize: 18, lineHeight: 25, marginTop: 3.5 },
  subtitle: { ...light, lineHeight: 25 },
  amount: { ...Fonts.type.bold, fontSize: 24, lineHeight: 31.2, textAlign: 'right' },
  vat: { ...light, lineHeight: 14.6, textAlign: 'right', marginTop: 3.4 },
});
