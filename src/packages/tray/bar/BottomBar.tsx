/*
 * Lays out the foot of the tray: the tabs in two halves, a clear press area between them, and the
 * bubble drawn over that gap. The row and the bubble move separately. The row follows the
 * `positionAnimation` it is given, while the bubble glides by itself when `isVisible` or
 * `dropTray` changes. The remaining options go on to the bubble as they are, whereas a tab gets
 * chosen ones.
 */
import type { ReactNode } from 'react';
import {
  Animated,
  Pressable,
  StyleSheet,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { useGlide } from '@/packages/foundation/hooks/useGlide';
import { useInsets } from '@/packages/foundation/hooks/useInsets';
import type { TabAnimation } from '../animations/AnimationManager';
import { PimoInterActive, type BubbleProps } from '../bubble/PimoInterActive';
import { outOfReach } from '../focus';
import { TAB_ROW_HEIGHT, useBubbleSizes } from '../layout';
import type { AnimatedStyle } from '../types';
import { Tab, type TabProps } from './Tab';

/** A tab, and the sub-tray that it opens. */
export interface TrayItem extends Pick<
  TabProps,
  'title' | 'icon' | 'onPress' | 'notification' | 'customStyle' | 'customContainerStyle'
> {
  subTrayTitle?: string;
  subTrayID?: string;
  content?: ReactNode;
  /**
   * Spread last over what the bar passes to the tab, so a value here wins, even `onPress` or
   * `testID`.
   */
  otherProps?: TabProps;
}

export interface BarOptions extends BubbleProps, Pick<TabProps, 'tabStyles' | 'trayPlaceHolders'> {
  /** A missing one leaves its place empty. */
  trayItems?: (TrayItem | undefined)[];
  /**
   * An index into `trayItems`, in which empty places count too.
   */
  activeSubTray?: number;
  /** Of the row of tabs. */
  extraStyles?: StyleProp<ViewStyle>;
  /** A press between the tabs, beside the bubble. */
  onPressPimo?: () => void;
  customNumberOfLines?: number;
}

interface BottomBarProps extends BarOptions {
  /** Whether a sub-tray is open. */
  isVisible?: boolean;
  tabsAnimation?: TabAnimation[];
  positionAnimation?: AnimatedStyle;
  getPimoViewHeight?: (height: number) => void;
}

/** The bubble stands out of the closed tray, and sinks into the row while a sub-tray is open. */
function useBubbleArea(isVisible: boolean, dropTray?: boolean) {
  const { height } = useBubbleSizes();
  // A scale works about the centre, so half the difference in heights as `bottom` keeps the bubble
  // centred in the row while it is drawn 52 high. A bubble of 65, for example, gets a scale of
  // 0.8.
  const isSunk = isVisible && !dropTray;
  return {
    bottom: useGlide(isSunk ? (TAB_ROW_HEIGHT - height) / 2 : 23),
    scale: useGlide(isSunk ? 52 / height : 1),
  };
}

/** The row of tabs, with the assistant between its halves. */
export function BottomBar({ trayItems = [], isVisible = false, ...bar }: BottomBarProps) {
  const marginBottom = useInsets().bottom;
  const { collapsed } = useBubbleSizes();
  const { bottom, scale } = useBubbleArea(isVisible, bar.dropTray);
  // Rounds down: of five places two stand to the left of the bubble and three to the right. It
  // also serves as the number of title lines when `customNumberOfLines` is missing, so four tabs
  // get two lines.
  const half = Math.floor(trayItems.length / 2);

  const tabs = trayItems.map((item, index) => {
    // The blank view takes the same share of the width as a tab, which keeps the others where they
    // were.
    if (!item) return <View key={index} style={styles.emptyPlace} />;
    return (
      <Tab
        key={index}
        title={item.title}
        icon={item.icon}
        size={29}
        notification={item.notification}
        customStyle={item.customStyle}
        customContainerStyle={item.customContainerStyle}
        onPress={item.onPress}
        isVisible={isVisible}
        isActive={index === bar.activeSubTray}
        tabAnimation={bar.tabsAnimation?.[index]}
        tabStyles={bar.tabStyles}
        trayPlaceHolders={bar.trayPlaceHolders}
        numberOfLines={bar.customNumberOfLines ?? half}
        testID={item.subTrayID ?? 'ButtomTray'}
        {...item.otherProps}
      />
    );
  });

  // The row lets go of `positionAnimation` while a sub-tray is open, so it stands in its place
  // even when the tray has been dropped. For the same reason it is put out of reach only when it
  // is dropped and closed.
  return (
    <>
      <Animated.View
        style={[styles.row, { marginBottom }, bar.extraStyles, !isVisible && bar.positionAnimation]}
        {...outOfReach(!!bar.dropTray && !isVisible)}
      >
        {tabs.slice(0, half)}
        <Pressable
          aria-hidden
          tabIndex={-1}
          disabled={isVisible}
          onPress={() => bar.onPressPimo?.()}
          style={{ width: collapsed }}
          testID="trayMiddle"
        />
        {tabs.slice(half)}
      </Animated.View>
      <Animated.View
        onLayout={({ nativeEvent }) => bar.getPimoViewHeight?.(nativeEvent.layout.height)}
        style={[styles.bubbleArea, { bottom, marginBottom, transform: [{ scale }] }]}
      >
        <PimoInterActive {...bar} />
      </Animated.View>
    </>
  );
}

/**
 * The bubble's area spans the full width over the row; `box-none` lets presses beside the bubble
 * through to the tabs and the middle press area.
 */
const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: TAB_ROW_HEIGHT,
    flexDirection: 'row',
    paddingHorizontal: 4,
  },
  emptyPlace: { flex: 1 },
  bubbleArea: { position: 'absolute', left: 0, right: 0, pointerEvents: 'box-none' },
});
