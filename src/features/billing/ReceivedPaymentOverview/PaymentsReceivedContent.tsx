/*
 * Lists received payments between a translated heading and a closing note. The list passes each
 * row its index and the length of the data, and from these the row decides which corners to round
 * and whether to draw a divider. Sizes and shadow come from the shared card shape and the theme.
 */
import { FlatList, StyleSheet, View } from 'react-native';

import { DEFAULT_MONEY_UNIT } from '@/core/config/domainConstants';
import { formatValueWithSpaces } from '@/core/format/money';
import { translateUnits } from '@/core/format/units';
import { getLongDateWithYear } from '@/core/language/dates';
import { Metrics, useTheme } from '@/core/theme';
import { cardShape } from '@/core/ui/CardSections/cardShape';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { SuccessText } from '@/core/ui/KRGText/typography';
import type { PaymentRecord } from '@/graphql/model/payments';

interface ReceivedPaymentRowProps {
  item: PaymentRecord;
  index: number;
  /**
   * The size of the whole list, by which a row can tell that it is the last.
   */
  length: number;
}

/** The rows make one card between them, so that a long list draws only those in view. */
function ReceivedPaymentRow({ item, index, length }: ReceivedPaymentRowProps) {
  const { cardBackgroundColor: backgroundColor, divider } = useTheme().colors;
  const { amount, paymentDate, paymentMethod } = item;
  // A payment without an amount is shown as 0 in the default unit. The number goes to
  // translateUnits too, beside the unit.
  const value = amount?.value ?? 0;
  // Of three payments, index 0 gets the top corners, 1 gets none and 2 gets the bottom ones and no
  // divider. A single payment is first and last at once, so it gets all four.
  const isLast = index === length - 1;
  return (
    <View style={[styles.card, { backgroundColor }, !index && styles.first, isLast && styles.last]}>
      <View style={[styles.row, !isLast && [styles.ruled, { borderBottomColor: divider }]]}>
        <KRGText biggerText style={styles.date}>
          {paymentDate && getLongDateWithYear(paymentDate)}
        </KRGText>
        <View style={styles.amount}>
          <SuccessText bold biggerText numberOfLines={1}>
            {`${formatValueWithSpaces(value)} ${translateUnits(amount?.unit || DEFAULT_MONEY_UNIT, value)}`}
          </SuccessText>
          <KRGText medium>{paymentMethod?.name}</KRGText>
        </View>
      </View>
    </View>
  );
}

/**
 * Rows are keyed by payment id. The index steps in where the id is missing, so such a row keeps
 * its identity only while the order stays the same.
 */
export const PaymentsReceivedContent = ({ data }: { data: readonly PaymentRecord[] }) => (
  <FlatList
    data={data}
    keyExtractor={({ id }, index) => id ?? String(index)}
    renderItem={({ item, index }) => (
      <ReceivedPaymentRow item={item} index={index} length={data.length} />
    )}
    tabIndex={0}
    contentContainerStyle={styles.list}
    ListHeaderComponent={
      <KRGText
        i18nKey="billing_received_payment_overview_subtitle"
        billingBigger
        bold
        role="heading"
        style={styles.subtitle}
      />
    }
    ListFooterComponent={
      <KRGText i18nKey="billing_received_payment_overview_vat" regular medium style={styles.note} />
    }
  />
);

/**
 * The components above read these styles only when they render, by which time the module has
 * finished loading, so the constants may stand below them.
 */
const { borderRadius: cardRadius, boxShadow } = cardShape;
const { baseMargin, mainContentPadding: space } = Metrics;

const styles = StyleSheet.create({
  list: { paddingHorizontal: baseMargin, paddingVertical: 30 },
  subtitle: { marginBottom: space },
  card: { paddingHorizontal: space, boxShadow },
  first: { borderTopLeftRadius: cardRadius, borderTopRightRadius: cardRadius },
  last: { borderBottomLeftRadius: cardRadius, borderBottomRightRadius: cardRadius },
  row: { flexDirection: 'row', alignItems: 'center', gap: baseMargin, paddingVertical: space },
  ruled: { borderBottomWidth: Metrics.horizontalLineHeight },
  date: { flex: 1 },
  amount: { alignItems: 'flex-end' },
  note: { marginTop: space, textAlign: 'center' },
});
