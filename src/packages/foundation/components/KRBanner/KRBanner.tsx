/*
 * Draws a promotion that the user can close. KRBanner holds the state, whether the banner is
 * visible, and picks the frame: a gradient, a card or a shimmer while loading. BannerContent fills
 * either frame with the same title, text and buttons, changing their colours to suit the ground.
 * The `close` function is made in KRBanner and passed down: the cross calls it directly, while the
 * two buttons hand it to the caller's action, which decides whether to use it.
 */
import { LinearGradient, type LinearGradientProps } from 'expo-linear-gradient';
import { useState, type ReactNode } from 'react';
import {
  View,
  type ImageStyle,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { getThemeImages } from '@/packages/foundation/images';
import type { PictureSource } from '@/packages/foundation/images/pictureSource';
import { Translator } from '@/packages/foundation/services/translator';
import { useCatalogueVersion } from '@/packages/foundation/services/useCatalogueVersion';
import { testIds } from '@/packages/foundation/testIds';
import { Colors, Types, useTheme, type Variant } from '@/packages/foundation/themes';
import { gradientOf } from '@/packages/foundation/themes/gradientOf';
import { Icon, type IconType } from '../Icon/Icon';
import { KRButton } from '../KRButton/KRButton';
import { KRText, type KRTextProps } from '../KRText/KRText';
import { ShimmerWrapper } from '../Shimmer/Shimmer';
import { Touchable } from '../Touchable/Touchable';
import { KRBannerLoadingConfig } from './loadingConfig';
import { bannerStyles } from './styles';

/** Is handed the function that hides the banner. */
type BannerAction = (close: () => void) => void;

export interface KRBannerProps {
  /**
   * Handed to KRText as a catalogue key, like the description; the placeholders below go to the
   * title alone.
   */
  title: string;
  titlePlaceholders?: KRTextProps['placeHolders'];
  description: string;
  /** Any other type than the gradient gives a plain card. */
  type?: Variant;
  /**
   * For the gradient only, running from the lower left corner to the upper right. A card ignores
   * them.
   */
  backgroundColors?: readonly string[];
  /**
   * Spread last over the gradient, so a `style` or `colors` in here replaces the banner's own
   * instead of being merged with it.
   */
  extraGradientProps?: Partial<LinearGradientProps>;
  /**
   * On unless it is set to false, as is the cross; the secondary button has to be asked for.
   */
  withPrimaryButton?: boolean;
  primaryButtonTitle?: string;
  /**
   * Pressing does not close the banner by itself: the action has to call the function it is given.
   */
  onPrimaryButtonPress?: BannerAction;
  withSecondaryButton?: boolean;
  secondaryButtonTitle?: string;
  onSecondaryButtonPress?: BannerAction;
  withCloseButton?: boolean;
  /**
   * 20 by default, which with the slop of 12 on each side gives a touch target of 44.
   */
  closeIconSize?: number;
  closeIconTestID?: string;
  /** Told false when the banner is closed. */
  setIsPageBannerVisible?: (isVisible: boolean) => void;
  /**
   * Set without a `leftIcon`, it still takes up room, since Icon lays out an empty box.
   */
  withLeftIcon?: boolean;
  leftIcon?: PictureSource;
  leftIconType?: IconType;
  /**
   * Left out, it falls back to the usual size of Icon, which is 25.
   */
  leftIconSize?: number;
  leftIconStyle?: StyleProp<ImageStyle>;
  /** Drawn after the title. */
  renderRightComponent?: () => ReactNode;
  isLoading?: boolean;
  /**
   * Goes to whichever frame is shown, the loading shape included, and wins over the frame's own
   * styles.
   */
  containerViewStyle?: StyleProp<ViewStyle>;
  /**
   * Of the group holding the left icon, the title and the right component; the cross stands
   * outside it.
   */
  iconAndTitleContainerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  descriptionStyle?: StyleProp<TextStyle>;
  /**
   * This style and the next reach the primary button alone; the secondary one keeps the banner's
   * look.
   */
  primaryButtonViewStyle?: StyleProp<ViewStyle>;
  textPrimaryButtonStyle?: StyleProp<TextStyle>;
  /**
   * Lands on the row with the title and the cross, not on the outermost view.
   */
  bannerTestID?: string;
}

/**
 * The inside of the banner, the same for both frames. The defaults for the buttons and the cross
 * are set here, because KRBanner passes its props on untouched.
 */
function BannerContent({
  isGradient,
  close,
  withPrimaryButton = true,
  withSecondaryButton = false,
  withCloseButton = true,
  closeIconSize = 20,
  ...props
}: KRBannerProps & { isGradient: boolean; close: () => void }) {
  // The spoken label of the cross is translated during this render, so a changed catalogue reaches
  // it only when this component renders again.
  useCatalogueVersion();
  const theme = useTheme();
  const styles = bannerStyles(theme);
  const images = getThemeImages(theme.name);
  // On the gradient the texts, buttons and cross all switch to the variants meant for a coloured
  // ground; any other type uses the ordinary ones.
  const textType = isGradient ? 'secondary' : 'primary';

  return (
    <>
      <View style={styles.titleRow} testID={props.bannerTestID ?? testIds.bannerMainView}>
        <View
          style={[styles.titleGroup, props.iconAndTitleContainerStyle]}
          testID={testIds.bannerContainer}
        >
          {props.withLeftIcon && (
            <Icon
              name={props.leftIcon}
              type={props.leftIconType}
              size={props.leftIconSize}
              style={[styles.leftIcon, props.leftIconStyle]}
              testID={testIds.bannerLeftIcon}
            />
          )}
          <KRText
            type={textType}
            i18nKey={props.title}
            placeHolders={props.titlePlaceholders}
            style={[styles.title, props.titleStyle]}
            testID={testIds.bannerTitle}
          />
          {props.renderRightComponent?.()}
        </View>
        {withCloseButton && (
          <Touchable
            role="button"
            aria-label={Translator.translate('spoken_close')}
            slop={12}
            onPress={close}
            testID={testIds.KRBannerCloseButton}
          >
            <Icon
              name={isGradient ? images.ic_small_close_white : images.ic_close}
              size={closeIconSize}
              testID={props.closeIconTestID ?? testIds.bannerCloseIcon}
            />
          </Touchable>
        )}
      </View>
      <KRText
        type={textType}
        i18nKey={props.description}
        style={[styles.description, props.descriptionStyle]}
        testID={testIds.bannerDescription}
      />
      {(withPrimaryButton || withSecondaryButton) && (
        <View style={styles.buttons} testID={testIds.bannerButtonsWrapper}>
          {withPrimaryButton && (
            <KRButton
              type={isGradient ? 'primaryWhite' : 'primary'}
              title={props.primaryButtonTitle}
              onPress={() => props.onPrimaryButtonPress?.(close)}
              slop={6}
              style={[styles.button, props.primaryButtonViewStyle]}
              textStyle={[styles.buttonTitle, props.textPrimaryButtonStyle]}
              testID={testIds.bannerPrimaryButton}
            />
          )}
          {withSecondaryButton && (
            <KRButton
              type={isGradient ? 'quinary' : 'quaternary'}
              title={props.secondaryButtonTitle}
              onPress={() => props.onSecondaryButtonPress?.(close)}
              slop={6}
              style={styles.button}
              textStyle={styles.buttonTitle}
              testID={testIds.bannerSecondaryButton}
            />
          )}
        </View>
      )}
    </>
  );
}

/** A promotion with one or two buttons. Once closed, it stays away until it is mounted again. */
export function KRBanner(props: KRBannerProps) {
  const {
    type = Types.GRADIENT,
    backgroundColors = [Colors.darkRedTwo, Colors.krRed],
    containerViewStyle,
  } = props;
  const styles = bannerStyles(useTheme());
  // Kept here and not in BannerContent, so that a spell of loading, which unmounts the content,
  // does not bring a closed banner back.
  const [isVisible, setVisible] = useState(true);
  // Has to stay below the hooks, which must run in the same order on each render. It also comes
  // before the loading check, so a closed banner shows no shimmer either.
  if (!isVisible) return null;

  // Hides the banner without waiting for the parent, which is told afterwards and need not keep
  // any state of its own.
  const close = () => {
    setVisible(false);
    props.setIsPageBannerVisible?.(false);
  };
  const isGradient = type === Types.GRADIENT;
  const content = <BannerContent {...props} isGradient={isGradient} close={close} />;

  // Only an element at this point: while `isLoading` is set it is left out of the tree below, so
  // none of its buttons can be pressed.
  const banner = isGradient ? (
    <LinearGradient
      colors={gradientOf(backgroundColors)}
      start={{ x: 0, y: 1 }}
      end={{ x: 1, y: 0 }}
      style={[styles.box, containerViewStyle]}
      testID={testIds.bannerLinearGradient}
      {...props.extraGradientProps}
    >
      {content}
    </LinearGradient>
  ) : (
    <View
      style={[styles.box, styles.card, containerViewStyle]}
      testID={testIds.bannerPrimaryWrapper}
    >
      {content}
    </View>
  );

  return (
    <View testID={testIds.bannerMainContainer}>
      {props.isLoading ? (
        <ShimmerWrapper
          isLoading
          loadingConfig={KRBannerLoadingConfig}
          containerStyle={[styles.loading, containerViewStyle]}
        />
      ) : (
        banner
      )}
    </View>
  );
}
