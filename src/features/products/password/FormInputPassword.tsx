import { useController, type FieldValues } from 'react-hook-form';
import { Platform, View } from 'react-native';

import { useTheme } from '@/core/theme';
import type { FieldBinding } from '@/core/ui/forms/FormInput';
import { getErrorInputProps, getOKInputProps } from '@/core/ui/forms/inputColors';
import { PasswordInput } from '@/packages/foundation/components/PasswordInput/PasswordInput';
import { Translator } from '@/packages/foundation/services/translator';

type FormInputPasswordProps<Values extends FieldValues> = FieldBinding<Values> & {
  label: string;
  testID?: string;
};

export function FormInputPassword<Values extends FieldValues>({
  label,
  testID = 'password_input',
  ...binding
}: FormInputPasswordProps<Values>) {
  const theme = useTheme();
  const { field, fieldState } = useController(binding);
  const message = fieldState.error?.message;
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
        keyboardType={Platform.OS === 'ios' ? 'ascii-capable' : 'default'}
        // The phone must not fill in, or keep, this password as that of this app.
        textContentType="oneTimeCode"
        testID={testID}
      />
    </View>
  );
}
