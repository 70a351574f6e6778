/*
 * Draws an outlined text field around `OutlinedField`, handing on whatever props it does not deal
 * with itself. Labels and help pass through the translator on the way, unset colours come from the
 * theme, and icons become accessories whose size is added to the field's insets. The text is not
 * held here: it lives in the inner field or with the owner, and is reached through the handle that
 * both refs receive. The one state kept here is a forced caret, used while copying is prevented.
 * Help is drawn below and doubles as the field's accessibility hint.
 */
import {
  useCallback,
  useContext,
  useId,
  useMemo,
  useState,
  type ReactElement,
  type Ref,
} from 'react';
import { Platform, View, type ColorValue, type StyleProp, type ViewStyle } from 'react-native';

import type { PictureSource } from '@/packages/foundation/images/pictureSource';
import { Translator } from '@/packages/foundation/services/translator';
import { useCatalogueVersion } from '@/packages/foundation/services/useCatalogueVersion';
import { AllowFontScalingContext, Colors, useTheme } from '@/packages/foundation/themes';
import { Icon, IconTypes, type IconType } from '../Icon/Icon';
import { KRText } from '../KRText/KRText';
import {
  OutlinedField,
  type FieldHandle,
  type OutlinedFieldProps,
} from '../OutlinedField/OutlinedField';
import { PressableIcon } from './PressableIcon';
import { inputStyles } from './styles';
import { useAnnouncement } from '@/packages/foundation/hooks/useAnnouncement';

/**
 * Passed on so that an owner can type its ref without importing the inner field.
 */
export type { FieldHandle };

/**
 * The selection props are left out because `isPreventingCopy` drives them, and the inner
 * container's style because it comes in as `textInputContainerStyle`.
 */
export interface KRInputProps extends Omit<
  OutlinedFieldProps,
  'selection' | 'onSelectionChange' | 'inputContainerStyle'
> {
  textInputContainerStyle?: StyleProp<ViewStyle>;
  showLeftIcon?: boolean;
  leftIconName?: PictureSource;
  leftIconType?: IconType;
  leftIconColor?: ColorValue;
  leftIconStyle?: StyleProp<ViewStyle>;
  /**
   * Also sets the room kept free at this end: the default 24 gives an inset of 24 + 7 = 31, unless
   * `contentInset` has its own `left`.
   */
  leftIconSize?: number;
  leftIconAccessibilityLabel?: string;
  showRightIcon?: boolean;
  rightIconName?: PictureSource;
  rightIconType?: IconType;
  rightIconColor?: ColorValue;
  rightIconStyle?: StyleProp<ViewStyle>;
  /**
   * Also sets the room kept free at this end: the default 24 gives an inset of 24 + 17 = 41,
   * unless `contentInset` has its own `right`.
   */
  rightIconSize?: number;
  rightIconContainerStyle?: StyleProp<ViewStyle>;
  /**
   * Without it, or with `disableRightIconPress`, the icon is still drawn but is no button.
   */
  rightIconPress?: () => void;
  disableRightIconPress?: boolean;
  rigthIconTestID?: string;
  rightIconAccessibilityLabel?: string;
  /**
   * Gates both kinds of help: while false, neither `helperText` nor `customHelperText` is drawn.
   */
  showHelperText?: boolean;
  /**
   * A catalogue key. It still supplies the accessibility hint when `customHelperText` is drawn
   * instead.
   */
  helperText?: string;
  /** Drawn in place of the helper text. */
  customHelperText?: ReactElement;
  helperTextColor?: ColorValue;
  helperTextTestID?: string;
  helperAccessibilityLabel?: string;
  containerTestID?: string;
  containerAccessibilityLabel?: string;
  /**
   * Serves as the field's test ID when `testID` is missing or empty.
   */
  inputAccessibilityLabel?: string;
  /** Receives the field as `ref` does. */
  fieldRef?: Ref<FieldHandle>;
  /** The caret can be placed, but no text can be selected and so copied. */
  isPreventingCopy?: boolean;
}

/**
 * Fills either kind of ref, a function or an object, and skips one that was not given. React
 * passes `null` when the field goes away, and that must reach the receiver too, or it would keep a
 * dead handle.
 */
const hand = (receiver: Ref<FieldHandle> | undefined, field: FieldHandle | null) => {
  if (typeof receiver === 'function') receiver(field);
  else if (receiver && 'current' in receiver) receiver.current = field;
};

/**
 * Gives `false` for a missing colour, which a style array ignores, so the icon is not handed an
 * undefined tint.
 */
const tinted = (tintColor?: ColorValue) => tintColor !== undefined && { tintColor };

