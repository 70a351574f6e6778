/*
 * Ties a password input to a react-hook-form field. useController supplies the value, the handlers
 * and the error, and from these one message is chosen. That message alone decides the colours, the
 * error flag and the helper text, so the three can't disagree.
 */
import { useController, type FieldValues } from 'react-hook-form';
import { Platform, View, type KeyboardTypeOptions } from 'react-native';

import { useTheme } from '@/core/theme';
import type { FieldBinding } from '@/core/ui/forms/FormInput';
import { getErrorInputProps, getOKInputProps } from '@/core/ui/forms/inputColors';
import { checkSchemaPasswordInput } from '@/core/ui/forms/rules';
import { PasswordInput } from '@/packages/foundation/components/PasswordInput/PasswordInput';
import { Translator } from '@/packages/foundation/services/translator';

type FormInputPasswordProps<Values extends FieldValues> = FieldBinding<Values> & {
  label: string;
  /** Catalogue key of the text under the field; without it the field's own error speaks. */
  errorMessages?: string;
  keyboardType?: KeyboardTypeOptions;
  testID?: string;
  rigthIconTestID?: string;
};

/** A form with a schema goes by that instead. */
const ownRules = {
  required: 'form_error_password_required',
  maxLength: { value: 15, message: 'form_error_password_pattern' },
  validate: checkSchemaPasswordInput,
};

/**
 * The ascii-capable keyboard exists only on iOS, hence the choice by platform. What remains in
 * binding after the named props goes to useController untouched.
 */
export function FormInputPassword<Values extends FieldValues>({
  label,
  errorMessages,
  keyboardType = Platform.OS === 'ios' ? 'ascii-capable' : 'default',
  testID = 'password_input',
  rigthIconTestID,
  rules,
  ...binding
}: FormInputPasswordProps<Values>) {
  const theme = useTheme();
  // The caller's rules are spread last, so they replace own rules of the same name and leave the
  // others in place. Options that don't validate, such as deps, pass through here too.
  const { field, fieldState } = useController({ ...binding, rules: { ...ownRules, ...rules } });
  // A message from the caller beats the field's own and marks the field as wrong even while the
  // form holds it valid. Further down, a missing value becomes an empty text, as String(undefined)
  // would put the word "undefined" into the input.
  const message = errorMessages ?? fieldState.error?.message;
  return (
    <View testID={`${testID}-wrapper`}>
      <PasswordInput
        {...(message ? getErrorInputProps(theme) : getOKInputProps(theme))}
        label={Translator.translate(label)}
        error={!!message}
        errorColor={theme.colors.textInput.error.baseColor}
        helperText={message && Translator.translate(message)}
        value={String(field.value ?? '')}
        onChangeText={field.onChange}
        onBlur={field.onBlur}
        keyboardType={keyboardType}
        // The phone must not fill in, or keep, this password as that of this app.
        textContentType="oneTimeCode"
        testID={testID}
        helperTextTestID={`${testID}-errorMessage`}
        rigthIconTestID={rigthIconTestID}
      />
    </View>
  );
}
