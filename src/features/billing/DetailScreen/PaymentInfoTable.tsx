/*
 * Lays out the facts of a payment as label and value cells, two to a row. The state sticker is
 * always there; the second cell, the due date and the period appear only when they have values,
 * and the cells after a gap move up.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { getDateWithPeriods } from '@/core/language/dates';
import { nonBreakableString } from '@/core/language/text';
import { Metrics } from '@/core/theme';
import { Sticker } from '@/core/ui/ImportanceCard/Sticker';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { Translator } from '@/packages/foundation/services/translator';
import type { PaymentInfo } from '../model/paymentInfo';

const day = (date: string) => nonBreakableString(getDateWithPeriods(date));

/**
 * A string child is set in bold text, any other node is rendered as it is. The period below is
 * therefore one template string: separate expressions would arrive as an array and miss the text
 * element.
 */
const Cell = ({ label, children }: PropsWithChildren<{ label: string }>) => (
  <View style={styles.cell}>
    <KRGText i18nKey={label} smaller />
    {typeof children === 'string' ? (
      <KRGText regular bold>
        {children}
      </KRGText>
    ) : (
      children
    )}
  </View>
);

export function PaymentInfoTable({
  roundSticker,
  dueDate,
  billingPeriod,
  infoTableSecondCell,
}: PaymentInfo) {
  // A missing period becomes two undefined dates; with only one date the cell is left out.
  const { billingStartDate: start, billingEndDate: end } = billingPeriod ?? {};
  return (
    <View style={styles.table}>
      <Cell label="billing_payment_info_state">
        <Sticker
          text={Translator.translate(roundSticker.key, [], roundSticker.translationOptions)}
          type={roundSticker.type}
          style={styles.sticker}
        />
      </Cell>
      {!!infoTableSecondCell?.value && (
        <Cell label={infoTableSecondCell.key}>{infoTableSecondCell.value}</Cell>
      )}
      {!!dueDate && <Cell label="billing_payment_info_due_date">{day(dueDate)}</Cell>}
      {!!start && !!end && (
        <Cell label="billing_payment_info_billing_period">{`${day(start)}\u00a0- ${day(end)}`}</Cell>
      )}
    </View>
  );
}

/**
 * Two cells of 48% fit in a row, and space-between puts the remaining 4% between them.
 */
const styles = StyleSheet.create({
  table: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: Metrics.QMA12.verticalMargin,
  },
  cell: { width: '48%', alignItems: 'flex-start', gap: Metrics.smallMargin },
  sticker: { maxWidth: '100%', paddingHorizontal: Metrics.baseMargin },
});
