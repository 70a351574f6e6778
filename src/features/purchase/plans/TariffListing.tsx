/*
 * Lists the subscriptions on offer as an accordion from which one can be chosen. `TariffListing`
 * reads the picked id from the store and has the offers mapped to plans; `PlanAccordionCard` keeps
 * track of the open one and fills it with the shared price and feature components. Pressing a
 * plan's button passes the whole plan up to `handleSelectedPlan`, and nothing is stored here.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppSelector } from '@/core/store/hooks';
import { getSelectedTariffId } from '@/core/store/selectors/tariffPurchase';
import { mapProductPurchaseListForTariff } from '@/graphql/model/purchaseList';
import {
  PlanAccordion,
  type PlanAccordionProps,
} from '@/packages/myPlan/PlanAccordion/PlanAccordion';
import { Heading } from '../shell/Heading';
import { layout } from '../shell/layout';
import type { Plan } from './choice';
import type { PlanSection } from './PlanAccordionItem';
import { PlanFeatureList } from './PlanFeatureList';
import { PlanPrice } from './PlanPrice';

/**
 * Derived from the mapper's first parameter, so the prop follows when that type changes.
 */
export type Offers = Parameters<typeof mapProductPurchaseListForTariff>[0];

interface TariffListingProps {
  tariffData: Offers;
  handleSelectedPlan: (plan: Plan) => void;
}

interface PlanAccordionCardProps {
  sections: (Plan & PlanSection)[];
  onSelectPlan: (plan: Plan) => void;
  propsPlanAccordion: Pick<PlanAccordionProps<never>, 'recommendForYouKey'>;
}

/** One plan is open at a time: at first the picked one, or else the recommended one. */
function PlanAccordionCard({
  sections: plans,
  onSelectPlan,
  propsPlanAccordion,
}: PlanAccordionCardProps) {
  // The candidates stand in order of priority, and -1 means not found. Picked at 2 and recommended
  // at 0 gives [2]; none picked gives [0]; neither gives an empty list and all plans start closed.
  // This runs on the first render only, so a plan picked later does not move the open one.
  const [open, setOpen] = useState(() =>
    [plans.findIndex(({ isActive }) => isActive), plans.findIndex((plan) => plan.isRecommended)]
      .filter((position) => position >= 0)
      .slice(0, 1),
  );
  // Each section carries its `plan` along, because `renderCustomContent` gets the section back and
  // needs the features and the plan to report.
  const sections = plans.map((plan) => ({
    plan,
    name: plan.name,
    isRecommended: Boolean(plan.isRecommended),
    renderCustomPrice: () => <PlanPrice planPrice={plan.price} />,
  }));

  return (
    <PlanAccordion
      {...propsPlanAccordion}
      sections={sections}
      activeSections={open}
      onChange={setOpen}
      expandMultiple={false}
      sectionContainerStyle={styles.section}
      planNameTextStyle={styles.name}
      renderCustomContent={({ plan }) => (
        <PlanFeatureList
          features={plan.features}
          buttonTitle="select_plan_button"
          planName={plan.name}
          handleOnPress={() => onSelectPlan(plan)}
        />
      )}
    />
  );
}

/** The subscriptions on offer. */
export function TariffListing({ tariffData, handleSelectedPlan }: TariffListingProps) {
  const pickedId = useAppSelector(getSelectedTariffId);
  return (
    <View style={layout.block}>
      <Heading title="migration_tariff_listing_title" text="migration_tariff_listing_sub_title" />
      <PlanAccordionCard
        sections={mapProductPurchaseListForTariff(tariffData, pickedId) ?? []}
        onSelectPlan={handleSelectedPlan}
        propsPlanAccordion={{ recommendForYouKey: 'krtv_plan_recommended_title' }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ section: { marginBottom: 15 }, name: { fontSize: 19 } });