/** The kit's text field: catalogue texts, an icon at either end and a line of help below. */
export function KRInput({
  ref,
  fieldRef,
  label,
  upperLabel,
  labelFontSize = 14.6,
  fontSize = 18.7,
  textColor,
  baseColor,
  tintColor,
  selectionColor = Platform.OS === 'android' ? Colors.krRedRGBA(0.2) : Colors.krRed,
  labelTextStyle,
  contentInset,
  containerStyle,
  textInputContainerStyle,
  showLeftIcon = false,
  leftIconName,
  leftIconType = IconTypes.image,
  leftIconColor,
  leftIconStyle,
  leftIconSize = 24,
  leftIconAccessibilityLabel,
  showRightIcon = false,
  rightIconName,
  rightIconType = IconTypes.image,
  rightIconColor,
  rightIconStyle,
  rightIconSize = 24,
  rightIconContainerStyle,
  rightIconPress,
  disableRightIconPress = false,
  rigthIconTestID,
  rightIconAccessibilityLabel,
  showHelperText = false,
  helperText,
  customHelperText,
  helperTextColor,
  helperTextTestID,
  helperAccessibilityLabel,
  containerTestID,
  containerAccessibilityLabel,
  testID,
  inputAccessibilityLabel,
  allowFontScaling,
  isPreventingCopy = false,
  ...rest
}: KRInputProps) {
  useCatalogueVersion();
  const { textInput } = useTheme().colors;
  const inkColor = textInput.default.baseColorTwo;
  const scalesFonts = useContext(AllowFontScalingContext);
  // Undefined leaves the selection to the field itself; a value pins it, and is set only while
  // copying is prevented.
  const [caret, setCaret] = useState<{ start: number; end: number }>();

  // Serves two receivers with the one ref the inner field takes. It keeps its identity while both
  // stay the same; a new function on each render would make React detach and attach the handle
  // every time.
  const receiveField = useCallback(
    (field: FieldHandle | null) => {
      hand(ref, field);
      hand(fieldRef, field);
    },
    [ref, fieldRef],
  );

  // Ties the field to its help on the web. The view with this ID is drawn even without help, so
  // the live region already exists when a text appears in it.
  const helperId = useId();
  // Undefined when help is switched off or its key is empty, so the field never gets a hint for a
  // text that is not shown.
  const help = showHelperText && helperText ? Translator.translate(helperText) : undefined;
  useAnnouncement(help);
  const helperColor = helperTextColor ?? textInput.error.helperText;
  const helperStyle = useMemo(
    () => [inputStyles.helperTextStyle, { color: helperColor }],
    [helperColor],
  );

  // The order of the field's props matters: the hint and `aria-describedby` stand before `rest`,
  // so a caller may replace them, while what follows `rest` wins over it.
  return (
    <View
      style={[inputStyles.containerStyle, containerStyle]}
      testID={containerTestID}
      accessibilityLabel={containerAccessibilityLabel}
    >
      <OutlinedField
        accessibilityHint={help}
        {...(Platform.OS === 'web' && showHelperText && { 'aria-describedby': helperId })}
        {...rest}
        {...(showLeftIcon && {
          // Takes the place of a left accessory in `rest`, but only while the icon is shown;
          // otherwise the caller's own one remains.
          renderLeftAccessory: () => (
            <Icon
              name={leftIconName}
              type={leftIconType}
              size={leftIconSize}
              style={[tinted(leftIconColor), leftIconStyle]}
              accessibilityLabel={leftIconAccessibilityLabel}
            />
          ),
        })}
        {...(showRightIcon && {
          // Dropping the handler, rather than passing a flag, is what turns the icon from a button
          // into a mere picture for `PressableIcon`.
          renderRightAccessory: () => (
            <PressableIcon
              onPress={disableRightIconPress ? undefined : rightIconPress}
              testID={rigthIconTestID}
              accessibilityLabel={rightIconAccessibilityLabel}
              containerStyle={rightIconContainerStyle}
              name={rightIconName}
              type={rightIconType}
              size={rightIconSize}
              style={[tinted(rightIconColor), rightIconStyle]}
            />
          ),
        })}
        ref={receiveField}
        testID={testID || inputAccessibilityLabel}
        contentInset={{
          input: 12.5,
          label: 0,
          right: showRightIcon ? rightIconSize + 17 : undefined,
          left: showLeftIcon ? leftIconSize + 7 : undefined,
          ...contentInset,
        }}
        selectionColor={selectionColor}
        upperLabel={upperLabel && Translator.translate(upperLabel)}
        label={label && Translator.translate(label)}
        tintColor={tintColor ?? inkColor}
        baseColor={baseColor ?? inkColor}
        textColor={textColor ?? inkColor}
        labelFontSize={labelFontSize}
        fontSize={fontSize}
        labelTextStyle={labelTextStyle ?? { color: textInput.default.labelTextColor }}
        inputContainerStyle={textInputContainerStyle}
        allowFontScaling={scalesFonts ?? allowFontScaling}
        {...(isPreventingCopy && {
          selection: caret,
          // Selecting from 1 to 4 stores a caret at 4, which collapses the selection to its end. A
          // plain caret, say 2 to 2, stores `undefined` and frees the field; were the old value
          // kept, the caret would stay pinned at 4.
          onSelectionChange: ({ nativeEvent }) => {
            const { start, end } = nativeEvent.selection;
            setCaret(start === end ? undefined : { start: end, end });
          },
        })}
      />
      <View
        id={helperId}
        accessibilityLiveRegion="polite"
        style={showHelperText && inputStyles.helperTextContainerStyle}
      >
        {showHelperText &&
          (customHelperText ?? (
            <KRText
              i18nKey={helperText}
              style={helperStyle}
              testID={helperTextTestID || helperAccessibilityLabel}
            />
          ))}
      </View>
    </View>
  );
}
