import { useImperativeHandle, useRef, useState, type ReactNode, type Ref } from 'react';
import {
  Platform,
  StyleSheet,
  Text,
  TextInput,
  View,
  type ColorValue,
  type StyleProp,
  type TextInputProps,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { Fonts, useTheme } from '@/packages/foundation/themes';
import { KRText } from '../KRText/KRText';
import { FieldOutline, lineHeightOf } from './FieldOutline';
import { rewrite } from './rewrite';

/** What can be done to a field from outside. */
export interface FieldHandle {
  focus(): void;
  blur(): void;
  isFocused(): boolean;
  getValue(): string;
  /** Writes a text into a field that holds its own, without a change event. */
  setValue(text: string): void;
}

/** Room inside the outline, besides the field's own. */
interface ContentInset {
  left?: number;
  right?: number;
  /** Above and below the text. */
  input?: number;
  /** How far the resting label stands below the text's place. */
  label?: number;
}

export interface OutlinedFieldProps extends Omit<TextInputProps, 'style'> {
  ref?: Ref<FieldHandle>;
  /** The text shown. Without it the field holds its own text, which `setValue` can replace. */
  value?: string;
  /** Stands in the field while that is empty, and moves to the outline for what is typed. */
  label?: string;
  /** Always stands on the outline; `label` then serves as a placeholder. */
  upperLabel?: string;
  prefix?: string;
  suffix?: string;
  /** Applied to each new text before it is shown and reported. */
  formatText?: (text: string) => string;
  disabled?: boolean;
  /** true marks the field as wrong; a text is shown below it as well. */
  error?: string | boolean;
  errorColor?: ColorValue;
  baseColor?: ColorValue;
  /** Colour of outline and label while the field has the focus. */
  tintColor?: ColorValue;
  textColor?: ColorValue;
  fontSize?: number;
  labelFontSize?: number;
  contentInset?: ContentInset;
  /** Drawn at the start of the field, in the room that `contentInset` keeps free. */
  renderLeftAccessory?: () => ReactNode;
  /** Likewise at the end. */
  renderRightAccessory?: () => ReactNode;
  style?: StyleProp<TextStyle>;
  labelTextStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  inputContainerStyle?: StyleProp<ViewStyle>;
}

/** A text field in an outline, with a label that makes room for what is typed. */
export function OutlinedField({
  ref,
  value,
  defaultValue = '',
  label: ownLabel,
  upperLabel,
  placeholder = upperLabel && ownLabel,
  prefix,
  suffix,
  formatText,
  disabled = false,
  editable = true,
  error = false,
  errorColor,
  baseColor,
  tintColor,
  textColor,
  fontSize = Fonts.size.input,
  labelFontSize = Fonts.size.medium,
  contentInset: { left = 0, right = 0, input: inputInset = 12.5, label: labelInset = 0 } = {},
  renderLeftAccessory,
  renderRightAccessory,
  style,
  labelTextStyle,
  containerStyle,
  inputContainerStyle,
  allowFontScaling,
  onFocus,
  onBlur,
  onChangeText,
  ...rest
}: OutlinedFieldProps) {
  const { textInput } = useTheme().colors;
  const input = useRef<TextInput>(null);
  const [ownText, setOwnText] = useState(defaultValue);
  const [isFocused, setFocused] = useState(false);
  const text = value ?? ownText;

  useImperativeHandle(
    ref,
    () => ({
      focus: () => input.current?.focus(),
      blur: () => input.current?.blur(),
      isFocused: () => input.current?.isFocused() ?? false,
      getValue: () => text,
      setValue: setOwnText,
    }),
    [text],
  );

  const label = upperLabel || ownLabel;
  const isRaised = isFocused || text !== '' || !!placeholder;
  const restColor = baseColor ?? textInput.default.baseColor;
  const restLabelColor = StyleSheet.flatten(labelTextStyle)?.color ?? restColor;
  const focusColor = tintColor ?? textInput.default.tintColor;
  const stateColor = error
    ? (errorColor ?? textInput.error.baseColor)
    : isFocused
      ? focusColor
      : undefined;

  const start = sidePadding + left;
  const end = sidePadding + right;
  const textStyle = [styles.text, { fontSize, color: textColor ?? textInput.default.baseColorTwo }];
  const affix = (content: string | undefined, affixStyle: TextStyle) =>
    isRaised && content ? (
      <Text style={[textStyle, affixStyle]} allowFontScaling={allowFontScaling}>
        {content}
      </Text>
    ) : undefined;
  const before = affix(prefix, { paddingLeft: start });
  const after = affix(suffix, { paddingRight: end });

  return (
    <View style={[disabled && styles.disabled, containerStyle]}>
      <View style={[styles.box, { marginTop: label ? labelFontSize / 2 : 0 }, inputContainerStyle]}>
        {before}
        <TextInput
          placeholderTextColor={restLabelColor}
          cursorColor={focusColor}
          accessibilityLabel={label}
          aria-disabled={disabled}
          {...(Platform.OS === 'web' && { 'aria-invalid': !!error })}
          {...rest}
          ref={input}
          value={text}
          placeholder={placeholder}
          editable={editable && !disabled}
          allowFontScaling={allowFontScaling}
          style={[
            textStyle,
            styles.input,
            {
              height: lineHeightOf(fontSize) + 2 * inputInset,
              paddingLeft: before ? affixGap : start,
              paddingRight: after ? affixGap : end,
            },
            style,
          ]}
          onChangeText={(typed) => {
            const next = formatText ? formatText(typed) : typed;
            if (formatText && next !== typed) rewrite(input.current, formatText);
            setOwnText(next);
            onChangeText?.(next);
          }}
          onFocus={(event) => {
            setFocused(true);
            onFocus?.(event);
          }}
          onBlur={(event) => {
            setFocused(false);
            onBlur?.(event);
          }}
        />
        {after}
        <FieldOutline
          label={label}
          isRaised={isRaised}
          color={stateColor ?? restColor}
          labelColor={stateColor ?? restLabelColor}
          fontSize={fontSize}
          labelFontSize={labelFontSize}
          labelStyle={labelTextStyle}
          left={start}
          right={end}
          top={inputInset + labelInset}
          allowFontScaling={allowFontScaling}
        />
        {renderLeftAccessory && (
          <View style={[styles.accessory, { left: sidePadding }]}>{renderLeftAccessory()}</View>
        )}
        {renderRightAccessory && (
          <View style={[styles.accessory, { right: sidePadding }]}>{renderRightAccessory()}</View>
        )}
      </View>
      {typeof error === 'string' && (
        <KRText i18nKey={error} style={[styles.error, { color: stateColor }]} />
      )}
    </View>
  );
}

const sidePadding = 12;
const affixGap = 4;

const styles = StyleSheet.create({
  disabled: { opacity: 0.38 },
  box: { flexDirection: 'row', alignItems: 'center' },
  text: { fontFamily: Fonts.type.KRFont },
  input: {
    flex: 1,
    minWidth: 0,
    padding: 0,
    includeFontPadding: false,
    textAlignVertical: 'center',
    // The outline shows the focus.
    ...(Platform.OS === 'web' && { outlineStyle: 'none' as 'solid' }),
  },
  accessory: { position: 'absolute', top: 0, bottom: 0, justifyContent: 'center' },
  error: { fontSize: Fonts.size.medium, marginTop: 4, marginHorizontal: sidePadding },
});
