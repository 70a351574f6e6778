/*
 * Draws a text action with an optional icon after the text. The list components in this folder use
 * it for showing more or fewer rows and for selecting all. Shared colour and layout come first and
 * the caller's styles last, so a caller can change the look without losing the touch size by
 * default.
 */
import {
  StyleSheet,
  type ImageStyle,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import type { PictureSource } from '@/packages/foundation/images/pictureSource';
import { useTheme } from '@/packages/foundation/themes';

interface LinkButtonProps {
  /** Catalogue key. */
  title?: string;
  icon?: PictureSource;
  /**
   * Wrapped before it reaches the touchable, so it gets no press event, and a press without a
   * handler does nothing.
   */
  onPress?: () => void;
  disabled?: boolean;
  /** What a screen reader says, where the title alone doesn't tell. */
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  /**
   * Applied after the link colour, so a colour given here replaces it.
   */
  textStyle?: StyleProp<TextStyle>;
  iconStyle?: StyleProp<ImageStyle>;
  testID?: string;
  textTestID?: string;
}

/** A light action in the colour of links, with an icon behind its text. */
export function LinkButton({ title, icon, onPress, disabled, ...props }: LinkButtonProps) {
  const color = useTheme().colors.usageSubTitle;
  return (
    <Touchable
      role="button"
      aria-label={props.accessibilityLabel}
      disabled={disabled}
      onPress={() => onPress?.()}
      style={[styles.link, disabled && styles.disabled, props.style]}
      testID={props.testID}
    >
      <KRText
        i18nKey={title}
        style={[styles.text, { color }, props.textStyle]}
        testID={props.textTestID}
      />
      {icon && <Icon name={icon} size={20} style={props.iconStyle} />}
    </Touchable>
  );
}

/**
 * The minimum of 44 by 44 keeps a short title easy to hit. The text may shrink, so a long title
 * wraps instead of pushing the icon out of the row.
 */
const styles = StyleSheet.create({
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    minHeight: 44,
    minWidth: 44,
  },
  disabled: { opacity: 0.38 },
  text: { flexShrink: 1, fontSize: 16 },
});
