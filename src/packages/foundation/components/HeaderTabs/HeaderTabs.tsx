import { createContext, useContext, type ReactNode } from 'react';
import { View } from 'react-native';

import { TabPane, type TabPaneProps } from '../TabItem/TabPane';

const ActiveTabContext = createContext<number | undefined>(undefined);

/** The pages that belong to a bar of tabs: `TabView` elements, of which the active one shows. */
export const HeaderTabs = ({
  activeTab,
  children,
}: {
  activeTab: number;
  children?: ReactNode;
}) => (
  <ActiveTabContext.Provider value={activeTab}>
    <View style={{ flex: 1 }}>{children}</View>
  </ActiveTabContext.Provider>
);

export const TabView = (props: Omit<TabPaneProps, 'activeTab'>) => (
  <TabPane {...props} activeTab={useContext(ActiveTabContext)} />
);
