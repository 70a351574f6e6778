/*
 * Puts a visible label above a multi-line input and accepts the usual input props.
 */
import { StyleSheet, TextInput, View, type TextInputProps } from 'react-native';

import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { Translator } from '@/packages/foundation/services/translator';
import { Fonts, useTheme } from '@/packages/foundation/themes';
import { sharedStyles } from '../styles';

/**
 * The label is both shown and spoken. The visible text is hidden from screen readers, because the
 * input already carries the same words as its own label.
 */
interface TextAreaProps extends TextInputProps {
  /** Catalogue key. */
  label: string;
}

/** A field for a few lines of text. */
export function TextArea({ label, style, ...input }: TextAreaProps) {
  const theme = useTheme();
  const { text, note } = sharedStyles(theme);
  // Input props are spread after the defaults, so a caller can override them, the spoken label
  // included. The style is taken out beforehand and added last, so it extends the field's look
  // instead of replacing it.
  return (
    <View>
      <KRText i18nKey={label} aria-hidden style={note} />
      <TextInput
        multiline
        textAlignVertical="top"
        aria-label={Translator.translate(label)}
        {...input}
        style={[
          text,
          styles.field,
          { borderColor: theme.colors.textInput.default.baseColorTwo },
          style,
        ]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  field: {
    ...Fonts.type.normal,
    minHeight: 114,
    marginTop: 6,
    padding: 12,
    borderWidth: 1,
    borderRadius: 6.2,
  },
});
