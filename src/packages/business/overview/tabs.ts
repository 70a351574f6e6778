import type { ReactNode } from 'react';
import { Platform } from 'react-native';

import { TABS, TABS_LABELS, USAGE_CATEGORIES_IS_LOADING, type TabLabel } from '../constants';
import type { AddOnsProps } from '../addOns/AddOns';
import type { BudgetProps } from '../budget/Budget';
import type { DevicesProps } from '../devices/Devices';
import type { LicencesProps } from '../licences/Licences';
import type { PlansProps } from '../plans/Plans';
import { presentError, type LoadState } from '../shared/TabError';
import { getLabelBasedOnTabId } from '../usage/usageFilters';
import type { UsageProps } from '../usage/Usage';

export interface TabTitle {
  key: string;
  /** Catalogue key of the title. */
  tab_key: string;
}

export interface HeaderTab extends TabTitle {
  index: number;
}

/** A tab of the owner's. */
export interface CustomTab extends TabTitle {
  /** Its place among the tabs; without one it comes last. */
  index?: number;
  platform?: 'android' | 'ios';
  renderTabContent: () => ReactNode;
}

/** What the overview itself reads of the properties of a built-in tab. */
export interface TabFrameProps extends Pick<LoadState, 'isLoading' | 'error'> {
  numberToReview?: number;
  withPageBanner?: boolean;
  /** Renames the tab of that key. */
  tabLabelProps?: TabTitle;
}

export interface TabsProps {
  customTabs?: readonly CustomTab[];
  tabsToExclude?: readonly string[];
  plansProps?: TabFrameProps & PlansProps;
  usageProps?: TabFrameProps & UsageProps;
  licencesProps?: TabFrameProps & LicencesProps;
  devicesProps?: TabFrameProps & DevicesProps;
  addOnsProps?: TabFrameProps & AddOnsProps;
  budgetProps?: TabFrameProps & BudgetProps;
  settingsProps?: TabFrameProps & LoadState;
}

/** In the order in which their titles take precedence. */
const propsNames = {
  PLANS: 'plansProps',
  ADDONS: 'addOnsProps',
  USAGE: 'usageProps',
  LICENCES: 'licencesProps',
  DEVICES: 'devicesProps',
  BUDGET: 'budgetProps',
  SETTINGS: 'settingsProps',
} as const satisfies Record<TabLabel, keyof TabsProps>;

export const isBuiltIn = (key?: string): key is TabLabel => !!key && Object.hasOwn(propsNames, key);

export const propsOfTab = (key: TabLabel, props: TabsProps): TabFrameProps =>
  props[propsNames[key]] ?? {};

/** The built-in tabs that are left, with the owner's between them. */
export function getHeaderTabsProps(props: TabsProps): HeaderTab[] {
  const tabs: TabTitle[] = TABS.filter(({ key }) => !props.tabsToExclude?.includes(key));
  for (const tab of props.customTabs ?? []) {
    if (!tab.platform || tab.platform === Platform.OS)
      tabs.splice(tab.index ?? tabs.length, 0, tab);
  }
  const titles = Object.values(propsNames).map((name) => props[name]?.tabLabelProps);
  return tabs.map(({ key, tab_key }, index) => ({
    key,
    tab_key: titles.find((title) => title?.key === key)?.tab_key ?? tab_key,
    index,
  }));
}

/** Whether a tab is loading or failed as a whole. The owner's own tabs are neither. */
export function getTabState(key: string | undefined, props: TabsProps, usageCategoryId?: number) {
  if (!isBuiltIn(key)) return { isLoading: false, isFailed: false };
  const { isLoading, error } = propsOfTab(key, props);
  if (key === TABS_LABELS.USAGE) {
    const { isUsageUsersLoading, isUsageCategoriesLoading } = props.usageProps ?? {};
    const slot = USAGE_CATEGORIES_IS_LOADING[getLabelBasedOnTabId(usageCategoryId)];
    return {
      isLoading: !!(isLoading || isUsageUsersLoading || isUsageCategoriesLoading?.[slot]),
      isFailed: false,
    };
  }
  // The error of the add-ons stands far down the tab, and its retry must stay within reach.
  if (key === TABS_LABELS.ADDONS)
    return {
      isLoading: !!(isLoading || props.addOnsProps?.isRequestedAddOnsLoading),
      isFailed: false,
    };
  return { isLoading: !!isLoading, isFailed: !!presentError(error) };
}
