/*
 * Shows the remaining amount of a bill with its due date, and below it rows whose values are
 * copied to the clipboard when pressed. The component keeps no state: it reads everything from the
 * bill on each render. Each row decides for itself whether it has something to show, so the caller
 * lists them without conditions.
 */
import { StyleSheet, View } from 'react-native';

import { formatCrowns } from '@/core/format/crowns';
import { getShortDateWithFullYear } from '@/core/language/dates';
import { Metrics, useTheme, useThemeImages } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { Translator } from '@/packages/foundation/services/translator';
import { copyToClipboard } from '@/platform/clipboard';
import { readSymbol, type PayableBill } from '../model/records';

/**
 * An empty value drops the whole row. The theme hooks have to stay above that return, as React
 * needs the same hooks in the same order on each render.
 */
function CopyRow({ label, value }: { label: string; value: string }) {
  const borderTopColor = useTheme().colors.divider;
  const { icCopy } = useThemeImages();
  if (!value) return null;
  return (
    <Touchable
      role="button"
      aria-label={Translator.translate('billing_copy_value', [], {
        label: Translator.translate(label),
        value,
      })}
      onPress={() => void copyToClipboard(value)}
      style={[styles.row, { borderTopColor }]}
    >
      <KRGText i18nKey={label} regular style={styles.label} />
      <KRGText regular bold>
        {value}
      </KRGText>
      <Icon name={icCopy} size={Metrics.icons.small} />
    </Touchable>
  );
}

/** What is owed, and all that a bank transfer of it needs. */
export function FullAmount({ bill }: { bill: PayableBill }) {
  const { inActiveColorThree } = useTheme().colors;
  // Tested by type and not by truth further down, so that an amount of 0 is still shown as a sum,
  // while null or undefined gives the text for an unknown amount.
  const owed = bill.remainingAmount?.value;
  // Guards the joined value too: account 123 with code 45 gives "123/45", but without an account
  // the row disappears instead of showing a lone slash and code.
  const account = readSymbol(bill, 'bankAccountNumber');
  return (
    <>
      <View style={styles.sum}>
        {typeof owed === 'number' ? (
          <KRGText h1 bold>
            {formatCrowns(owed)}
          </KRGText>
        ) : (
          <KRGText i18nKey="billing_remaining_amount_unknown" biggerText bold textAlign="center" />
        )}
        {!!bill.paymentDueDate && (
          <KRGText
            i18nKey="billing_payment_due_date"
            translateOption={{ date: getShortDateWithFullYear(bill.paymentDueDate) }}
            regular
            color={inActiveColorThree}
          />
        )}
      </View>
      <CopyRow
        label="billing_bill_number"
        value={account && `${account}/${readSymbol(bill, 'bankAccountCode')}`}
      />
      <CopyRow label="billing_variable_symbol" value={readSymbol(bill, 'variableSymbol')} />
      <CopyRow label="billing_specific_symbol" value={readSymbol(bill, 'specificSymbol')} />
    </>
  );
}

const styles = StyleSheet.create({
  sum: { alignItems: 'center', gap: Metrics.smallMargin, marginBottom: Metrics.section },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.baseMargin,
    minHeight: 48,
    borderTopWidth: Metrics.horizontalLineHeight,
  },
  label: { flex: 1 },
});
