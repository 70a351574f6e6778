/*
 * Draws the amount of a bill card, either as one locale-formatted text or as a number and a
 * currency in two texts. shownAmount picks the number to print, while hidesSign looks at the raw
 * value to decide on the extra style and the info button. The notes under the amount use the same
 * test, so both follow one rule for a hidden sign.
 */
import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';

import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { Fonts } from '@/packages/foundation/themes';
import { billingTestIds as ids } from '../../testIds';
import { KrView } from '../KrView/KrView';
import { currencyTransformer, shownAmount, type AmountFormat } from '../shared/amounts';
import { InfoButton } from '../shared/InfoButton';

export interface BillCardAmountProps extends AmountFormat {
  value?: number;
  /** For a negative amount that is drawn without its sign. */
  billAmountStyle?: StyleProp<TextStyle>;
  /** Opens the explanation of such an amount. */
  toggleModal?: () => void;
  /** Of the first and the second of the two texts. */
  priceTestID?: string;
  amountTestID?: string;
}

/**
 * A value of -50 gives true unless withBillNegativeAmount is set. Zero and a missing value, which
 * counts as 0, give false.
 */
export const hidesSign = ({ value = 0, withBillNegativeAmount }: BillCardAmountProps) =>
  value < 0 && !withBillNegativeAmount;

export function BillCardAmount(props: BillCardAmountProps) {
  // The fraction digits reach the locale text only; the split texts leave them to
  // currencyTransformer.
  const { currency, minimumFractionDigits = 2, priceTestID = ids.billCardPriceText } = props;
  const amount = shownAmount(props.value, props.withBillNegativeAmount);
  const style = [styles.amount, hidesSign(props) && props.billAmountStyle];
  const parts = [currencyTransformer(amount), currency];
  // reverse works in place, which is harmless on an array built anew in every render. The test IDs
  // stay with the position, so priceTestID marks the currency when that comes first.
  const [first, second] = props.isCurrencyFirst ? parts.reverse() : parts;
  return (
    <KrView row alignItems="center" style={styles.group} testID={ids.BillCardAmountView}>
      {props.useCurrencyLocale ? (
        <KRText style={style} testID={ids.BillCardLocaleAmount}>
          {currencyTransformer(amount, minimumFractionDigits, true, currency)}
        </KRText>
      ) : (
        <>
          <KRText style={style} testID={priceTestID}>
            {first}
          </KRText>
          <KRText style={style} testID={props.amountTestID}>
            {second}
          </KRText>
        </>
      )}
      {hidesSign(props) && (
        <InfoButton
          size={22}
          onPress={props.toggleModal}
          testIDs={[
            ids.billCardNegativeBillTO,
            ids.billCardNegativeBillView,
            ids.billCardNegativeBillIcon,
          ]}
        />
      )}
    </KrView>
  );
}

const styles = StyleSheet.create({
  group: { marginLeft: 'auto', gap: 4 },
  amount: { fontFamily: Fonts.type.KorimoLt, fontSize: 29.1 },
});
