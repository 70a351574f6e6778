/*
 * Draws a full-page background picture from the theme, with a band for logo and name above the
 * caller's children. The band moves down only as far as the status bar demands. Remaining props go
 * to `ImageBackground` after the defaults, so a caller can replace the picture or the test ID.
 */
import type { Ref } from 'react';
import {
  ImageBackground,
  StyleSheet,
  View,
  type ImageBackgroundProps,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { getThemeImages } from '@/packages/foundation/featureTheme/images';
import { useInsets } from '@/packages/foundation/hooks/useInsets';
import { Colors, Fonts, useTheme } from '@/packages/foundation/themes';
import { testIds } from '../testIds';

interface BackgroundViewProps extends Omit<ImageBackgroundProps, 'imageStyle'> {
  /** Darkens the top of the page. */
  overlay?: boolean;
  /**
   * Lands on the container around the picture, not on the picture itself, hence a view's style.
   */
  imageStyle?: StyleProp<ViewStyle>;
  headerStyle?: StyleProp<ViewStyle>;
  logoStyle?: StyleProp<ViewStyle>;
  /**
   * Has an effect only together with `overlay`.
   */
  overlayStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /**
   * Gives the caller the view around the logo, for example to measure it.
   */
  getLogoRef?: Ref<View>;
}

/** The band's texts stand this far down anyway; only a higher status bar moves it. */
const clearTop = 30;

/** The brand's backdrop of a whole page, with the logo and the app's name at its top. */
export function BackgroundView({
  children,
  overlay = false,
  imageStyle,
  headerStyle,
  logoStyle,
  overlayStyle,
  textStyle,
  getLogoRef,
  ...rest
}: BackgroundViewProps) {
  // The picture and the logo both follow the current theme.
  const images = getThemeImages(useTheme().name);
  // An inset of 47 gives 17, and one of 24 gives 0. Without the lower bound a small inset would
  // yield a negative padding.
  const paddingTop = Math.max(0, useInsets().top - clearTop);
  return (
    <ImageBackground
      source={images.TImages.background.tertiary}
      style={[styles.page, imageStyle]}
      imageStyle={styles.picture}
      testID={testIds.BackgroundViewContainer}
      {...rest}
    >
      <View style={{ paddingTop }} testID={testIds.BackgroundViewSafeView}>
        {overlay && (
          <View
            style={[styles.dim, overlayStyle]}
            testID={testIds.BackgroundViewOverlayContainer}
          />
        )}
        <View style={[styles.band, headerStyle]} testID={testIds.BackgroundViewHeaderConteiner}>
          <View
            ref={getLogoRef}
            renderToHardwareTextureAndroid
            style={[styles.logo, logoStyle]}
            testID={testIds.BackgroundViewHeaderLogoContainer}
          >
            <Icon name={images.krLogo} size={32} testID={testIds.BackgroundViewKrLogo} />
          </View>
          <KRText
            i18nKey="app_name"
            style={[styles.name, textStyle]}
            testKey={testIds.BackgroundViewKrTitle}
          />
        </View>
      </View>
      {children}
    </ImageBackground>
  );
}

/**
 * `dim` is taken out of the layout, so switching it on moves nothing. Its `zIndex` puts it over
 * the band, although it comes earlier in the tree. `logo` is absolute as well, which keeps the
 * name centred across the full width.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  picture: { width: '100%', height: '100%' },
  dim: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: 300,
    zIndex: 2,
    backgroundColor: Colors.overlay,
  },
  band: {
    height: 110,
    paddingTop: 20,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  logo: { position: 'absolute', top: 49, left: 17 },
  name: { ...Fonts.type.bold, fontSize: 20, color: Colors.white },
});
