/*
 * Draws a segmented row from declarative children. A CustomTab renders nothing itself: CustomTabs
 * reads the props of each child element and builds the touchable, the coloured box and the label
 * from them. Selection belongs to the owner, so a press only reports a value, and the highlight
 * moves once the owner passes a new selectedTab.
 */
import { Children, type ReactElement } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { KRText } from '@/packages/foundation/components/KRText/KRText';
import { Touchable } from '@/packages/foundation/components/Touchable/Touchable';
import { testIds } from '@/packages/foundation/testIds';
import { useTheme } from '@/packages/foundation/themes';

type TabValue = string | number;

/**
 * These props are read straight off the element, so a component that wraps CustomTab would not
 * work as a child: its own props would be read instead.
 */
interface CustomTabProps<Value extends TabValue> {
  /**
   * Identifies the tab and doubles as its React key, so it must be unique within the row.
   */
  value: Value;
  /** Catalogue key of the label. */
  children: string;
  /**
   * Applied last to the coloured box, so it can override the background and the corners.
   */
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

interface CustomTabsProps<Value extends TabValue> {
  /**
   * A tab's value, not its position. The default of 0 selects a tab only if one has the number 0
   * as its value.
   */
  selectedTab?: TabValue;
  /**
   * Also called when the pressed tab is already the selected one.
   */
  onPress?: (value: Value) => void;
  children: ReactElement<CustomTabProps<Value>> | ReactElement<CustomTabProps<Value>>[];
  containerStyle?: StyleProp<ViewStyle>;
}

/** Declares one tab of `CustomTabs`, which draws it. */
export const CustomTab = <Value extends TabValue>(_: CustomTabProps<Value>) => null;

/** A row of two or more choices, of which its owner holds the selected one. */
export function CustomTabs<Value extends TabValue>({
  selectedTab = 0,
  onPress,
  children,
  containerStyle,
}: CustomTabsProps<Value>) {
  const { borderColorSix, activeColor } = useTheme().colors;
  // toArray turns a single child into a list and drops null and false, so conditional tabs do not
  // upset the test for the last index.
  const tabs = Children.toArray(children) as ReactElement<CustomTabProps<Value>>[];
  return (
    <View role="tablist" style={[styles.row, containerStyle]} testID={testIds.customTabsContainer}>
      {tabs.map(({ props: { value, children: label, style, textStyle } }, index) => {
        // Strict comparison: a tab with value 1 is not selected by "1".
        const isActive = value === selectedTab;
        return (
          <Touchable
            key={value}
            role="tab"
            aria-selected={isActive}
            onPress={() => onPress?.(value)}
            testID={testIds.customTabContainer}
            style={styles.share}
          >
            <View
              testID={testIds.customTabViewContainer}
              style={[
                styles.tab,
                { backgroundColor: isActive ? activeColor : borderColorSix },
                index === 0 && styles.first,
                index === tabs.length - 1 && styles.last,
                style,
              ]}
            >
              <KRText
                i18nKey={label}
                type={isActive ? 'secondary' : 'primary'}
                testKey={testIds.customTabText}
                style={[styles.label, textStyle]}
              />
            </View>
          </Touchable>
        );
      })}
    </View>
  );
}

const radius = 6;

/**
 * The last style comes after the first one and squares the left corners, so the rounded ends come
 * out right only with at least two tabs. With three, the middle one gets neither style and stays
 * square.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', marginTop: 16, marginBottom: 22 },
  share: { flex: 1 },
  tab: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 12,
    paddingHorizontal: 4,
  },
  first: { borderTopLeftRadius: radius, borderBottomLeftRadius: radius },
  last: {
    borderTopLeftRadius: 0,
    borderBottomLeftRadius: 0,
    borderTopRightRadius: radius,
    borderBottomRightRadius: radius,
  },
  label: { fontSize: 16.6, lineHeight: 22.1, letterSpacing: 0, textAlign: 'center' },
});
