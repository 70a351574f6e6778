/*
 * Builds the overview's tabs for plans, licences and usage, leaving out those whose flag is off.
 * The billing account, if given, goes to plans and usage, while licences takes none. Content is
 * wrapped so that its end stays clear of the bottom bar.
 */
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';

import { FeatureFlagEnum } from '@/core/flags/featureFlags';
import { isFeatureAllowed } from '@/core/flags/isFeatureAllowed';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { useBottomBarHeight } from '@/core/navigation/useBottomBarHeight';
import { BusinessOverviewLicencesScreen } from '../licences/BusinessOverviewLicencesScreen';
import { Plans } from '../plans/Plans';
import { Usage } from '../usage/Usage';

/**
 * These keys, joined in order, form the React key of BusinessOverview, so a change in which tabs
 * are on remounts it.
 */
enum BusinessOverviewCustomTabKey {
  PLANS = 'CUSTOM_PLANS',
  LICENCES = 'CUSTOM_LICENCES',
  USAGE = 'CUSTOM_USAGE',
}

/**
 * A component and not a plain helper, since it calls a hook for the height of the bar.
 */
const AboveBottomBar = ({ children }: PropsWithChildren) => (
  <View style={{ paddingBottom: useBottomBarHeight() + 16 }}>{children}</View>
);

/** The app's own tabs, each behind its flag. */
export function useBusinessOverviewCustomTabs(billingAccountId?: string) {
  // Two flags are read by hooks inside this list, so it has to be built in full on each render and
  // filtered only afterwards.
  const tabs = [
    {
      isOn: isFeatureAllowed(FeatureFlagEnum.KBU_BUSINESS_OVERVIEW_PLANS),
      key: BusinessOverviewCustomTabKey.PLANS,
      tab_key: 'soho_business_overview_plan_tab_title',
      content: <Plans billingAccountId={billingAccountId} />,
    },
    {
      isOn: useFeatureFlag(FeatureFlagEnum.KBU_BUSINESS_OVERVIEW_LICENCES),
      key: BusinessOverviewCustomTabKey.LICENCES,
      tab_key: 'soho_business_overview_licences_tab_title',
      content: <BusinessOverviewLicencesScreen />,
    },
    {
      isOn: useFeatureFlag(FeatureFlagEnum.KBU_BUSINESS_OVERVIEW_USAGE),
      key: BusinessOverviewCustomTabKey.USAGE,
      tab_key: 'soho_business_overview_usage_tab_title',
      content: <Usage billingAccountId={billingAccountId} />,
    },
  ];
  // Only an explicit false removes a tab. The index is given after the filter, so it has no gaps:
  // without licences, usage gets 1 and not 2.
  return tabs
    .filter(({ isOn }) => isOn !== false)
    .map(({ key, tab_key, content }, index) => ({
      index,
      key,
      tab_key,
      renderTabContent: () => <AboveBottomBar>{content}</AboveBottomBar>,
    }));
}
