/*
 * Samples of the accordion with two plans: one that can be opened and chosen from, and one with an
 * activation date and placeholders for the link and the button. Both share the same options and
 * build their sections through a hook.
 */
import { useState } from 'react';

import { iconSource } from '@/packages/foundation/images/iconSource';
import type { Sample } from '@/packages/foundation/sample';
import { useSampleImages } from '../sampleData';
import { PlanAccordion } from './PlanAccordion';

/**
 * Calls a hook, so it has to run unconditionally while a component renders, as both samples do.
 */
function useSections() {
  const { calls, data } = useSampleImages();
  const features = [
    { name: 'Unlimited calls', icon: calls },
    { name: '20 GB of data', icon: data },
  ];
  return [
    { name: 'Basic', price: 299, currency: 'CZK', features },
    {
      name: 'Super',
      price: 449,
      currency: 'CZK',
      features,
      isRecommended: true,
      subscriptions: [iconSource('ic_krtv')],
    },
  ];
}

const options = {
  useCurrencyLocale: true,
  recommendForYouKey: 'krtv_plan_recommended_title',
  freeSubscriptionsKey: 'Included',
  whyThisPlanKey: 'Why this plan?',
  choosePlanKey: 'device_upgrade_plan_step_cta_button_title',
  sectionContainerStyle: { marginBottom: 15 },
};

export const ToChooseFrom: Sample = ({ report }) => {
  // Holds positions, so the second plan, Super, starts open; onChange hands over the whole next
  // list, which replaces this one.
  const [open, setOpen] = useState([1]);
  return (
    <PlanAccordion
      {...options}
      sections={useSections()}
      activeSections={open}
      onChange={setOpen}
      onSelectPlanPress={report('onSelectPlanPress')}
      onWhyThisPlanPress={report('onWhyThisPlanPress')}
    />
  );
};

/**
 * The open list is fixed at the first plan here, as no state stands behind it.
 */
export const UpcomingAndLoading: Sample = () => (
  <PlanAccordion
    {...options}
    sections={useSections()}
    activeSections={[0]}
    activationDate="2027-02-01"
    isWhyThisPlanLoading
    isChooseThisPlanButtonLoading
  />
);
