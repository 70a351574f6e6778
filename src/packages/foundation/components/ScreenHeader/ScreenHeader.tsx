/*
 * Draws the title bar of a screen with its back, share and close buttons, and below it either
 * custom content or a sub-header, then optional tabs. The props it does not use itself go on as
 * one bundle to the sub-header and its description. A screen with tabs passes its scroll events
 * through the ref; they move one animated offset, from which the height and the shift of the
 * sub-header are derived. The height of the whole header is reported back, so that the screen can
 * keep its body clear of it.
 */
import {
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
  type ReactNode,
  type Ref,
} from 'react';
import {
  Animated,
  Platform,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { findPicture, getThemeImages, Images } from '@/packages/foundation/images';
import type { PictureSource } from '@/packages/foundation/images/pictureSource';
import { useTheme } from '@/packages/foundation/themes';
import { KRHeaderTabs, type KRHeaderTabsProps } from '../HeaderTabs/KRHeaderTabs';
import { KRText, type KRTextProps } from '../KRText/KRText';
import { HeaderButton } from './HeaderButton';
import { SubHeaderDescription, type DescriptionProps } from './SubHeaderDescription';
import { useHeaderTop } from './headerTop';
import { headerStyles } from './styles';
import { SubHeader, type SubHeaderProps } from './SubHeader';

/** Lets the scrolling body of a screen collapse the sub-header. */
export interface HeaderHandle {
  /**
   * Reads only the vertical offset. Above tabs the sub-header shrinks with it; without tabs its
   * height stays and only its content shifts.
   */
  handleAnimationOnScroll(event: NativeSyntheticEvent<NativeScrollEvent>): void;
}

/** A picture, or its name among the kit's. */
export type HeaderIcon = string | PictureSource;

export interface ScreenHeaderProps extends SubHeaderProps, DescriptionProps {
  ref?: Ref<HeaderHandle>;
  /** Catalogue key of the title. */
  title?: string;
  titlePlaceholders?: KRTextProps['placeHolders'];
  titleStyle?: StyleProp<TextStyle>;
  /** Test id of the title. */
  titleTextAccessibilityLabel?: string;
  headerStyle?: StyleProp<ViewStyle>;
  headerContainerViewStyle?: StyleProp<ViewStyle>;

  showBack?: boolean;
  onBack?: () => void;
  /**
   * A string is looked up among the kit's pictures; with nothing given, the arrow of the current
   * theme shows.
   */
  leftIcon?: HeaderIcon;
  /**
   * A catalogue key or finished text for the screen reader; without it the key 'spoken_back' is
   * used. The close and share buttons have such a fallback too.
   */
  backButtonAccessibilityLabel?: string;
  backButtonTestID?: string;
  leftIconContainerStyle?: StyleProp<ViewStyle>;
  showClose?: boolean;
  onClose?: () => void;
  rightIcon?: HeaderIcon;
  closeButtonAccessibilityLabel?: string;
  closeButtonTestID?: string;
  rightIconContainerStyle?: StyleProp<ViewStyle>;
  /** The share button shows only with it. */
  onShare?: () => void;
  /**
   * Takes a picture only, not a name as leftIcon and rightIcon do.
   */
  shareIcon?: PictureSource;
  shareButtonAccessibilityLabel?: string;
  shareButtonTestID?: string;
  shareIconContainerStyle?: StyleProp<ViewStyle>;

  /**
   * Leaves out the title and all three buttons, along with the room kept for the status bar; what
   * stands below the main row is still drawn.
   */
  hideMainHeader?: boolean;
  /** Drawn under the main row, in place of the sub-header. */
  customHeaderContent?: ReactNode;
  /**
   * Has no effect while customHeaderContent is given.
   */
  withSubHeader?: boolean;
  /** Height of the sub-header above tabs, before it collapses. */
  subHeaderMaxHeight?: number;
  subHeaderFullContainerStyle?: StyleProp<ViewStyle>;
  /**
   * Its presence draws the tabs and lets the sub-header collapse. The header passes its own
   * allowFontScaling, tabBottomStyle and containerStyle after these settings, so values for them
   * in here are overridden.
   */
  configureHeaderTabs?: HeaderTabsConfiguration;
  tabContainerStyle?: StyleProp<ViewStyle>;
  tabBottomStyle?: StyleProp<ViewStyle>;
  /**
   * Gets the height of the whole header, tabs included. It is called after every render and again
   * on layout, often with an unchanged number, so a callback that sets state must settle on equal
   * values or it would render forever.
   */
  onHeaderHeightChange?: (height: number) => void;
}

interface HeaderTabsConfiguration extends KRHeaderTabsProps {
  /** These two are for the body of the screen. */
  scrollEnabled?: boolean;
  showsVerticalScrollIndicator?: boolean;
}

/**
 * Passes undefined through, which lets the caller's ?? fall back to the picture of the theme.
 */
const pictureOf = (icon: HeaderIcon | undefined) =>
  typeof icon === 'string' ? findPicture(Images, icon) : icon;

/** The title bar of a screen, and what a screen adds below it. */
export function ScreenHeader({
  ref,
  title,
  titlePlaceholders,
  titleStyle,
  titleTextAccessibilityLabel,
  headerStyle,
  headerContainerViewStyle,
  showBack = false,
  onBack,
  leftIcon,
  backButtonAccessibilityLabel,
  backButtonTestID,
  leftIconContainerStyle,
  showClose = true,
  onClose,
  rightIcon,
  closeButtonAccessibilityLabel,
  closeButtonTestID,
  rightIconContainerStyle,
  onShare,
  shareIcon,
  shareButtonAccessibilityLabel,
  shareButtonTestID,
  shareIconContainerStyle,
  hideMainHeader = false,
  customHeaderContent,
  withSubHeader = false,
  subHeaderMaxHeight = Platform.OS === 'ios' ? 102 : 98,
  subHeaderFullContainerStyle,
  configureHeaderTabs,
  tabContainerStyle,
  tabBottomStyle,
  onHeaderHeightChange,
  ...subHeader
}: ScreenHeaderProps) {
  const theme = useTheme();
  const styles = headerStyles(theme);
  const images = getThemeImages(theme.name);
  // Used twice, as padding of the main row and in the position of the share button, which is
  // placed absolutely and so ignores that padding. With an inset of 59 on an iPhone with a notch
  // it is max(33.5, 59 - 13.5) = 45.5; with an inset of 24 on Android it is 3.5 + 24 = 27.5.
  const top = useHeaderTop();

  // Created once and kept for the life of the header; setting it moves the sub-header without a
  // render.
  const [offset] = useState(() => new Animated.Value(0));
  useImperativeHandle(
    ref,
    () => ({
      handleAnimationOnScroll: ({ nativeEvent }) => offset.setValue(nativeEvent.contentOffset.y),
    }),
    [offset],
  );
  // Loses one point for each point scrolled. With a maximum of 98, an offset of 30 gives 68, and
  // from 98 on it stays 0. The clamp also holds 98 when the body is pulled down past its top and
  // the offset turns negative.
  const height = offset.interpolate({
    inputRange: [0, subHeaderMaxHeight],
    outputRange: [subHeaderMaxHeight, 0],
    extrapolate: 'clamp',
  });
  // Moves the content up as far as the body has scrolled, so an offset of 30 gives -30 and the
  // text leaves at the top while the box shrinks from below. Only the left side is clamped: a pull
  // past the top does not push the content down, but further scrolling goes on shifting it.
  const translateY = offset.interpolate({
    inputRange: [0, 1],
    outputRange: [0, -1],
    extrapolateLeft: 'clamp',
  });

  const frame = useRef<View>(null);
  // Before anything is painted: what keeps clear of the header would jump if it learnt this later.
  useLayoutEffect(() => {
    // Measuring is optional, since not every platform's view offers it; there onLayout delivers
    // the height. A height of 0 is not reported from here.
    const height = frame.current?.getBoundingClientRect?.().height;
    if (height) onHeaderHeightChange?.(height);
  });

  // The list decides whether the header floats above the body and whether a line parts the tabs
  // from the sub-header. Even an empty list counts as present.
  const tabs = configureHeaderTabs?.tabs;
  return (
    <View
      ref={frame}
      style={[styles.header, tabs && styles.headerWithTabs, headerStyle]}
      onLayout={({ nativeEvent }) => onHeaderHeightChange?.(nativeEvent.layout.height)}
    >
      {!hideMainHeader && (
        <View style={[styles.mainRow, { paddingTop: top }, headerContainerViewStyle]}>
          <View style={[styles.slot, leftIconContainerStyle]}>
            {showBack && (
              <HeaderButton
                onPress={onBack}
                icon={pictureOf(leftIcon) ?? images.ic_arrow_left}
                label={backButtonAccessibilityLabel ?? 'spoken_back'}
                testID={backButtonTestID}
              />
            )}
          </View>
          {!!title && (
            <View
              style={[styles.titleBox, onShare && styles.titleBesideShare]}
              accessible
              accessibilityRole="header"
            >
              <KRText
                i18nKey={title}
                placeHolders={titlePlaceholders}
                numberOfLines={2}
                allowFontScaling={subHeader.allowFontScaling}
                testID={titleTextAccessibilityLabel}
                style={[styles.title, titleStyle]}
              />
            </View>
          )}
          {onShare && (
            <View style={[styles.share, { top: top + 16.5 }, shareIconContainerStyle]}>
              <HeaderButton
                onPress={onShare}
                icon={shareIcon ?? images.ic_share}
                label={shareButtonAccessibilityLabel ?? 'spoken_share'}
                testID={shareButtonTestID}
              />
            </View>
          )}
          <View style={[styles.slot, rightIconContainerStyle]}>
            {showClose && (
              <HeaderButton
                onPress={onClose}
                icon={pictureOf(rightIcon) ?? images.ic_close}
                label={closeButtonAccessibilityLabel ?? 'spoken_close'}
                testID={closeButtonTestID}
              />
            )}
          </View>
        </View>
      )}
      {customHeaderContent}
      {withSubHeader && !customHeaderContent && (
        <Animated.View
          style={[
            styles.subHeader,
            configureHeaderTabs ? { height } : styles.subHeaderAlone,
            subHeaderFullContainerStyle,
          ]}
        >
          <Animated.View style={{ transform: [{ translateY }] }}>
            <SubHeader {...subHeader} />
            <SubHeaderDescription {...subHeader} />
          </Animated.View>
        </Animated.View>
      )}
      {configureHeaderTabs && (
        <KRHeaderTabs
          {...configureHeaderTabs}
          allowFontScaling={subHeader.allowFontScaling}
          tabBottomStyle={tabBottomStyle}
          containerStyle={[
            withSubHeader &&
              tabs && { borderTopWidth: 1, borderColor: theme.colors.borderColorThree },
            tabContainerStyle,
          ]}
        />
      )}
    </View>
  );
}
