import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import type { PictureSource } from '@/packages/foundation/images/pictureSource';
import { useTheme } from '@/packages/foundation/themes';
import { Icon } from '../Icon/Icon';
import { KRText, type KRTextProps } from '../KRText/KRText';
import { Touchable } from '../Touchable/Touchable';
import { buttonStyles, ownHeight } from './styles';

export type ButtonType = keyof ReturnType<typeof buttonStyles>;

interface ButtonIcon {
  name?: PictureSource;
  size?: number;
}

export interface KRButtonProps {
  /** A catalogue key; any other text is shown as it stands. */
  title?: string;
  placeHolders?: KRTextProps['placeHolders'];
  onPress?: () => void;
  type?: ButtonType;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  disabled?: boolean;
  disabledStyle?: StyleProp<ViewStyle>;
  disabledTextStyle?: StyleProp<TextStyle>;
  /** Of a button that folds something: tells a screen reader whether that is open. */
  expanded?: boolean;
  leftIcon?: ButtonIcon;
  rightIcon?: ButtonIcon;
  testKey?: string;
  testID?: string;
  /** What a screen reader says in place of the title: needed where only an icon shows. */
  accessibilityLabel?: string;
  textAccessibilityLabel?: string;
  allowFontScaling?: boolean;
  /** How far, in points, the touch target reaches over a button drawn lower than 44. */
  slop?: number;
}

/** The push button of the whole app. */
export function KRButton({
  title,
  placeHolders,
  onPress,
  type = 'primary',
  style,
  textStyle,
  disabled = false,
  disabledStyle,
  disabledTextStyle,
  expanded,
  leftIcon,
  rightIcon,
  testKey,
  testID = testKey,
  accessibilityLabel,
  textAccessibilityLabel,
  allowFontScaling,
  slop,
}: KRButtonProps) {
  const look = buttonStyles(useTheme())[type];
  const hasOwnHeight = StyleSheet.flatten(style)?.height !== undefined;
  return (
    <Touchable
      onPress={onPress}
      disabled={disabled}
      slop={slop}
      dims={false}
      testID={testID ?? accessibilityLabel}
      accessibilityRole="button"
      aria-disabled={disabled}
      aria-expanded={expanded}
      // Screens also hand over their test id here, and no one wants to hear that.
      accessibilityLabel={accessibilityLabel === testID ? undefined : accessibilityLabel}
      style={({ pressed }) => [
        look.box,
        hasOwnHeight && ownHeight,
        disabled && look.disabled,
        style,
        disabled && disabledStyle,
        pressed && look.held,
      ]}
    >
      {leftIcon && <Icon {...leftIcon} />}
      {!!title && (
        <KRText
          i18nKey={title}
          placeHolders={placeHolders}
          style={[look.title, textStyle, disabled && disabledTextStyle]}
          accessibilityLabel={textAccessibilityLabel}
          allowFontScaling={allowFontScaling}
        />
      )}
      {rightIcon && <Icon {...rightIcon} />}
    </Touchable>
  );
}
