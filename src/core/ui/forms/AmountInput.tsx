/*
 * Binds a numeric field to a form and attaches the rules for an amount. The rules decide whether
 * the form accepts the value, and their messages go to the form's state; the colours and the line
 * of help follow `errorMessages` and `helperText` from the owner instead.
 */
import { useController, type FieldValues } from 'react-hook-form';

import { EPatterns } from '@/core/language/patterns';
import { useTheme } from '@/core/theme';
import type { FieldBinding } from './FormInput';
import { getErrorInputProps, getOKInputProps } from './inputColors';
import { KRInput, type KRInputProps } from './KRInput';
import { checkSchemaAmountInput } from './rules';

type AmountInputProps<Values extends FieldValues> = Omit<FieldBinding<Values>, 'rules'> &
  Pick<KRInputProps, 'helperText' | 'value' | 'formatText'> & {
    label: string;
    required?: boolean;
    /** Draws the field in its error colours. */
    errorMessages?: boolean;
  };

/** An amount of money in a form, with a line of help that always shows. */
export function AmountInput<Values extends FieldValues>({
  label,
  name,
  control,
  required = true,
  helperText,
  value,
  errorMessages = false,
  formatText,
}: AmountInputProps<Values>) {
  const theme = useTheme();
  // The first rule that fails gives the message. '12345' passes the length rule, and '123456'
  // fails it with the same message as a wrong pattern.
  const { field } = useController({
    name,
    control,
    rules: {
      required: { value: required, message: 'form_error_amount_required' },
      maxLength: { value: 5, message: 'form_error_amount_pattern' },
      pattern: { value: EPatterns.PARTIAL_AMOUNT, message: 'form_error_amount_pattern' },
      validate: { checkSchema: checkSchemaAmountInput },
    },
  });
  // A given `value` is shown in place of the form's, even an empty one, though typing still writes
  // to the form. Null or undefined in the form shows as an empty field.
  return (
    <KRInput
      {...(errorMessages ? getErrorInputProps(theme) : getOKInputProps(theme))}
      label={label}
      value={value ?? String(field.value ?? '')}
      onChangeText={field.onChange}
      onBlur={field.onBlur}
      fieldRef={field.ref}
      helperText={helperText}
      showHelperText
      keyboardType="numeric"
      formatText={formatText}
      testID="amount_input"
    />
  );
}
