/*
 * Draws the top of a page as layers: the picture, an optional veil, then a bar with the title and
 * buttons, and a sub-header if asked for. The picture and the veil are positioned absolutely, so
 * the bar and the sub-header alone can make the header grow. `withOverlay` decides the colours:
 * with it texts and icons follow the theme, without it they are light whatever the theme is.
 */
import {
  Image,
  StyleSheet,
  View,
  type ImageResizeMode,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { getThemeImages } from '@/packages/foundation/images';
import { isSvgSource, type PictureSource } from '@/packages/foundation/images/pictureSource';
import { testIds } from '@/packages/foundation/testIds';
import { Colors, Fonts, useTheme } from '@/packages/foundation/themes';
import { KRText } from '../KRText/KRText';
import { HeaderButton } from '../ScreenHeader/HeaderButton';
import { useHeaderTop } from '../ScreenHeader/headerTop';
import { iconSize, mainRowHeight } from '../ScreenHeader/styles';
import { SvgPicture } from '../SvgPicture/SvgPicture';

export interface KRImageHeaderProps {
  image?: PictureSource;
  /** Its height is the least of the header, which grows where bar and sub-header need more. */
  imageStyle?: StyleProp<ImageStyle>;
  /**
   * Counts for bitmaps only; an SVG document is drawn without it.
   */
  imageResizeMode?: ImageResizeMode;
  /** Veils the picture in the theme's ground; the texts on it, else white, then follow the theme. */
  withOverlay?: boolean;
  /**
   * Without a title its text element is still laid out, taking the free width and keeping the
   * right button at the edge, but it is no heading to a screen reader.
   */
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  /** Of the bar with the buttons and the title. */
  headerStyle?: StyleProp<ViewStyle>;
  /**
   * Must be set for the arrow to show: unlike `onClose` for the cross, `onBack` alone does not
   * bring it up.
   */
  showBack?: boolean;
  onBack?: () => void;
  /**
   * Takes the place of the arrow, but the button is still announced as "back"; `rightIcon` does
   * the same for the cross.
   */
  leftIcon?: PictureSource;
  /**
   * Applies to the slot itself, which is there even when it holds no button.
   */
  leftIconContainerStyle?: StyleProp<ViewStyle>;
  backButtonTestID?: string;
  /** Unless it is given, the cross shows when there is an `onClose`. */
  showClose?: boolean;
  onClose?: () => void;
  rightIcon?: PictureSource;
  rightIconContainerStyle?: StyleProp<ViewStyle>;
  closeButtonTestID?: string;
  /** A line at the lower edge of the picture. */
  withSubHeader?: boolean;
  subHeaderTitle?: string;
  subHeaderTitleStyle?: StyleProp<TextStyle>;
  /** Test id of that line. */
  subHeaderTitleAccessibilityLabel?: string;
}

/** The head of a page, drawn over a picture. */
export function KRImageHeader({
  image,
  onClose,
  showClose = !!onClose,
  withOverlay = false,
  ...props
}: KRImageHeaderProps) {
  const theme = useTheme();
  // Without the veil the icons come from the dark theme's set, to go with the white texts.
  const images = getThemeImages(withOverlay ? theme.name : 'dark');
  const ink = { color: withOverlay ? theme.colors.headerColor : Colors.white };
  const marginTop = useHeaderTop();
  // The height is taken out of the picture's style and becomes the least height of the header: `{
  // height: 110, opacity: 0.5 }` gives a `minHeight` of 110 and leaves the opacity to the picture.
  // Left in, it would override the picture's 100% and leave a gap below whenever the header grows
  // past it.
  const { height: minHeight = 200, ...imageStyle } = StyleSheet.flatten(props.imageStyle) ?? {};

  // The order matters: later children are painted over earlier ones, so the veil has to follow the
  // picture and come before the bar.
  return (
    <View
      style={[styles.header, { minHeight }, !withOverlay && styles.ground]}
      testID={testIds.imageHeader}
    >
      {isSvgSource(image) ? (
        <SvgPicture
          xml={image.svg}
          width="100%"
          height="100%"
          style={[styles.picture, imageStyle]}
        />
      ) : (
        <Image
          source={image as ImageSourcePropType}
          resizeMode={props.imageResizeMode}
          style={[styles.picture, imageStyle]}
        />
      )}
      {withOverlay && (
        <Image source={images.headerOverlay} resizeMode="stretch" style={styles.picture} />
      )}
      <View style={[styles.bar, { marginTop }, props.headerStyle]}>
        <View style={[styles.slot, props.leftIconContainerStyle]}>
          {props.showBack && (
            <HeaderButton
              icon={props.leftIcon ?? images.ic_arrow_left}
              label="spoken_back"
              onPress={props.onBack}
              testID={props.backButtonTestID}
            />
          )}
        </View>
        <KRText
          i18nKey={props.title}
          role={props.title ? 'heading' : undefined}
          numberOfLines={2}
          style={[styles.title, ink, props.titleStyle]}
        />
        <View style={[styles.slot, props.rightIconContainerStyle]}>
          {showClose && (
            <HeaderButton
              icon={props.rightIcon ?? images.ic_close}
              label="spoken_close"
              onPress={onClose}
              testID={props.closeButtonTestID}
            />
          )}
        </View>
      </View>
      {props.withSubHeader && (
        <KRText
          i18nKey={props.subHeaderTitle}
          role="heading"
          style={[styles.subHeader, ink, props.subHeaderTitleStyle]}
          testID={props.subHeaderTitleAccessibilityLabel}
        />
      )}
    </View>
  );
}

/**
 * `space-between` holds the bar at the top and pushes the sub-header to the lower edge. Both slots
 * are at least an icon wide even when empty, so the title stays centred with one button or none.
 */
const styles = StyleSheet.create({
  header: { justifyContent: 'space-between' },
  // Until the picture has come, the white texts need one.
  ground: { backgroundColor: Colors.red },
  picture: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: mainRowHeight,
    paddingHorizontal: 16,
  },
  slot: { minWidth: iconSize },
  title: {
    ...Fonts.type.bold,
    flex: 1,
    fontSize: 18,
    lineHeight: 22,
    textAlign: 'center',
  },
  subHeader: {
    marginHorizontal: 16,
    marginBottom: 20,
    fontSize: 24,
    lineHeight: 32,
  },
});
