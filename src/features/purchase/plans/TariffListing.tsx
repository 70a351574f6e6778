import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppSelector } from '@/core/store/hooks';
import { getSelectedTariffId } from '@/core/store/selectors/tariffPurchase';
import { mapProductPurchaseListForTariff } from '@/graphql/model/purchaseList';
import { PlanAccordion } from '@/packages/myPlan/PlanAccordion/PlanAccordion';
import { Heading } from '../shell/Heading';
import { layout } from '../shell/layout';
import type { Plan } from './choice';
import { PlanFeatureList } from './PlanFeatureList';
import { PlanPrice } from './PlanPrice';

export type Offers = Parameters<typeof mapProductPurchaseListForTariff>[0];

interface TariffListingProps {
  tariffData: Offers;
  handleSelectedPlan: (plan: Plan) => void;
}

/** The subscriptions on offer. At first the picked one is open, or else the recommended one. */
export function TariffListing({ tariffData, handleSelectedPlan }: TariffListingProps) {
  const plans =
    mapProductPurchaseListForTariff(tariffData, useAppSelector(getSelectedTariffId)) ?? [];
  const [open, setOpen] = useState(() =>
    [plans.findIndex(({ isActive }) => isActive), plans.findIndex((plan) => plan.isRecommended)]
      .filter((position) => position >= 0)
      .slice(0, 1),
  );
  const sections = plans.map((plan) => ({
    plan,
    name: plan.name,
    isRecommended: Boolean(plan.isRecommended),
    renderCustomPrice: () => <PlanPrice planPrice={plan.price} />,
  }));

  return (
    <View style={layout.block}>
      <Heading title="migration_tariff_listing_title" text="migration_tariff_listing_sub_title" />
      <PlanAccordion
        sections={sections}
        activeSections={open}
        onChange={setOpen}
        expandMultiple={false}
        recommendForYouKey="krtv_plan_recommended_title"
        sectionContainerStyle={styles.section}
        planNameTextStyle={styles.name}
        renderCustomContent={({ plan }) => (
          <PlanFeatureList
            features={plan.features}
            buttonTitle="select_plan_button"
            planName={plan.name}
            handleOnPress={() => handleSelectedPlan(plan)}
          />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({ section: { marginBottom: 15 }, name: { fontSize: 19 } });
