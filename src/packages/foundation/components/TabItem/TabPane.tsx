import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

export interface TabPaneProps {
  index: number;
  activeTab?: number;
  children?: ReactNode;
  tabStyle?: StyleProp<ViewStyle>;
}

/** The content of one tab, mounted only while its tab is the active one. */
export const TabPane = ({ index, activeTab, children, tabStyle }: TabPaneProps) =>
  index === activeTab && <View style={[{ flex: 1 }, tabStyle]}>{children}</View>;
