/*
 * Draws a row of tabs with a line that glides under the active one. Each tab reports its place
 * once it is laid out; the place stored for the active index positions the line and, in a
 * scrolling bar, the scroll offset too. A press hands the index to the caller, and nothing moves
 * until a new `activeTab` comes back.
 */
import { useEffect, useRef, useState, type ReactNode } from 'react';
import {
  Animated,
  ScrollView,
  useWindowDimensions,
  View,
  type LayoutRectangle,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { useGlide } from '@/packages/foundation/hooks/useGlide';
import { useTheme } from '@/packages/foundation/themes';
import { TabItem, type Tab } from '../TabItem/TabItem';
import { stripStyles } from './styles';

export interface KRHeaderTabsProps {
  tabs: Tab[];
  activeTab: number;
  setActiveTab: (index: number) => void;
  /** Lets the tabs take the width of their titles and scroll sideways. */
  withTabsScroll?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  /** Over the line under the bar. */
  tabBottomStyle?: StyleProp<ViewStyle>;
  activeTabTextStyle?: StyleProp<TextStyle>;
  inActiveTabTextStyle?: StyleProp<TextStyle>;
  allowFontScaling?: boolean;
  testID?: string;
}

/** The line under the active tab, which glides over to the next one. */
function ActiveLine({ place }: { place: LayoutRectangle }) {
  const left = useGlide(place.x);
  const width = useGlide(place.width);
  return <Animated.View style={[stripStyles(useTheme()).activeTabLine, { left, width }]} />;
}

function ScrollingStrip({ shown, children }: { shown?: LayoutRectangle; children: ReactNode }) {
  const ref = useRef<ScrollView>(null);
  const { width } = useWindowDimensions();

  // Brings the active tab to the middle, so that its neighbours can be seen and reached.
  useEffect(() => {
    // Puts the tab's centre at the window's centre: a tab at 300 that is 100 wide, in a window of
    // 400, gives 300 + (100 − 400) / 2 = 150. Tabs near the start would give a negative offset,
    // hence the 0.
    if (shown) ref.current?.scrollTo({ x: Math.max(0, shown.x + (shown.width - width) / 2) });
  }, [shown, width]);

  return (
    <ScrollView ref={ref} horizontal showsHorizontalScrollIndicator={false}>
      {children}
    </ScrollView>
  );
}

/** A bar of tabs. The caller holds the active index. */
export function KRHeaderTabs({
  tabs,
  activeTab,
  setActiveTab,
  withTabsScroll = false,
  containerStyle,
  tabBottomStyle,
  activeTabTextStyle,
  inActiveTabTextStyle,
  allowFontScaling,
  testID,
}: KRHeaderTabsProps) {
  const styles = stripStyles(useTheme());
  // Keyed by the tab's own `index`, not by its position, so `activeTab` finds its place in any
  // order of `tabs`. It is empty before the first layout, when there is neither a line nor any
  // scrolling.
  const [places, setPlaces] = useState<Record<number, LayoutRectangle>>({});
  const place = places[activeTab];

  // Several tabs can report their layout before the next render, so each one adds to the latest
  // `known` places instead of overwriting the others. The active line sits inside the row because
  // its coordinates are relative to it, and so it also scrolls along with the tabs.
  const strip = (
    <View style={[styles.mainView, !withTabsScroll && styles.tab]} accessibilityRole="tablist">
      {tabs.map((tab) => (
        <View
          key={tab.index}
          style={!withTabsScroll && styles.tab}
          onLayout={({ nativeEvent: { layout } }) =>
            setPlaces((known) => ({ ...known, [tab.index]: layout }))
          }
        >
          <TabItem
            tab={tab}
            activeTab={activeTab}
            handleOnPress={setActiveTab}
            tabStyle={withTabsScroll ? styles.scrollingLabel : styles.label}
            activeTextStyle={activeTabTextStyle}
            inActiveTextStyle={[styles.inactiveLabel, inActiveTabTextStyle]}
            allowFontScaling={allowFontScaling}
          />
        </View>
      ))}
      {place && <ActiveLine place={place} />}
    </View>
  );

  // The bottom line comes first, so that the active tab's line is painted over it.
  return (
    <View style={[styles.headerContainer, containerStyle]} testID={testID}>
      <View style={[styles.bottomLine, tabBottomStyle]} />
      {withTabsScroll ? <ScrollingStrip shown={place}>{strip}</ScrollingStrip> : strip}
    </View>
  );
}
