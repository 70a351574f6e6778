/*
 * Prepares FormInput for email addresses, phone numbers and SMS codes, with the keyboard or
 * autofill hints and the rules that suit each. The caller's props are spread first, so the
 * settings made here win. By default react-hook-form stops at the first broken rule and runs
 * validate last, so checkSchema speaks only when the more specific messages have nothing to say.
 */
import type { FieldValues } from 'react-hook-form';

import { MAX_EMAIL_LENGTH } from '@/core/config/domainConstants';
import { EPatterns } from '@/core/language/patterns';
import { FormInput, type FormInputProps } from './FormInput';
import { checkSchemaEmailInput, checkSchemaPhoneInput, checkSchemaSmsCodeInput } from './rules';

type ReadyInputProps<Values extends FieldValues> = Pick<
  FormInputProps<Values>,
  'control' | 'name' | 'errorMessages' | 'testID'
> & { label?: string; isOptional?: boolean };

/**
 * isOptional switches off the required rule alone; the others stay in force.
 */
export const FormInputEmail = <Values extends FieldValues>({
  label = 'form_title_email',
  isOptional = false,
  ...rest
}: ReadyInputProps<Values>) => (
  <FormInput
    {...rest}
    label={label}
    keyboardType="email-address"
    autoComplete="email"
    autoCapitalize="none"
    autoCorrect={false}
    rules={{
      required: { value: !isOptional, message: 'form_error_email_required' },
      maxLength: { value: MAX_EMAIL_LENGTH, message: 'form_error_email_pattern' },
      pattern: { value: EPatterns.EMAIL_ADDRESS, message: 'form_error_email_pattern' },
      validate: { checkSchema: checkSchemaEmailInput },
    }}
  />
);

/**
 * The limit of 14 counts the plus sign and spaces: '+420777123456' has 13 characters and fits,
 * '+420 777 123 456' has 16 and doesn't.
 */
export const FormInputPhone = <Values extends FieldValues>({
  label = 'form_title_phone',
  isOptional = false,
  ...rest
}: ReadyInputProps<Values>) => (
  <FormInput
    {...rest}
    label={label}
    keyboardType="numeric"
    autoComplete="tel"
    rules={{
      required: { value: !isOptional, message: 'form_error_phone_required' },
      maxLength: { value: 14, message: 'form_error_phone_pattern' },
      pattern: {
        value: EPatterns.PHONE_NUMBER_WITH_OPTIONAL_PREFIX,
        message: 'form_error_phone_pattern',
      },
      validate: { checkSchema: checkSchemaPhoneInput },
    }}
  />
);

/**
 * The 40 here is the looser limit. checkSchema allows six characters, so a longer text that gets
 * past the pattern still fails, with form_error_general.
 */
export const FormInputSmsCode = <Values extends FieldValues>({
  label = 'form_title_sms_code',
  isOptional = false,
  ...rest
}: ReadyInputProps<Values>) => (
  <FormInput
    {...rest}
    label={label}
    autoComplete="one-time-code"
    autoCapitalize="none"
    autoCorrect={false}
    rules={{
      required: { value: !isOptional, message: 'form_error_sms_code_required' },
      maxLength: { value: 40, message: 'form_error_sms_code_pattern' },
      pattern: { value: EPatterns.SMS_CODE, message: 'form_error_sms_code_pattern' },
      validate: { checkSchema: checkSchemaSmsCodeInput },
    }}
  />
);
