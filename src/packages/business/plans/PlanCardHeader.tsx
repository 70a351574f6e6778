/*
 * Draws a translated subtitle, or nothing when its key is missing or empty, so callers can render
 * it without a check of their own.
 */
import type { StyleProp, TextStyle } from 'react-native';

import { KRText, type KRTextProps } from '@/packages/foundation/components/KRText/KRText';
import { useTheme } from '@/packages/foundation/themes';
import { sharedStyles } from '../styles';

interface PlanCardHeaderProps extends Omit<KRTextProps, 'theme'> {
  /** Catalogue key. */
  subTitle?: string;
  /**
   * Values filled into the text behind `subTitle`.
   */
  subTitlePlaceholders?: KRTextProps['placeHolders'];
  /**
   * Adds to the built-in look. A plain `style` arrives through `rest`, which is spread last, and
   * replaces the whole look, this one included.
   */
  subTitleTextStyle?: StyleProp<TextStyle>;
}

/** The subtitle over a group of plan cards. */
export function PlanCardHeader({
  subTitle,
  subTitlePlaceholders,
  subTitleTextStyle,
  ...rest
}: PlanCardHeaderProps) {
  const { text } = sharedStyles(useTheme());
  return (
    !!subTitle && (
      <KRText
        i18nKey={subTitle}
        placeHolders={subTitlePlaceholders}
        style={[text, { marginVertical: 15 }, subTitleTextStyle]}
        {...rest}
      />
    )
  );
}
