/*
 * Draws one onboarding step with two questions, each standing for one or more privacy consents.
 * useProductConsents tells which consents are missing and turns the answers into changes for all
 * products, while the answers themselves live here until ConsentStep calls getChanges.
 */
import { useState } from 'react';

import { PrivacyConsents } from '@/graphql/privacy/privacyConsents';
import { ConsentStep } from './ConsentStep';
import type { ConsentStepProps } from './stepProps';
import { useProductConsents } from './useProductConsents';

const USAGE_CONSENTS = [
  {
    key: 'SERVICES',
    title: 'onboarding_services_title',
    description: 'onboarding_services_body',
    icon: 'icChartBar',
    names: [PrivacyConsents.SubKROperData, PrivacyConsents.SubKRLocalData],
  },
  {
    key: 'PERSONALISATION',
    title: 'onboarding_personalisation_title',
    description: 'onboarding_targeted_personalisation_body',
    icon: 'icAdmin',
    names: [PrivacyConsents.SubPersonalIdentification],
  },
];

const names = USAGE_CONSENTS.flatMap((consent) => consent.names);

/** Asks whether the operator may use what it knows of the customer's services. */
export function UsageConsents(step: ConsentStepProps) {
  // isGiven also returns true while the missing consents are unknown, so the queries go to
  // ConsentStep along with it.
  const products = useProductConsents(names, step.isAskedAgain);
  // What the user has not touched is not sent.
  const [choices, setChoices] = useState<Partial<Record<string, boolean>>>({});

  // Switching SERVICES on gives two entries with the value true, one for each of its names.
  const consents = USAGE_CONSENTS.flatMap(({ key, names }) => {
    const value = choices[key];
    return value === undefined ? [] : names.map((name) => ({ name, value }));
  });

  return (
    <ConsentStep
      {...step}
      queries={products.queries}
      reading={products.progress}
      questions={USAGE_CONSENTS.map(({ key, names: ownNames, ...item }) => ({
        ...item,
        isGiven: ownNames.every(products.isGiven),
        value: choices[key],
        // A question that was touched stays in choices, so switching it back sends false instead
        // of nothing.
        onChange: (wasOn) => setChoices({ ...choices, [key]: !wasOn }),
        toggleTestId: `toggle_marketing_${key}`,
      }))}
      getChanges={() => products.change(consents)}
      retryTestKey="tryAgain"
    />
  );
}
