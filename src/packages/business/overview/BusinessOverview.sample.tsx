import { useState } from 'react';

import type { Sample, SampleProps } from '@/packages/foundation/sample';
import {
  answer,
  applications,
  charts,
  makeUsageUsers,
  plans,
  usagePeriods,
  useFailedLoad,
  useSampleImages,
} from '../sampleData';
import { BusinessOverview, type BusinessOverviewProps } from './BusinessOverview';

type State =
  | ReturnType<typeof useFailedLoad>
  | { isLoading?: boolean; error?: undefined; onTryAgainPress?: undefined };

function Host({
  report,
  state = {},
  userCount = 5,
  ...props
}: SampleProps & Partial<BusinessOverviewProps> & { state?: State; userCount?: number }) {
  const [usageUsers] = useState(() => makeUsageUsers(userCount));
  const { isLoading = false, error } = state;
  const isEmpty = userCount === 0;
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
        onAddUsagePress: report('onAddUsagePress'),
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
export const Failed: Sample = (props) => <Host {...props} state={useFailedLoad()} />;
export const Empty: Sample = (props) => <Host {...props} userCount={0} />;

for (const sample of [Full, WithBanners, ManyUsers, Loading, Failed, Empty])
  sample.fillsScreen = true;
