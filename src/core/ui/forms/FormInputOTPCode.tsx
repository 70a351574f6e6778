/*
 * Ties the code boxes to a form value through field.onChange; the empty text they report when a
 * box is cleared breaks the required rule, as a missing code does.
 */
import { useController, type FieldValues } from 'react-hook-form';

import type { FieldBinding } from './FormInput';
import { InputOTPCode } from './InputOTPCode';

/** A one-time code in a form. */
export function FormInputOTPCode<Values extends FieldValues>({
  control,
  name,
}: Omit<FieldBinding<Values>, 'rules'>) {
  const { field, fieldState } = useController({
    control,
    name,
    rules: { required: { value: true, message: 'form_error_email_code_required' } },
  });
  return <InputOTPCode onChange={field.onChange} error={fieldState.error} />;
}
