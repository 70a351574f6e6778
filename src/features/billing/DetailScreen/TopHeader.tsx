/*
 * Paints a tinted band with the period above the amount and its label. Period and amount arrive as
 * finished content, while the label is a translation key; it wraps onto a line of its own when the
 * amount leaves no room.
 */
import { StyleSheet, View } from 'react-native';

import { Metrics, useTheme } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import type { BillingDetails } from '../model/billingDetails';

/** The band with the period and the amount, which the first card overlaps. */
export function TopHeader({ billingPeriod, billingAmount, billingAmountLabel }: BillingDetails) {
  const backgroundColor = useTheme().colors.tintColor;
  return (
    <View style={[styles.band, { backgroundColor }]}>
      <KRGText billingBigger testKey="billPeriod">
        {billingPeriod}
      </KRGText>
      <View style={styles.amount}>
        <KRGText billingBigger bold testKey="billAmount">
          {billingAmount}
        </KRGText>
        <KRGText i18nKey={billingAmountLabel} biggerText />
      </View>
    </View>
  );
}

/**
 * The negative margin pulls what follows up by 30 plus one vertical margin, and the 60 of bottom
 * padding makes room for it under the texts.
 */
const styles = StyleSheet.create({
  band: {
    paddingHorizontal: Metrics.QMA12.horizontalPadding,
    paddingTop: Metrics.baseMargin,
    paddingBottom: 60,
    marginBottom: -30 - Metrics.QMA12.verticalMargin,
  },
  amount: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    columnGap: Metrics.baseMargin,
  },
});
