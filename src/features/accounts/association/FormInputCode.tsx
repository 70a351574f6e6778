import { useWatch, type FieldValues } from 'react-hook-form';

import { EPatterns } from '@/core/language/patterns';
import { FormInput, type FormInputProps } from '@/core/ui/forms/FormInput';

/** Capitals in three groups of four; a full group is followed by its hyphen at once. */
export const codeFormatter = (text: string) =>
  text
    .toUpperCase()
    .replace(/[-\s]/g, '')
    .slice(0, 12)
    .replace(/.{4}/g, (group, at: number) => (at < 8 ? `${group}-` : group));

type FormInputCodeProps<Values extends FieldValues> = Pick<
  FormInputProps<Values>,
  'control' | 'name' | 'errorMessages' | 'testID'
> & { label?: string; isOptional?: boolean };

export function FormInputCode<Values extends FieldValues>({
  label = 'form_title_sms_code',
  isOptional = false,
  ...field
}: FormInputCodeProps<Values>) {
  const shown: unknown = useWatch({ control: field.control, name: field.name });
  // A deleted hyphen would come straight back, so it takes the character before it along.
  const format = (typed: string) =>
    codeFormatter(shown === `${typed}-` ? typed.slice(0, -1) : typed);

  return (
    <FormInput
      {...field}
      label={label}
      autoComplete="one-time-code"
      autoCapitalize="characters"
      autoCorrect={false}
      formatText={format}
      rules={{
        required: { value: !isOptional, message: 'form_error_email_code_required' },
        pattern: { value: EPatterns.EMAIL_CODE, message: 'form_error_sms_code_pattern' },
      }}
    />
  );
}
