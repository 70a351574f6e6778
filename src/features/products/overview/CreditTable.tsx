/*
 * Draws credit as up to two validity rows, for credit and extra credit, and a closing row with the
 * total. CreditTable takes the fields of a CreditTableConfig directly as props and passes each
 * dated part to ValidityRow; amounts go through crowns.
 */
import { StyleSheet, View } from 'react-native';

import { crowns } from '@/core/format/crowns';
import { Metrics, useThemeColors } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import type { CreditTableConfig } from '../data/creditTableConfig';

interface ValidityRowProps {
  /**
   * Goes into the catalogue key and the test ids: extra_credit gives
   * product_and_services_credit_table_extra_credit_validity. A new kind needs a text under such a
   * key.
   */
  kind: 'credit' | 'extra_credit';
  until: string;
  amount: number;
}

function ValidityRow({ kind, until, amount }: ValidityRowProps) {
  const color = useThemeColors().textInput.default.baseColor;
  return (
    <View style={styles.row} testID={`product_and_services_credit_table_${kind}_validity`}>
      <View style={styles.validity}>
        <KRGText
          i18nKey={`product_and_services_credit_table_${kind}_validity`}
          regular
          color={color}
          testKey={`${kind}_validity_until_title`}
        />
        <KRGText regular bold testKey={`${kind}_validity_until_time`}>
          {until}
        </KRGText>
      </View>
      <KRGText regular color={color} testKey={`${kind}_valid_amount`}>
        {crowns(amount)}
      </KRGText>
    </View>
  );
}

/**
 * The date decides whether a row appears, not the amount: credit of 0 with a date still gets its
 * row, and an amount without a date shows up in no row of its own.
 */
export const CreditTable = (credit: CreditTableConfig) => (
  <>
    {!!credit.creditValidUntil && (
      <ValidityRow kind="credit" until={credit.creditValidUntil} amount={credit.creditValid} />
    )}
    {!!credit.extraCreditValidUntil && (
      <ValidityRow
        kind="extra_credit"
        until={credit.extraCreditValidUntil}
        amount={credit.extraCreditValid}
      />
    )}
    <View style={styles.row} testID="product_and_services_credit_table_remaining_credit">
      <KRGText
        i18nKey="product_and_services_credit_table_remaining_credit"
        regular
        bold
        testKey="total_credit"
      />
      <KRGText h2 bold testKey="total_credit_amount">
        {crowns(credit.totalRemaining)}
      </KRGText>
    </View>
  </>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    gap: Metrics.baseMargin,
  },
  validity: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: Metrics.smallMargin },
});
