import { View, type StyleProp, type ViewStyle } from 'react-native';

import { SohoTestKeys } from '../testKeys';
import { PlanCard, type PlanCardOptions } from './PlanCard';
import { PlanCardHeader } from './PlanCardHeader';
import { PlanLoading } from './PlanLoading';
import type { PlanEntry } from './planRecords';

export interface PlanOptions extends PlanCardOptions {
  isLoading?: boolean;
  withPlanCardHeader?: boolean;
  /** Catalogue key of what stands over the card. */
  subTitle?: string;
  cardContainerStyle?: StyleProp<ViewStyle>;
}

/** A plan card under its subtitle, or its shape while it loads. */
export function Plan({
  isLoading,
  withPlanCardHeader = true,
  subTitle,
  containerStyle,
  cardContainerStyle,
  ...card
}: PlanEntry & PlanOptions) {
  if (isLoading) return <PlanLoading {...card} />;
  return (
    <View style={containerStyle}>
      {withPlanCardHeader && (
        <PlanCardHeader subTitle={subTitle} testKey={SohoTestKeys.PlanSectionTitle} />
      )}
      <PlanCard {...card} containerStyle={cardContainerStyle} />
    </View>
  );
}
