/*
 * Binds one value of a react-hook-form form to a text field. useController registers the rules and
 * hands back the value, the handlers and the error. The error chooses between two sets of colours,
 * and its message stands below the field unless errorMessages replaces it. The caller's other
 * props are spread last, so they win: an onChangeText among them would cut the field off from the
 * form.
 */
import { StyleSheet, View } from 'react-native';
import { useController, type FieldValues, type UseControllerProps } from 'react-hook-form';

import { useTheme } from '@/core/theme';
import { getErrorInputProps, getOKInputProps } from './inputColors';
import { KRInput, type KRInputProps } from './KRInput';

export type FieldBinding<Values extends FieldValues> = Pick<
  UseControllerProps<Values>,
  'control' | 'name' | 'rules'
>;

export type FormInputProps<Values extends FieldValues> = FieldBinding<Values> &
  Omit<KRInputProps, 'label'> & {
    label: string;
    /** Catalogue key of the text under the field; without it the field's own error speaks. */
    errorMessages?: string;
  };

/** A text field of a form. */
export function FormInput<Values extends FieldValues>({
  control,
  name,
  rules,
  errorMessages,
  testID = 'form_input',
  ...rest
}: FormInputProps<Values>) {
  const theme = useTheme();
  // Undefined and null are shown as an empty text and a number as its digits, so the input gets a
  // string for its value.
  const { field, fieldState } = useController({ control, name, rules });
  const { error } = fieldState;
  return (
    <View testID={`${testID}-wrapper`}>
      <KRInput
        {...(error ? getErrorInputProps(theme) : getOKInputProps(theme))}
        error={!!error}
        errorColor={theme.colors.textInput.error.baseColor}
        value={String(field.value ?? '')}
        onChangeText={field.onChange}
        onBlur={field.onBlur}
        fieldRef={field.ref}
        helperText={errorMessages ?? error?.message}
        testID={testID}
        containerStyle={styles.container}
        {...rest}
      />
    </View>
  );
}

const styles = StyleSheet.create({ container: { width: '100%', marginTop: 10, marginBottom: 0 } });
