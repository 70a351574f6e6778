/*
 * Renders the business overview with sample data in six variants, among them loading, failed and
 * empty. Each sample is a thin wrapper over Host, which spreads one state and one user count over
 * the props of the tabs, so that header, tabs and banners agree. Whatever else a sample passes is
 * spread last and replaces what Host has built.
 */
import { useState } from 'react';

import type { Sample, SampleProps } from '@/packages/foundation/sample';
import { addOns } from '../addOns/sampleAddOns';
import { makeDevices } from '../devices/sampleDevices';
import {
  answer,
  applications,
  charts,
  makeUsageUsers,
  plans,
  usagePeriods,
  useFailedLoad,
  sellingExtras,
  useSampleImages,
} from '../sampleData';
import { BusinessOverview, type BusinessOverviewProps } from './BusinessOverview';

/**
 * The second member names error as undefined so that Host can read error from either member.
 */
type State =
  | ReturnType<typeof useFailedLoad>
  | { isLoading?: boolean; error?: undefined; onTryAgainPress?: undefined };

function Host({
  report,
  state = {},
  userCount = 5,
  ...props
}: SampleProps & Partial<BusinessOverviewProps> & { state?: State; userCount?: number }) {
  // The initialiser runs once per mount, so the 2000 users of ManyUsers are not built again on
  // each render.
  const [usageUsers] = useState(() => makeUsageUsers(userCount));
  const { isLoading = false, error } = state;
  // A count of 0 empties plans, usage, licences, devices and add-ons together.
  const isEmpty = userCount === 0;
  // With userName "Alena" the 2 fills the second banner placeholder, giving ["Alena", 2].
  const tab = { ...state, numberToReview: 2 };
  return (
    <BusinessOverview
      usersProps={{ numberOfUsers: userCount, isLoading }}
      billingProps={{
        currentBillValue: '12 480 Kč',
        isLoading,
        onBillingPress: report('onBillingPress'),
      }}
      images={useSampleImages()}
      userName="Alena"
      onClose={report('onClose')}
      onRefresh={() => answer(!!error)}
      plansProps={{
        ...tab,
        plans: isEmpty ? [] : plans,
        shouldShowAddUsageButton: true,
        onViewPlanPress: report('onViewPlanPress'),
        ...sellingExtras(),
      }}
      usageProps={{
        ...tab,
        usageUsers,
        usageUsersError: error,
        usageCategories: isEmpty ? {} : { unfiltered: usagePeriods, data: charts },
        usageCategoriesError: { unfiltered: error },
        onViewGraphsPress: report('onViewGraphsPress'),
      }}
      licencesProps={{ ...tab, applications: isEmpty ? [] : applications }}
      devicesProps={{
        ...tab,
        devices: makeDevices(isEmpty ? 0 : 4),
        onUpgradePress: report('onUpgradePress'),
      }}
      addOnsProps={{
        ...state,
        ...(!isEmpty && addOns),
        withDisplayChange: true,
        requestedAddOnsError: error,
        onBuyAddOnsPress: report('onBuyAddOnsPress'),
        onRecommendedAddOnsPress: report('onRecommendedAddOnsPress'),
        onActiveAddOnsPress: report('onActiveAddOnsPress'),
        onExpiredAddOnsPress: report('onExpiredAddOnsPress'),
        onRequestedAddOnsPress: report('onRequestedAddOnsPress'),
      }}
      budgetProps={state}
      settingsProps={state}
      {...props}
    />
  );
}

export const Full: Sample = (props) => <Host {...props} />;
export const WithBanners: Sample = (props) => <Host {...props} withPageBanner />;
export const ManyUsers: Sample = (props) => <Host {...props} userCount={2000} />;
export const Loading: Sample = (props) => <Host {...props} state={{ isLoading: true }} />;
/**
 * useFailedLoad is a hook, so this sample has to be rendered as a component rather than called.
 */
export const Failed: Sample = (props) => <Host {...props} state={useFailedLoad()} />;
export const Empty: Sample = (props) => <Host {...props} userCount={0} />;

// The flag sits on each component function, so a new sample has to join this list to get it.
for (const sample of [Full, WithBanners, ManyUsers, Loading, Failed, Empty])
  sample.fillsScreen = true;
