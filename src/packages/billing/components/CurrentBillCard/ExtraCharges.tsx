/*
 * Lists the extra charges of a bill under an optional heading. Each price arrives as text:
 * readPrice takes it apart into amount and currency, the sign of the amount decides the colour,
 * and writePrice puts it together again in the card's format.
 */
import { StyleSheet } from 'react-native';

import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { Fonts, useTheme } from '@/packages/foundation/themes';
import { splitStringBySpace } from '../../core/helpers';
import { billingTestIds as ids } from '../../testIds';
import { KrView } from '../KrView/KrView';
import { currencyTransformer, type AmountFormat } from '../shared/amounts';

export interface ExtraChargesProps extends AmountFormat {
  extraChargesText?: string;
  /** A price is the amount, a blank and the currency. */
  chargesList?: { title: string; price: string }[];
}

/**
 * With "1 200 Kč" split at its blanks, the last piece has no digit, so it is taken off as the
 * currency and the rest joins to "1200". In "1 200" the last piece has a digit, so it stays in the
 * amount and the currency is empty. The pop has to come before the join, or the currency would end
 * up in the amount.
 */
function readPrice(price: string) {
  const pieces = splitStringBySpace(price);
  // The amount may have blanks of its own between its thousands.
  const currency = /\d/.test(pieces.at(-1) ?? '') ? '' : (pieces.pop() ?? '');
  return { amount: pieces.join(''), currency };
}

function writePrice({ amount, currency }: ReturnType<typeof readPrice>, format: AmountFormat) {
  if (format.useCurrencyLocale) {
    return currencyTransformer(amount, format.minimumFractionDigits, true, currency);
  }
  const figure = currencyTransformer(amount);
  // A leading currency is set off by a blank, a trailing one follows the figure directly.
  return format.isCurrencyFirst ? `${currency} ${figure}` : `${figure}${currency}`;
}

export function ExtraCharges({ extraChargesText, chargesList, ...format }: ExtraChargesProps) {
  const credit = { color: useTheme().colors.textColorThree };
  // An empty heading counts as none, but an empty chargesList is still a list and keeps the padded
  // block.
  if (!extraChargesText && !chargesList) return null;
  return (
    <KrView style={styles.block} testID={ids.extraChargesContainer}>
      {!!extraChargesText && (
        <KrView testID={ids.CurrentBillCardExtraChargesView}>
          <KRText
            i18nKey={extraChargesText}
            style={styles.heading}
            testID={ids.currentBillExtraChargesText}
          />
        </KrView>
      )}
      {chargesList?.map(({ title, price: text }, index) => {
        const price = readPrice(text);
        // A negative amount such as "-10.50" colours both the title and the price; text that
        // Number cannot read gives NaN and keeps the normal colour.
        const style = [styles.text, Number(price.amount) < 0 && credit];
        return (
          <KrView key={index} row style={styles.charge} testID={ids.extraChargeItemContainer}>
            <KRText
              i18nKey={title}
              style={[style, styles.title]}
              testID={ids.extraChargeItemTextContainer}
            />
            <KRText style={style} testID={ids.extraChargeItemText}>
              {writePrice(price, format)}
            </KRText>
          </KrView>
        );
      })}
    </KrView>
  );
}

const styles = StyleSheet.create({
  block: { gap: 12, paddingTop: 16, paddingBottom: 6 },
  heading: { ...Fonts.type.bold, fontSize: 16 },
  charge: { gap: 8 },
  text: { fontSize: 16 },
  title: { flex: 1 },
});
