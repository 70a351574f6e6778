/*
 * Provides the shell that the overlay layouts share: a ground filling the screen, a close button
 * in the upper right corner and padding at the bottom. A layout passes its props through together
 * with its content as children; the frame picks out what concerns the ground and the cross and
 * leaves the rest unused. The ground is a picture if there is one and otherwise a gradient, with
 * the same content and style in both cases.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import {
  ImageBackground,
  Platform,
  StyleSheet,
  type ImageProps,
  type ImageSourcePropType,
  type StyleProp,
  type TextStyle,
  type ViewProps,
  type ViewStyle,
} from 'react-native';

import { useInsets } from '@/packages/foundation/hooks/useInsets';
import { Images } from '@/packages/foundation/images';
import type { PictureSource } from '@/packages/foundation/images/pictureSource';
import { Translator } from '@/packages/foundation/services/translator';
import { testIds } from '@/packages/foundation/testIds';
import { gradientOf } from '@/packages/foundation/themes/gradientOf';
import { Icon } from '../Icon/Icon';
import type { ButtonType } from '../KRButton/KRButton';
import { Touchable } from '../Touchable/Touchable';

/** What all layouts of the overlay take. */
export interface OverlayLayoutProps {
  /**
   * A catalogue key, like `description`; the overlay also reads it out as the name of its layer.
   */
  title: string;
  description: string;
  image: PictureSource;
  buttonTitle: string;
  /**
   * Called for the cross and for the layer's own close request. The owner has to clear `isVisible`
   * in response.
   */
  onClosePress: () => void;
  onButtonPress: () => void;
  closeIcon?: PictureSource;
  /** Wins over `backgroundColors`. */
  backgroundImage?: ImageSourcePropType;
  /**
   * One colour or several; `gradientOf` turns either into what the gradient takes. The layouts
   * bring their own defaults.
   */
  backgroundColors?: string | readonly string[];
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Has no `style`, since that would be overridden by the frame's; use `containerStyle`.
   */
  containerProps?: Omit<ViewProps, 'style'>;
  imageProps?: Omit<ImageProps, 'source'>;
  buttonDisabled?: boolean;
  buttonStyle?: StyleProp<ViewStyle>;
  buttonTextStyle?: StyleProp<TextStyle>;
  buttonType?: ButtonType;
}

/** The ground of an overlay, its cross, and the room that the system's bar needs below. */
export function OverlayFrame({
  backgroundImage,
  backgroundColors,
  containerStyle,
  containerProps,
  closeIcon = Images.ic_close,
  onClosePress,
  children,
}: OverlayLayoutProps & { children: ReactNode }) {
  const insets = useInsets();
  // Keeps the cross below the system's bar, with a minimum where the inset is small: on iOS an
  // inset of 47 gives 47 and one of 20 gives 31; elsewhere 0 gives 15.
  const top = Math.max(insets.top, Platform.OS === 'ios' ? 31 : 15);
  // An inset of 34 gives 34 + 11 = 45, while 0 gives the minimum of 32. `containerStyle` comes
  // last and may override the padding.
  const style = [styles.frame, { paddingBottom: Math.max(32, insets.bottom + 11) }, containerStyle];
  // The cross stands before the children, so it comes first in the tree; its `zIndex` keeps it
  // above them although they are drawn later.
  const content = (
    <>
      <Touchable
        role="button"
        aria-label={Translator.translate('spoken_close')}
        dims={false}
        slop={5}
        onPress={onClosePress}
        style={[styles.close, { top }]}
        testID={testIds.closeButton}
      >
        <Icon name={closeIcon} />
      </Touchable>
      {children}
    </>
  );

  return backgroundImage ? (
    <ImageBackground
      {...containerProps}
      source={backgroundImage}
      imageStyle={styles.picture}
      style={style}
    >
      {content}
    </ImageBackground>
  ) : (
    <LinearGradient {...containerProps} colors={gradientOf(backgroundColors)} style={style}>
      {content}
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
  close: { position: 'absolute', right: 15, padding: 5, zIndex: 1 },
});
