/*
 * Shows both dashboard tiles in contrasting states: an active and a suspended plan, and allowances
 * that are partly used, used up and unlimited. Presses are passed to `report`.
 */
import { View } from 'react-native';

import type { Sample } from '@/packages/foundation/sample';
import { useSampleImages } from '../sampleData';
import { DashboardPlansInfoCard } from './DashboardPlansInfoCard';
import { DashboardUsageInfoCard } from './DashboardUsageInfoCard';

/**
 * Both tiles share all but the name and status. The longer second name tries the limit of one
 * line, and "suspended" brings up the inactive look.
 */
export const Plans: Sample = ({ report }) => {
  const plan = {
    id: 'p1',
    description: 'soho_plans_sub_header_title',
    descriptionPlaceholders: [3],
    onPress: report('onPress'),
  };
  return (
    <View style={{ gap: 16 }}>
      <DashboardPlansInfoCard {...plan} name="Business Red 10" status="active" />
      <DashboardPlansInfoCard
        {...plan}
        name="Business Start with calls abroad"
        status="suspended"
      />
    </View>
  );
};

export const Usage: Sample = ({ report }) => {
  const images = useSampleImages();
  // The unlimited SMS tile sets `isUnlimited` after this spread, so it overrides the false here,
  // and its footer then ignores the 12 days. The Calls tile has 0 left and so shows the extra
  // button.
  const tile = { isUnlimited: false, remainingDays: 12, onPress: report('onPress') };
  return (
    <View style={{ gap: 16 }}>
      <DashboardUsageInfoCard
        {...tile}
        usageType="Data"
        icon={images.data}
        titlePlaceHolders={['Data']}
        remainingAmount={2.5}
        remainingUnits="GB"
        totalValue={10}
        totalUnit="GB"
      />
      <DashboardUsageInfoCard
        {...tile}
        usageType="Calls"
        icon={images.calls}
        titlePlaceHolders={['Calls']}
        remainingAmount={0}
        remainingUnits="min"
        totalValue={300}
        totalUnit="min"
      />
      <DashboardUsageInfoCard
        {...tile}
        usageType="SMS"
        icon={images.sms}
        titlePlaceHolders={['SMS']}
        isUnlimited
      />
    </View>
  );
};
