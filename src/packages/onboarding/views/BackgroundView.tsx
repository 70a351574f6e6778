/*
 * Draws a gradient over the whole area, with a header on top and the children beneath it. The
 * header is pushed down by the top inset while the gradient runs on behind the status bar. The
 * logo is positioned absolutely, so it takes no room from the title, which stays centred.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRBackground } from '@/packages/foundation/components/KRBackground/KRBackground';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { useInsets } from '@/packages/foundation/hooks/useInsets';
import { Images } from '@/packages/foundation/images';
import { Colors } from '@/packages/foundation/themes';
import { OnBoardingTestIds as ids } from '../testIds';

export interface BackgroundViewProps {
  children?: ReactNode;
  /** Darkens the header. */
  overlay?: boolean;
  /** Gets the view around the logo, to measure it. */
  getLogoRef?: (view: View | null) => void;
  /**
   * Sizes the icon only. The view handed to getLogoRef has no size of its own and wraps the icon,
   * so its measurements follow this value.
   */
  logoSize?: number;
  /**
   * Applies to the gradient that holds everything, children included, not to a picture.
   */
  imageStyle?: StyleProp<ViewStyle>;
  /**
   * Applies to the row with logo and title, below the inset; by default it is 110 high.
   */
  headerStyle?: StyleProp<ViewStyle>;
  /**
   * Comes after the default left of 17 and top of 28, so it can move the logo.
   */
  logoStyle?: StyleProp<ViewStyle>;
  /**
   * Merged over a strip 300 high from the top. Its zIndex lifts it above the logo and title,
   * although it is rendered before them.
   */
  overlayStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** The brand's gradient, with the logo and the app's name above the content. */
export function BackgroundView({
  children,
  overlay = false,
  getLogoRef,
  logoSize = 32,
  imageStyle,
  headerStyle,
  logoStyle,
  overlayStyle,
  textStyle,
}: BackgroundViewProps) {
  const { top } = useInsets();
  return (
    <KRBackground
      type="tertiary"
      start={{ x: 1, y: 0 }}
      end={{ x: 0, y: 0.5 }}
      style={[styles.background, imageStyle]}
      testID={ids.BackgroundViewContainer}
    >
      <View style={{ paddingTop: top }} testID={ids.SafeViewContainer}>
        {overlay && (
          <View style={[styles.overlay, overlayStyle]} testID={ids.BackgroundViewOverlay} />
        )}
        <View style={[styles.header, headerStyle]} testID={ids.ImageContainerView}>
          <View
            ref={getLogoRef}
            renderToHardwareTextureAndroid
            style={[styles.logo, logoStyle]}
            testID={ids.LogoContainerView}
          >
            <Icon name={Images.logo_kr_white} size={logoSize} testID={ids.krLogo} />
          </View>
          <KRText i18nKey="app_name" style={[styles.title, textStyle]} testKey={ids.krTitle} />
        </View>
      </View>
      {children}
    </KRBackground>
  );
}

const styles = StyleSheet.create({
  background: { flex: 1 },
  overlay: {
    position: 'absolute',
    top: 0,
    width: '100%',
    height: 300,
    zIndex: 1,
    backgroundColor: Colors.overlay,
  },
  header: { height: 110, paddingTop: 10, alignItems: 'center', justifyContent: 'center' },
  logo: { position: 'absolute', left: 17, top: 28 },
  title: { color: Colors.white, fontSize: 16, lineHeight: 22, marginBottom: 32 },
});
