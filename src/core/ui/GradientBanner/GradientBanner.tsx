/*
 * Draws a title, a subtitle, optional children and one button on a linear gradient. The texts are
 * passed on as catalogue keys, and the keys also supply the default test keys. In each style array
 * the caller's style comes last, so it can override single properties and leave the rest of the
 * banner's look in place.
 */
import { LinearGradient, type LinearGradientProps } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { Colors, Metrics } from '@/core/theme';
import { KRGText } from '@/core/ui/KRGText/KRGText';
import { KRButton } from '@/packages/foundation/components/KRButton/KRButton';

type Gradient = Pick<LinearGradientProps, 'colors' | 'start' | 'end'>;

interface GradientBannerProps {
  /** Catalogue keys. */
  title: string;
  subTitle: string;
  buttonTitle: string;
  buttonOnClick: () => void;
  /**
   * Replaces the red gradient as a whole. If only colors is given, start and end are not filled in
   * from the default, and LinearGradient uses its own direction.
   */
  gradientProps?: Gradient;
  /** Stands between the texts and the button. */
  children?: ReactNode;
  titleStyle?: StyleProp<TextStyle>;
  subTitleStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  btnStyle?: StyleProp<ViewStyle>;
  /**
   * When left out, the three test keys are derived from the texts: the title 'offer_title' gives
   * 'test_offer_title'. Renaming a catalogue key therefore changes the test key too.
   */
  titleTestKey?: string;
  subTitleTestKey?: string;
  buttonTestKey?: string;
}

/**
 * Runs from the top left corner to the bottom right one. The points are fractions of the box, so
 * this holds at any size.
 */
const red: Gradient = {
  colors: [Colors.darkRed, Colors.QMA12.red2, Colors.lightRed],
  start: { x: 0, y: 0 },
  end: { x: 1, y: 1 },
};

/** A red box that urges to do one thing. */
export const GradientBanner = ({
  title,
  subTitle,
  buttonTitle,
  buttonOnClick,
  gradientProps = red,
  children,
  titleStyle,
  subTitleStyle,
  containerStyle,
  btnStyle,
  titleTestKey = `test_${title}`,
  subTitleTestKey = `test_${subTitle}`,
  buttonTestKey = `test_${buttonTitle}`,
}: GradientBannerProps) => (
  <LinearGradient {...gradientProps} style={[styles.banner, containerStyle]}>
    <KRGText i18nKey={title} h4 bold style={[styles.text, titleStyle]} testKey={titleTestKey} />
    <KRGText
      i18nKey={subTitle}
      regular
      style={[styles.text, styles.subTitle, subTitleStyle]}
      testKey={subTitleTestKey}
    />
    {children}
    <KRButton
      title={buttonTitle}
      type="primaryWhite"
      onPress={buttonOnClick}
      style={[styles.button, btnStyle]}
      testKey={buttonTestKey}
    />
  </LinearGradient>
);

/**
 * The gap of 8 and the button's own top margin of 8 add up, so the button stands 16 below whatever
 * precedes it. Its alignSelf keeps it from stretching across the banner.
 */
const styles = StyleSheet.create({
  banner: { borderRadius: Metrics.cardRadius, padding: 20, gap: Metrics.spacing.medium },
  text: { color: Colors.white },
  subTitle: { lineHeight: Metrics.lineHeight.description },
  button: { alignSelf: 'flex-start', paddingHorizontal: 20, marginTop: Metrics.spacing.medium },
});
