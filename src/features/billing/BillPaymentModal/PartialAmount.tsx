/*
 * Draws the input for a part of the bill, with a hint that follows the verdict on the typed text.
 * It judges nothing itself: the parent passes the form's control along with the finished verdict,
 * and getHint turns that verdict into words.
 */
import type { Control } from 'react-hook-form';
import { StyleSheet } from 'react-native';

import { formatCrowns } from '@/core/format/crowns';
import { Metrics, useTheme } from '@/core/theme';
import { AmountInput } from '@/core/ui/forms/AmountInput';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { Translator } from '@/packages/foundation/services/translator';
import { MAX_AMOUNT, MIN_AMOUNT, type JudgedAmount } from './paymentAmount';

export interface AmountForm {
  partialAmount: string;
}

export interface PartialAmountProps {
  control: Control<AmountForm>;
  custom: JudgedAmount;
  owed?: number;
}

/**
 * A valid amount has no fault and reaches the default case, which tells what will be left: 2000
 * owed and 500 typed leaves 1500. Where the debt is unknown there is no such hint, and the upper
 * limit named is MAX_AMOUNT.
 */
function getHint({ amount, fault }: JudgedAmount, owed?: number) {
  switch (fault) {
    case 'empty':
    case 'low':
      return Translator.translate('billing_custom_payment_low_amount', [], {
        minAmount: formatCrowns(MIN_AMOUNT),
      });
    case 'invalid':
      return 'billing_custom_payment_invalid_amount';
    case 'high':
      return `${Translator.translate('billing_custom_payment_high_amount', [], { maxAmount: formatCrowns(owed ?? MAX_AMOUNT) })}.`;
    default:
      if (owed === undefined) return undefined;
      return Translator.translate('billing_custom_payment_remaining_amount', [], {
        remainingValue: formatCrowns(owed - amount),
      });
  }
}

/**
 * An empty input shows the minimum as plain help; the other faults mark the hint as an error.
 */
export const PartialAmount = ({ control, custom, owed }: PartialAmountProps) => (
  <>
    <KRGText
      i18nKey="billing_partial_payment_description"
      regular
      color={useTheme().colors.headerColor}
      style={styles.description}
    />
    <AmountInput
      control={control}
      name="partialAmount"
      label="billing_enter_amount"
      helperText={getHint(custom, owed)}
      errorMessages={Boolean(custom.fault) && custom.fault !== 'empty'}
    />
  </>
);

const styles = StyleSheet.create({ description: { marginBottom: Metrics.section } });
