/*
 * Lays out a result from top to bottom: a picture or an animation, a title, a description and up
 * to two buttons. It holds no state; what is drawn follows from which props are given, and presses
 * go straight to the buttons' own props. An animation wins over a picture, and a drawn description
 * over a plain one.
 */
import type { ReactNode } from 'react';
import { Platform, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import type { PictureSource } from '@/packages/foundation/images/pictureSource';
import { testIds } from '@/packages/foundation/testIds';
import { Fonts } from '@/packages/foundation/themes';
import { Icon } from '../Icon/Icon';
import { KRButton, type KRButtonProps } from '../KRButton/KRButton';
import { KRText } from '../KRText/KRText';
import { ThemedLottie, type ThemedLottieProps } from '../ThemedLottie/ThemedLottie';

export interface StatusViewProps {
  /**
   * Without `lottieProps` the icon is rendered even when this is undefined, so its box with the
   * top margin stays.
   */
  image?: PictureSource;
  /** An animation instead of the picture. */
  lottieProps?: ThemedLottieProps;
  /**
   * Passed to the text as its `i18nKey`; an empty one draws nothing.
   */
  title?: string;
  /**
   * Also an `i18nKey`. It is ignored once `renderDescription` is given, even if that function
   * returns null.
   */
  description?: string;
  /**
   * One value or a list; both end up as a flat list. 5 becomes [5], and ['a', 2] is wrapped to
   * [['a', 2]] and flattened back to ['a', 2].
   */
  descriptionPlaceHolders?: string | number | (string | number)[];
  /** Takes the place of the description. */
  renderDescription?: () => ReactNode;
  /**
   * Spread after the defaults, so a `type`, `textStyle` or `testKey` in here wins. A `style`
   * replaces the default margin object whole instead of being merged with it.
   */
  primaryButtonProps?: KRButtonProps;
  secondaryButtonProps?: KRButtonProps;
  /**
   * Each comes after the built-in style, if there is one, and overrides it field by field.
   */
  textStyles?: {
    textContainer?: StyleProp<ViewStyle>;
    title?: StyleProp<TextStyle>;
    description?: StyleProp<TextStyle>;
  };
  containerStyle?: StyleProp<ViewStyle>;
}

const isIOS = Platform.OS === 'ios';

const pictureBox: ViewStyle = { alignItems: 'center', marginTop: 53 };
/**
 * Given to the icon only; an animation does not get this size.
 */
const picture: ViewStyle = { width: 104, height: 100 };
const titleStyle: TextStyle = {
  ...Fonts.type.bold,
  fontSize: isIOS ? 28 : 29.1,
  textAlign: 'center',
  marginTop: 33,
};
/**
 * The bottom margin holds the buttons away from the text. What `renderDescription` draws does not
 * get it and has to bring its own space.
 */
const descriptionStyle: TextStyle = {
  fontSize: isIOS ? 18 : 18.7,
  lineHeight: 22,
  textAlign: 'center',
  marginTop: 20,
  marginBottom: 66,
};
const buttonText: TextStyle = { fontSize: isIOS ? 18.6 : 18 };

/** Tells how something went: a picture or an animation, texts and up to two ways on. */
export function StatusView({
  image,
  lottieProps,
  title,
  description,
  descriptionPlaceHolders = [],
  renderDescription,
  primaryButtonProps,
  secondaryButtonProps,
  textStyles = {},
  containerStyle,
}: StatusViewProps) {
  return (
    <View style={containerStyle} testID={testIds.statusViewContainerView}>
      <View style={textStyles.textContainer} testID={testIds.statusViewTextContainerView}>
        <View style={pictureBox} testID={testIds.statusViewIconContainerView}>
          {lottieProps ? (
            <ThemedLottie lottieViewTestID={testIds.statusViewContainerLottie} {...lottieProps} />
          ) : (
            <Icon name={image} style={picture} testID={testIds.statusViewContainerIcon} />
          )}
        </View>
        {!!title && (
          <KRText
            i18nKey={title}
            style={[titleStyle, textStyles.title]}
            testID={testIds.statusViewContainerTitle}
          />
        )}
        {renderDescription
          ? renderDescription()
          : !!description && (
              <KRText
                i18nKey={description}
                placeHolders={[descriptionPlaceHolders].flat()}
                style={[descriptionStyle, textStyles.description]}
                testID={testIds.statusViewDescription}
              />
            )}
      </View>
      {primaryButtonProps && (
        <KRButton
          type="primary"
          style={{ marginBottom: secondaryButtonProps ? 16 : 0 }}
          textStyle={buttonText}
          testKey={testIds.primaryButton}
          {...primaryButtonProps}
        />
      )}
      {secondaryButtonProps && (
        <KRButton
          type="secondary"
          textStyle={buttonText}
          testKey={testIds.secondaryButton}
          {...secondaryButtonProps}
        />
      )}
    </View>
  );
}
