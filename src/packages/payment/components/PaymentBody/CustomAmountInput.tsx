/*
 * Draws a controlled number field with a hint below it that names the highest amount. The text and
 * the verdict on it both come from the parent, and typing only calls back. One flag, isTooHigh,
 * then switches the colours, the hint, and whether the currency or a warning triangle stands at
 * the right.
 */
import { StyleSheet, View } from 'react-native';

import { KRInput } from '@/packages/foundation/components/KRInput/KRInput';
import { Images } from '@/packages/foundation/featureTheme/images';
import { Translator } from '@/packages/foundation/services/translator';
import { useTheme } from '@/packages/foundation/themes';
import type { CustomAmountValidation } from '../../customAmount';
import { useCommonStyles, useFieldColors } from '../../styles';
import { testIds } from '../../testIds';

export interface CustomAmountInputProps {
  customAmount?: string;
  onChangeCustomAmount?: (text: string) => void;
  customAmountValidation?: CustomAmountValidation;
  /**
   * Its digits also limit the length of the text: 150 allows three characters, so 999 can still be
   * typed and has to be caught by the validation. Left out, it counts as 0 and allows one
   * character.
   */
  customAmountMaximum?: number;
  currency?: string;
}

/** The field for an amount of the user's own. Only one that is too high looks wrong. */
export function CustomAmountInput({
  customAmount = '',
  onChangeCustomAmount,
  customAmountValidation,
  customAmountMaximum = 0,
  currency = '',
}: CustomAmountInputProps) {
  const common = useCommonStyles();
  const { colors } = useTheme();
  // An empty field does not look wrong, even if the parent still passes MAX_ERROR for it.
  const isTooHigh = customAmount !== '' && customAmountValidation === 'MAX_ERROR';
  // When the amount is too high, baseColor from here also colours the typed text and the hint.
  const field = useFieldColors(isTooHigh);
  // Both hints receive the same two placeholders, the maximum and the trimmed currency.
  const hint = isTooHigh
    ? 'custom_auto_top_up_field_lower_hint_error'
    : 'custom_auto_top_up_field_lower_hint';

  return (
    <View style={[common.inset, styles.field]} testID={testIds.CustomAmountContainer}>
      <KRInput
        {...field}
        upperLabel="custom_auto_top_up_field_upper_hint"
        label="custom_auto_top_up_field_hint"
        value={customAmount}
        onChangeText={onChangeCustomAmount}
        keyboardType="number-pad"
        maxLength={String(customAmountMaximum).length}
        textColor={isTooHigh ? field.baseColor : colors.textColor}
        suffix={isTooHigh ? undefined : currency.trim()}
        showRightIcon={isTooHigh}
        rightIconName={Images.ic_red_triangle}
        rightIconSize={29}
        rigthIconTestID={testIds.IcRedTriangle}
        showHelperText
        helperText={Translator.translate(hint, [customAmountMaximum, currency.trim()])}
        helperTextColor={isTooHigh ? field.baseColor : colors.subtitle}
        helperTextTestID={testIds.CustomAmountPlaceHolder}
        testID={testIds.CustomAmount}
      />
    </View>
  );
}

const styles = StyleSheet.create({ field: { marginBottom: 84 } });
