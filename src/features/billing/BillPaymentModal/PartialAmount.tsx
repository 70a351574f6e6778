import type { Control } from 'react-hook-form';
import { StyleSheet } from 'react-native';

import { formatCrowns } from '@/core/format/crowns';
import { Metrics, useTheme } from '@/core/theme';
import { AmountInput } from '@/core/ui/forms/AmountInput';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { Translator } from '@/packages/foundation/services/translator';
import { MIN_AMOUNT, type JudgedAmount } from './paymentAmount';

export interface AmountForm {
  partialAmount: string;
}

export interface PartialAmountProps {
  control: Control<AmountForm>;
  custom: JudgedAmount;
  max: number;
}

function getHint({ amount, fault }: JudgedAmount, max: number) {
  switch (fault) {
    case 'empty':
    case 'low':
      return Translator.translate('billing_custom_payment_low_amount', [], {
        minAmount: formatCrowns(MIN_AMOUNT),
      });
    case 'invalid':
      return 'billing_custom_payment_invalid_amount';
    case 'high':
      return `${Translator.translate('billing_custom_payment_high_amount', [], { maxAmount: formatCrowns(max) })}.`;
    default:
      return Translator.translate('billing_custom_payment_remaining_amount', [], {
        remainingValue: formatCrowns(max - amount),
      });
  }
}

export const PartialAmount = ({ control, custom, max }: PartialAmountProps) => (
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
      helperText={getHint(custom, max)}
      errorMessages={Boolean(custom.fault) && custom.fault !== 'empty'}
    />
  </>
);

const styles = StyleSheet.create({ description: { marginBottom: Metrics.section } });
