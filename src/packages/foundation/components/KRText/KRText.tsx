/*
 * Draws a text from a catalogue key or from children, styled by theme and kind. `KitText` does the
 * work, `withTheme` supplies its theme, and the two exports wrap that same themed component, one
 * with a stricter type for its key and one for animation.
 */
import { useContext, type ReactNode, type Ref } from 'react';
import { Animated, Text, type StyleProp, type TextProps, type TextStyle } from 'react-native';

import type { KeyOrText } from '@/i18n/textKey';
import { Translator, type TranslateOptions } from '@/packages/foundation/services/translator';
import { useCatalogueVersion } from '@/packages/foundation/services/useCatalogueVersion';
import {
  AllowFontScalingContext,
  LightThemeColors,
  withTheme,
  type Theme,
} from '@/packages/foundation/themes';
import { textStyles } from './styles';

export interface KRTextProps extends TextProps {
  i18nKey?: string | number;
  placeHolders?: (string | number)[] | string;
  translateOption?: TranslateOptions;
  /** false shows `i18nKey` itself, untranslated. */
  localize?: boolean;
  /**
   * Names the colour style laid over the base; without it the base colour stays.
   */
  type?: 'primary' | 'primaryWhite' | 'secondary' | 'tertiary' | 'textWithIcon';
  style?: StyleProp<TextStyle>;
  /**
   * Wins over `i18nKey` unless it is empty.
   */
  children?: ReactNode;
  theme?: Theme;
  testKey?: string;
  ref?: Ref<Text>;
}

/** A text component whose `i18nKey` the compiler looks up in both languages. */
export type CheckedText<Props> = <Key extends string>(
  props: Omit<Props, 'i18nKey'> & { i18nKey?: KeyOrText<Key> | number },
) => ReactNode;

/**
 * 0 is not empty, so a count of 0 given as a child is shown and does not fall back to the key.
 */
const isEmpty = (children: ReactNode) =>
  children === undefined || children === null || children === false || children === '';

/** The text of the whole app: a catalogue key in the current language, or its children. */
function KitText({
  i18nKey = '',
  placeHolders,
  translateOption,
  localize = true,
  type,
  style,
  children,
  theme = LightThemeColors,
  testID,
  testKey,
  accessibilityLabel,
  allowFontScaling,
  ...rest
}: KRTextProps) {
  // The result is not used: the hook is here for the renders it can cause, in which the key is
  // looked up again.
  useCatalogueVersion();
  const scalesFonts = useContext(AllowFontScalingContext);
  const styles = textStyles(theme);
  // A function, so that nothing is translated when children are shown.
  const shownKey = () =>
    localize ? Translator.translate(i18nKey, placeHolders, translateOption) : i18nKey;

  // Props named after `rest` win over it, so the role is fixed as text. The caller's style comes
  // last and can replace the kind's colour. A font scaling value from the context, even false,
  // wins over the prop.
  return (
    <Text
      {...rest}
      style={[styles.text, type && styles[type], style]}
      allowFontScaling={scalesFonts ?? allowFontScaling}
      testID={testID ?? testKey ?? accessibilityLabel}
      accessibilityRole="text"
    >
      {isEmpty(children) ? shownKey() : children}
    </Text>
  );
}

const ThemedText = withTheme(KitText);

export const KRText: CheckedText<Omit<KRTextProps, 'theme'>> = ThemedText;
export const AnimatedKRText = Animated.createAnimatedComponent(ThemedText);
