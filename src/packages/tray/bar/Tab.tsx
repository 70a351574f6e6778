/*
 * Draws one tab: an icon, perhaps with a picture over it, a badge with a count and a translated
 * title. The animated colours come from outside through `tabAnimation`; the tab itself holds no
 * state that is drawn. What it does remember, in a ref, is that its sub-tray has been open, so
 * that it can take the focus back when the tray closes.
 */
import { useEffect, useRef, type ReactNode } from 'react';
import {
  StyleSheet,
  View,
  type ImageStyle,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { Icon } from '@/packages/foundation/components/Icon/Icon';
import { AnimatedKRText } from '@/packages/foundation/components/KRText/KRText';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { getThemeImages } from '@/packages/foundation/featureTheme/images';
import type { PictureSource } from '@/packages/foundation/images/pictureSource';
import { useTheme } from '@/packages/foundation/themes';
import { TrayBadge } from '@/packages/framework/SubTrayItem/TrayBadge';
import type { TabAnimation } from '../animations/AnimationManager';
import { focusOn } from '../focus';
import type { TrayPlaceHolders } from '../types';

export interface TabProps {
  /**
   * A catalogue key, which also picks this title's entry in `trayPlaceHolders`. Without it no text
   * is drawn.
   */
  title?: string;
  icon?: PictureSource;
  size?: number;
  numberOfLines?: number;
  tabAnimation?: TabAnimation;
  tabStyles?: { title?: StyleProp<TextStyle>; icon?: StyleProp<ImageStyle> };
  /** Of the icon. */
  customStyle?: StyleProp<ImageStyle>;
  customContainerStyle?: StyleProp<ViewStyle>;
  /** Whether any sub-tray is open, and whether it is this tab's. */
  isVisible?: boolean;
  isActive?: boolean;
  notification?: number;
  onPress?: () => void;
  trayPlaceHolders?: TrayPlaceHolders;
  /** Draws `trayIcon`, or else the assistant, over the icon. */
  withTrayIcon?: boolean;
  trayIcon?: ReactNode;
  testID?: string;
}

/** The width of the badge that shows this count. */
export function getBadgeSize(value: number | string) {
  // A single digit gets a width of 20, and longer texts 8 for each character and 8 more: `12`
  // gives 24 and `123` gives 32. Zero takes no width.
  const text = String(value);
  if (text === '0') return 0;
  return text.length === 1 ? 20 : 8 * (text.length + 1);
}

/** A button of the tray. */
export function Tab({
  title,
  size = 28,
  numberOfLines = 1,
  tabAnimation,
  tabStyles,
  isVisible = false,
  isActive = false,
  notification = 0,
  testID = 'trayTabTWF',
  ...tab
}: TabProps) {
  const { name } = useTheme();
  const button = useRef<View>(null);
  const hasOpened = useRef(false);
  // The order matters: the focus is decided by what earlier runs remembered, and only then is the
  // memory updated. On the first run of a closed tray nothing is remembered, so mounting does not
  // take the focus. Once the tab has been active in an open tray, the ref stays true until
  // `isVisible` turns false, and that run moves the focus and clears it.
  useEffect(() => {
    if (!isVisible && hasOpened.current) focusOn(button.current);
    // The tab stops being the active one a moment before its sub-tray has closed.
    hasOpened.current = isVisible && (isActive || hasOpened.current);
  }, [isVisible, isActive]);

  // Later styles win, so `tabStyles` overrides the animated colour, and that overrides
  // `customStyle`. The badge is left out while any sub-tray is open and when the count is zero.
  return (
    <Touchable
      ref={button}
      role="button"
      aria-expanded={isActive}
      onPress={tab.onPress}
      style={[styles.tab, numberOfLines > 1 && styles.fromTop, tab.customContainerStyle]}
      testID={testID}
    >
      <View>
        <Icon
          type="animatedImage"
          name={tab.icon}
          size={size}
          style={[tab.customStyle, tabAnimation?.icon, tabStyles?.icon]}
        />
        {tab.withTrayIcon && (
          <View style={StyleSheet.absoluteFill}>
            {tab.trayIcon ?? <Icon name={getThemeImages(name).piMo} size={size} />}
          </View>
        )}
        {!isVisible && notification > 0 && (
          <TrayBadge
            text={String(notification)}
            containerStyle={{ left: 18, width: getBadgeSize(notification) }}
          />
        )}
      </View>
      {!!title && (
        <AnimatedKRText
          i18nKey={title}
          placeHolders={tab.trayPlaceHolders?.[title]}
          numberOfLines={numberOfLines}
          style={[styles.title, tabAnimation?.title, tabStyles?.title]}
        />
      )}
    </Touchable>
  );
}

/**
 * `fromTop` is for titles that may wrap: with centring, a tab with two lines would have its icon
 * higher than a neighbour with one.
 */
const styles = StyleSheet.create({
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  fromTop: { justifyContent: 'flex-start', paddingTop: 4 },
  title: { maxWidth: '100%', marginTop: 2.5, fontSize: 14, lineHeight: 16, textAlign: 'center' },
});
