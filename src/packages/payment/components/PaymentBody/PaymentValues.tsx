/*
 * Shows the amount of a payment in one of two ways. For a bill it subtracts what has been paid and
 * prints the rest as text; otherwise it sets up a wheel, with either the given amounts or a single
 * one. It keeps no state of its own: the wheel reports a choice through onSelectWheelValue.
 */
import { StyleSheet, View } from 'react-native';

import { FittedText } from '@/packages/foundation/components/FittedText/FittedText';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { KRWheelSelector } from '@/packages/foundation/components/KRWheelSelector/KRWheelSelector';
import type { PictureOrKey } from '@/packages/foundation/images/toPicture';
import { dateCurrencyFromatter } from '@/packages/foundation/services/dateCurrencyFromatter';
import type { Amount, BillAmount, Offer } from '../../records';
import { useCommonStyles } from '../../styles';
import { testIds } from '../../testIds';
import { wheelPosition } from '../../wheelPosition';

export interface PaymentValuesProps {
  /** Shows `value` alone on the wheel. */
  singleValue?: boolean;
  /** Shows what is left to pay of the bill `value`, without a wheel. */
  isBillingPayment?: boolean;
  value?: Amount | BillAmount;
  wheelValues?: Amount[];
  /** The wheel starts on its first entry. */
  defaultWheelValue?: Amount[];
  onSelectWheelValue?: (amount: Amount) => void;
  offerValues?: Offer;
  /**
   * Used for the wheel only, where the offer's currency stands in if this is missing. A bill
   * brings its own.
   */
  currency?: string;
  isCurrencyFirst?: boolean;
  giftIcon?: PictureOrKey;
  /**
   * Affects only a bill, as does minimumFractionDigits.
   */
  useCurrencyLocale?: boolean;
  minimumFractionDigits?: number;
  wheelSelectorCurrencyAccessibilityLabel?: string;
  wheelSelectorValueAccessibilityLabel?: string;
}

/**
 * Gives the open part of a bill as text. A value of 50 with 12.5 paid leaves "37.50", which
 * becomes "37.50€", or "€37.50" if the bill puts its currency first.
 */
function amountDue(
  bill: BillAmount,
  { useCurrencyLocale, minimumFractionDigits = 0 }: PaymentValuesProps,
) {
  const { value, paidValue = 0, currency = '', isCurrencyFirst } = bill;
  const due = (value - paidValue).toFixed(2);
  // The formatter receives the currency too, so isCurrencyFirst plays no part on this path.
  if (useCurrencyLocale)
    return dateCurrencyFromatter.currencyTransformer(due, minimumFractionDigits, true, currency);
  return isCurrencyFirst ? currency + due : due + currency;
}

/** The amount of a payment: a wheel to choose it on, or the sum of a bill. */
export function PaymentValues(props: PaymentValuesProps) {
  const { singleValue, value, wheelValues = [] } = props;
  const common = useCommonStyles();

  if (props.isBillingPayment) {
    // The value may arrive as text, so it is made a number for the subtraction. Without a value
    // there is no bill, and nothing is drawn.
    const bill: BillAmount | undefined = value && { ...value, value: Number(value.value) };
    // The sum is finished text, so FittedText is told not to localize it. The bill's own text
    // styles come last and override the ones here.
    return (
      bill && (
        <View style={[common.inset, styles.bill]} testID={testIds.PaymentValuesContainer}>
          <FittedText
            localize={false}
            i18nKey={amountDue(bill, props)}
            style={[common.bold, common.centred, styles.due, bill.billingValueTextStyle]}
            testID={testIds.PaymentValuesTextValue}
          />
          {!!bill.subTextValue && (
            <KRText
              i18nKey={bill.subTextValue}
              style={[common.text, common.centred, bill.billingValueSubTextStyle]}
              testID={testIds.PaymentValuesSubTextValue}
            />
          )}
        </View>
      )
    );
  }

  // The wheel takes its values as text, hence the conversion. If singleValue is set but value is
  // missing, the wheel falls back to wheelValues.
  const amounts = singleValue && value ? [{ ...value, value: String(value.value) }] : wheelValues;
  // The key joins the values, as in "10,20,30". A new array with the same amounts therefore keeps
  // the wheel and its position, and a change of defaultWheelValue alone does not mount a new one.
  return (
    <View
      style={[common.inset, singleValue && styles.single]}
      testID={testIds.PaymentValuesContainer}
    >
      <KRWheelSelector
        // Other amounts make another wheel, which starts on the selected one again.
        key={amounts.map((amount) => amount.value).join()}
        wheelValues={amounts}
        singleValue={singleValue}
        defaultSelectedIndex={wheelPosition(amounts, props.defaultWheelValue?.[0])}
        currency={props.currency ?? props.offerValues?.currency}
        isCurrencyFirst={props.isCurrencyFirst}
        giftIcon={props.giftIcon}
        currencyAccessibilityLabel={props.wheelSelectorCurrencyAccessibilityLabel}
        accessibilityLabel={props.wheelSelectorValueAccessibilityLabel}
        onValueChange={props.onSelectWheelValue}
      />
    </View>
  );
}

/**
 * A lone amount gets wide vertical margins, which a wheel with several amounts goes without.
 */
const styles = StyleSheet.create({
  bill: { marginTop: 45, marginBottom: 30, gap: 4 },
  due: { fontSize: 44, lineHeight: 52 },
  single: { marginVertical: 100 },
});
