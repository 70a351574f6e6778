/*
 * Draws a tab's title inside a pressable area and gives it the active or the inactive look. It
 * keeps no state: the parent passes the active index, and a press only hands this tab's index
 * back, so the look changes when the parent passes a new one.
 */
import type { LayoutChangeEvent, StyleProp, TextStyle, ViewStyle } from 'react-native';
import { View } from 'react-native';

import { testIds } from '@/packages/foundation/testIds';
import { Fonts, useTheme } from '@/packages/foundation/themes';
import { KRText } from '../KRText/KRText';
import { Touchable } from '../Touchable/Touchable';

export interface Tab {
  /**
   * Compared with `activeTab` and given to `handleOnPress`; it need not be the tab's place in a
   * list.
   */
  index: number;
  /** Catalogue key of the title. */
  tab_key: string;
  placeHolders?: (string | number)[];
  /** Test id of the title. */
  accessibilityLabel?: string;
  /**
   * Test id of the pressable area, with a shared one as the fallback.
   */
  testID?: string;
}

interface TabItemProps {
  tab?: Tab;
  /**
   * When left out, no tab is active, not even the one with index 0.
   */
  activeTab?: number;
  handleOnPress?: (index: number) => void;
  /**
   * Measures the pressable area, which lies around the view that `tabStyle` is applied to.
   */
  onTabLayout?: (event: LayoutChangeEvent) => void;
  tabStyle?: StyleProp<ViewStyle>;
  activeTextStyle?: StyleProp<TextStyle>;
  inActiveTextStyle?: StyleProp<TextStyle>;
  allowFontScaling?: boolean;
}

/**
 * Stands in for a missing tab. Its index is 0, so it looks active when `activeTab` is 0.
 */
const noTab: Tab = { index: 0, tab_key: '' };
const title: TextStyle = { fontSize: 16, textAlign: 'center' };

/** One tab label that can be pressed. */
export function TabItem({
  tab = noTab,
  activeTab,
  handleOnPress,
  onTabLayout,
  tabStyle,
  activeTextStyle,
  inActiveTextStyle,
  allowFontScaling,
}: TabItemProps) {
  const { headerColor, textColorTwo } = useTheme().colors;
  const isActive = tab.index === activeTab;
  return (
    <Touchable
      onPress={() => handleOnPress?.(tab.index)}
      onLayout={onTabLayout}
      accessibilityRole="tab"
      aria-selected={isActive}
      testID={tab.testID ?? testIds.tabItem}
    >
      <View style={tabStyle}>
        <KRText
          i18nKey={tab.tab_key}
          placeHolders={tab.placeHolders}
          testKey={tab.accessibilityLabel}
          allowFontScaling={allowFontScaling}
          style={
            isActive
              ? [title, Fonts.type.bold, { color: headerColor }, activeTextStyle]
              : [title, { alignSelf: 'center', color: textColorTwo }, inActiveTextStyle]
          }
        />
      </View>
    </Touchable>
  );
}
