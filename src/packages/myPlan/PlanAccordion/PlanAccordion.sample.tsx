import { useState } from 'react';

import { iconSource } from '@/packages/foundation/images/iconSource';
import type { Sample } from '@/packages/foundation/sample';
import { PlanAccordion } from './PlanAccordion';

const features = [
  { name: 'Unlimited calls', icon: iconSource('ic_sim') },
  { name: '20 GB of data', icon: iconSource('ic_package') },
];
const sections = [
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
const options = {
  sections,
  useCurrencyLocale: true,
  recommendForYouKey: 'krtv_plan_recommended_title',
  freeSubscriptionsKey: 'Included',
  whyThisPlanKey: 'Why this plan?',
  choosePlanKey: 'device_upgrade_plan_step_cta_button_title',
  sectionContainerStyle: { marginBottom: 15 },
};

export const ToChooseFrom: Sample = ({ report }) => {
  const [open, setOpen] = useState([1]);
  return (
    <PlanAccordion
      {...options}
      activeSections={open}
      onChange={setOpen}
      onSelectPlanPress={report('onSelectPlanPress')}
      onWhyThisPlanPress={report('onWhyThisPlanPress')}
    />
  );
};

export const UpcomingAndLoading: Sample = () => (
  <PlanAccordion
    {...options}
    activeSections={[0]}
    activationDate="2027-02-01"
    isWhyThisPlanLoading
    isChooseThisPlanButtonLoading
  />
);
