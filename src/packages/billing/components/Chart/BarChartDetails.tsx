/*
 * Draws the bubble of an open bar with its period, its amount and a button that leads to the bill.
 * It keeps no state: the place follows from the sign of the bill and from whether the chart has
 * negative values, and the opacity comes from the motion handed in. The choice of the amount text
 * is shared with the bars, which read it out as part of their label.
 */
import { Animated, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { Translator } from '@/packages/foundation/services/translator';
import { Fonts, useTheme } from '@/packages/foundation/themes';
import { billingTestIds as ids } from '../../testIds';
import { currencyTransformer } from '../shared/amounts';
import type { Bar } from './chartData';
import { COLUMN_WIDTH, type BarMotion } from './chartMotion';

interface AmountOptions {
  useCurrencyLocale?: boolean;
  minimumFractionDigits?: number;
}

interface BarChartDetailsProps extends AmountOptions {
  bar: Bar;
  motion: BarMotion;
  withTimePeriod: boolean;
  hasNegtiveValues: boolean;
  onBarPress?: (bar: Bar) => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * The first match wins: a custom text, then the notice for a month without a bill, then the
 * formatted amount. Zero counts as a bill, because the check is for undefined. A value of 100 in
 * CZK reads "100 CZK", or "CZK 100" with the currency first.
 */
export function amountTextOf(
  { customBillValueText, value, currency = '', isCurrencyFirst }: Bar,
  { useCurrencyLocale, minimumFractionDigits = 0 }: AmountOptions = {},
) {
  if (customBillValueText) return customBillValueText;
  if (value === undefined) return Translator.translate('billing_chart_unavailable_bill');
  if (useCurrencyLocale) return currencyTransformer(value, minimumFractionDigits, true, currency);
  // Prints the number as it is, without rounding or grouping, so minimumFractionDigits has no
  // effect here.
  return isCurrencyFirst ? `${currency} ${value}` : `${value} ${currency}`;
}

/** The bubble beside the open bar. */
export function BarChartDetails(props: BarChartDetailsProps) {
  const { bar, onBarPress } = props;
  const { textColorTwo, textColorThree, seeBillColor } = useTheme().colors;
  const hasBill = bar.value !== undefined;
  const isNegative = (bar.value ?? 0) < 0;
  // Once the chart has a negative value, the bubbles of the other bars rise by 14, while that of a
  // negative bar stands at 28. Without negative values they stay at 0.
  const lift = props.hasNegtiveValues ? 14 : 0;
  // In the period, a space after a digit becomes a non-breaking one. "5 Feb - 4 Mar" can then wrap
  // around the dash but not between a day and its month.
  return (
    <Animated.View
      style={[
        styles.bubble,
        { bottom: isNegative ? 28 : lift },
        props.motion.opacityAnimatedStyle,
        props.style,
      ]}
      testID={ids.BarChartDetailsAnimatedView}
    >
      {props.withTimePeriod && (
        <KRText
          style={[styles.text, { color: textColorTwo }, bar.timePeriodStyle]}
          testID={ids.barChartDetailsTimePeriodText}
        >
          {bar.timePeriod.replace(/(\d) /g, '$1\u00a0')}
        </KRText>
      )}
      <KRText
        i18nKey={amountTextOf(bar, props)}
        style={[styles.text, Fonts.type.bold, { color: textColorThree }, !hasBill && styles.noBill]}
        testID={ids.barChartDetailsBillAmountText}
      />
      {hasBill && (
        <Touchable
          onPress={() => onBarPress?.(bar)}
          accessibilityRole="button"
          style={[styles.action, isNegative && styles.lowered]}
          testID={ids.barChartDetailsBtn}
        >
          <KRText
            i18nKey="billing_chart_see_bill"
            style={[styles.text, { color: seeBillColor }]}
            testID={ids.barChartDetailsSeeBillText}
          />
        </Touchable>
      )}
    </Animated.View>
  );
}

/**
 * The bubble is absolute and takes no room of its own; the animated margin of the open bar makes
 * the space. In action, 26 of padding against -22 of margin puts the text 4 lower, while the
 * pressable area reaches 22 higher.
 */
const styles = StyleSheet.create({
  bubble: { position: 'absolute', left: COLUMN_WIDTH + 2, width: 90 },
  text: { fontSize: 14, lineHeight: 18 },
  noBill: { fontSize: 13 },
  // Reaches up over the amount, since wider it would cover the bars beside it.
  action: { marginTop: -22, paddingTop: 26 },
  lowered: { marginTop: -16, marginBottom: -11 },
});
