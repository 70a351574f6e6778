/*
 * Lays out a message screen as three stacked parts: header, body and buttons. Each part reports
 * its height on layout to the reducer, which keeps the sum; that sum, held against the window
 * height, decides whether the scroll view bounces and how much room stays under the body. Header
 * and Body keep no state: they get the full set of props and pick what they draw. The first draw
 * works with a sum of 0 and so counts as fitting, until the layout events bring the real heights.
 */
import { useReducer, type ReactNode } from 'react';
import {
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
  type ImageStyle,
  type LayoutChangeEvent,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { KRButton } from '@/packages/foundation/components/KRButton/KRButton';
import { KRText, type KRTextProps } from '@/packages/foundation/components/KRText/KRText';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { useInsets } from '@/packages/foundation/hooks/useInsets';
import type { PictureSource } from '@/packages/foundation/images/pictureSource';
import { Translator } from '@/packages/foundation/services/translator';
import { Fonts, useTheme } from '@/packages/foundation/themes';
import { SpinnerOverlayModal } from '@/packages/framework/SpinnerOverlayModal/SpinnerOverlayModal';
import { initState, layoutAction, reducer } from './layoutReducer';

/**
 * One flat set for all the parts. OverlayScreen extends it and passes on everything except its own
 * visible and onFocus.
 */
export interface OverlayContentProps {
  closeIcon?: PictureSource;
  onClose?: () => void;
  /**
   * headerTitle is drawn only when this is set; the close icon does not depend on it.
   */
  withHeaderTitle?: boolean;
  /** Catalogue keys. */
  headerTitle?: string;
  headerKey?: string;
  descriptionKey?: string;
  okButtonText?: string;
  cancelButtonText?: string;
  centerImage?: PictureSource;
  /** Take the places of the picture and of the description. */
  renderCustomImage?: () => ReactNode;
  descriptionComponent?: () => ReactNode;
  /**
   * Spread last onto the built-in description, so it wins over the key, style and test id set
   * there. It has no effect when descriptionComponent is given.
   */
  krTextDescriptionProps?: Omit<KRTextProps, 'theme'>;
  /** Follows the description. */
  renderContent?: () => ReactNode;
  /** Each button is drawn only with its action. */
  onProceed?: () => void;
  onCancel?: () => void;
  /**
   * Shows the spinner modal; the message and its buttons stay drawn meanwhile.
   */
  isLoading?: boolean;
  /**
   * Reaches the built-in texts and both buttons, but not what the render functions return.
   */
  allowFontScaling?: boolean;
  /**
   * This and the styles below come after the built-in ones, so a key set here wins; containerStyle
   * can even replace the theme's background.
   */
  containerStyle?: StyleProp<ViewStyle>;
  headerContainerStyle?: StyleProp<ViewStyle>;
  headerTitleStyle?: StyleProp<TextStyle>;
  headerKeyStyle?: StyleProp<TextStyle>;
  imageStyle?: StyleProp<ImageStyle>;
  /** Test ids. */
  closeIconAccessabilityLabel?: string;
  iconAccessabilityLabel?: string;
  titleAccessabilityLabel?: string;
  descriptionAccessabilityLabel?: string;
  primaryBtnAccessabilityLabel?: string;
  secondaryBtnAccessabilityLabel?: string;
}

/**
 * Returns a fragment, so the title and the icon are direct children of the row that OverlayContent
 * measures. The title's flex of 1 pushes the icon to the far end; without a title the row's
 * flex-end keeps it there.
 */
function Header({
  withHeaderTitle,
  headerTitle,
  onClose,
  closeIconAccessabilityLabel: id,
  ...props
}: OverlayContentProps) {
  return (
    <>
      {withHeaderTitle && (
        <KRText
          i18nKey={headerTitle}
          allowFontScaling={props.allowFontScaling}
          style={[styles.headerTitle, props.headerTitleStyle]}
          testID="overlayContentHeaderTitle"
        />
      )}
      <Touchable
        role="button"
        aria-label={Translator.translate('spoken_close')}
        slop={10}
        onPress={() => onClose?.()}
        testID={id ?? 'overlayContentTO'}
      >
        <Icon name={props.closeIcon} size={24} testID="overlayContentTOImage" />
      </Touchable>
    </>
  );
}

/**
 * Stacks picture, title, description and extra content in that order. renderCustomImage wins over
 * centerImage, and with neither there is no picture. The title is drawn in every case, even when
 * headerKey is left out.
 */
function Body({
  renderCustomImage,
  descriptionComponent,
  allowFontScaling,
  ...props
}: OverlayContentProps) {
  return (
    <>
      {renderCustomImage
        ? renderCustomImage()
        : !!props.centerImage && (
            <Icon
              name={props.centerImage}
              size={96}
              style={[styles.image, props.imageStyle]}
              testID={props.iconAccessabilityLabel ?? 'overlayContentImage'}
            />
          )}
      <KRText
        role="heading"
        i18nKey={props.headerKey}
        allowFontScaling={allowFontScaling}
        style={[styles.title, props.headerKeyStyle]}
        testID={props.titleAccessabilityLabel ?? 'overlayContentTitle'}
      />
      {descriptionComponent ? (
        descriptionComponent()
      ) : (
        <KRText
          i18nKey={props.descriptionKey}
          allowFontScaling={allowFontScaling}
          style={styles.description}
          testID={props.descriptionAccessabilityLabel ?? 'overlayContentDescription'}
          {...props.krTextDescriptionProps}
        />
      )}
      {props.renderContent?.()}
    </>
  );
}

/** A close icon, a message and up to two buttons, spread over the height; scrolls if it must. */
export function OverlayContent(props: OverlayContentProps) {
  const { onProceed, onCancel, allowFontScaling } = props;
  const { backgroundColor } = useTheme().colors;
  const { top, bottom } = useInsets();
  const [{ totalHeight }, dispatch] = useReducer(reducer, initState);
  // With parts of 60, 500 and 150 the sum is 710: that scrolls in a window 667 high and not in one
  // 844 high. The hook draws again when the window changes size, so turning the device renews the
  // choice. The body's margin is no part of its measured height, so the switch from 24 to 40
  // cannot alter the sum and flip the choice back.
  const scrolls = totalHeight > useWindowDimensions().height;
  // Makes the layout handler for one part. The type must be one of layoutAction, as the reducer
  // ignores others.
  const measure = (type: string) => (event: LayoutChangeEvent) =>
    dispatch({ type, height: event.nativeEvent.layout.height });

  // The paddings keep a minimum and grow with the insets: a top inset of 20 gives 50 and one of 59
  // gives 69, while a bottom inset of 34 still gives 40.
  return (
    <ScrollView
      bounces={scrolls}
      style={[{ backgroundColor }, props.containerStyle]}
      contentContainerStyle={styles.growing}
      testID="overlayContentScrollView"
    >
      <SpinnerOverlayModal isVisible={props.isLoading} autoPlay loop lottieStyle={styles.spinner} />
      <View
        style={[
          styles.column,
          { paddingTop: Math.max(50, top + 10), paddingBottom: Math.max(40, bottom) },
        ]}
        testID="overlayContentMainView"
      >
        <View
          onLayout={measure(layoutAction.ON_HEDER_LAYOUT)}
          style={[styles.header, props.headerContainerStyle]}
          testID="overlayContentView"
        >
          <Header {...props} />
        </View>
        <View
          onLayout={measure(layoutAction.ON_BODY_LAYOUT)}
          style={[styles.body, scrolls && styles.scrollingBody]}
          testID="overlayContentImageView"
        >
          <Body {...props} />
        </View>
        <View onLayout={measure(layoutAction.ON_CTA_LAYOUT)} testID="overlayContentButtonsView">
          {onProceed && (
            <KRButton
              title={props.okButtonText}
              onPress={() => onProceed()}
              allowFontScaling={allowFontScaling}
              style={styles.proceed}
              testID={props.primaryBtnAccessabilityLabel ?? 'overlayContentButton'}
            />
          )}
          {onCancel && (
            <KRButton
              type="secondary"
              title={props.cancelButtonText}
              onPress={() => onCancel()}
              allowFontScaling={allowFontScaling}
              testID={props.secondaryBtnAccessabilityLabel ?? 'overlayContentSecondaryButton'}
            />
          )}
        </View>
      </View>
    </ScrollView>
  );
}

/**
 * growing and column both need flexGrow: the first stretches the scroll content to the height of
 * the view, the second stretches the column within it. Without either, space-between would have no
 * spare height to share out and the parts would sit together at the top.
 */
const styles = StyleSheet.create({
  growing: { flexGrow: 1 },
  column: { flexGrow: 1, justifyContent: 'space-between', paddingHorizontal: 30 },
  spinner: { width: 156, height: 156 },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 16 },
  headerTitle: { ...Fonts.type.bold, flex: 1, fontSize: 17 },
  body: { alignItems: 'center', overflow: 'hidden', marginBottom: 24 },
  scrollingBody: { marginBottom: 40 },
  image: { marginBottom: 10 },
  title: { ...Fonts.type.bold, fontSize: 30, textAlign: 'center', marginBottom: 25 },
  description: { fontSize: 17, lineHeight: 22, textAlign: 'center' },
  proceed: { marginBottom: 17 },
});
