/*
 * Fills the screen with a spinner and up to two centred lines of text. Visibility and the other
 * layer properties come from the caller and are passed on to `FullScreenLayer`; they are spread
 * after the defaults, so a caller can replace the animation type and the spoken label. The
 * caller's styles stand last in each style list and win over the ones here.
 */
import {
  StyleSheet,
  useWindowDimensions,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import {
  FullScreenLayer,
  type FullScreenLayerProps,
} from '@/packages/foundation/components/FullScreenLayer/FullScreenLayer';
import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { LoadingSpinner } from '@/packages/foundation/components/LoadingSpinner/LoadingSpinner';
import { Translator } from '@/packages/foundation/services/translator';
import { Fonts, useTheme } from '@/packages/foundation/themes';

/** The texts are catalogue keys. */
export interface KRLottieLoadingScreenProps extends Omit<
  FullScreenLayerProps,
  'children' | 'onRequestClose'
> {
  /**
   * A missing or empty key draws no line at all, and its placeholders are then unused.
   */
  title?: string;
  titlePlaceHolders?: string[];
  subTitle?: string;
  subTitlePlaceHolders?: string[];
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Laid over the computed size of the spinner, so a width or height given here replaces it.
   */
  animationStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  subTitleStyle?: StyleProp<TextStyle>;
}

/** Covers the screen while an action runs. The back action does nothing meanwhile. */
export function KRLottieLoadingScreen({
  title,
  titlePlaceHolders,
  subTitle,
  subTitlePlaceHolders,
  containerStyle,
  animationStyle,
  titleStyle,
  subTitleStyle,
  ...layer
}: KRLottieLoadingScreenProps) {
  const backgroundColor = useTheme().colors.backgroundColorSix;
  // The spinner is a square measured by the window's height alone: a height of 980 gives sides of
  // 200. The hook renders again when the window changes, for instance on rotation.
  const side = useWindowDimensions().height / 4.9;
  return (
    <FullScreenLayer
      animationType="none"
      aria-label={Translator.translate('billing_postpone_payment_loading')}
      {...layer}
    >
      <View style={[styles.page, { backgroundColor }, containerStyle]}>
        <LoadingSpinner lottieViewStyle={[{ width: side, height: side }, animationStyle]} />
        {!!title && (
          <KRText
            i18nKey={title}
            placeHolders={titlePlaceHolders}
            style={[styles.title, titleStyle]}
          />
        )}
        {!!subTitle && (
          <KRText
            i18nKey={subTitle}
            placeHolders={subTitlePlaceHolders}
            style={[styles.subTitle, subTitleStyle]}
          />
        )}
      </View>
    </FullScreenLayer>
  );
}

/**
 * `gap` spaces only the children that are drawn, so leaving out a text leaves no hole.
 */
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 24 },
  title: { fontFamily: Fonts.type.KorimoLt, fontSize: 29.1, textAlign: 'center' },
  subTitle: { fontSize: 16.6, textAlign: 'center' },
});
