/*
 * Sets up the overlay with example sections and a small owner that keeps visibility and switch
 * states, so the flows can be tried by hand. Two samples share this owner and differ in what the
 * acceptance resolves to. The other callbacks are handed to the sample's `report`.
 */
import { useState } from 'react';

import { KRButton } from '@/packages/foundation/components/KRButton/KRButton';
import type { Sample, SampleProps } from '@/packages/foundation/sample';
import { SectionEnums } from './enums';
import { PrivacyPermissionsOverlay } from './PrivacyPermissionsOverlay';
import type { PrivacySection } from './PrivacyPermissionsSection';

/**
 * Titles and descriptions are catalogue keys here, unlike the section texts below, and the titles
 * also identify the choices because no `key` is set.
 */
const choices = [
  {
    title: 'onboarding_permissions_network_title',
    description: 'onboarding_permissions_network_body',
  },
  {
    title: 'onboarding_permissions_location_title',
    description: 'onboarding_permissions_location_body',
  },
];

/**
 * `CHECK` draws the choices as ticked lines without switches, and their descriptions are not shown
 * on this page.
 */
const intro: PrivacySection[] = [
  {
    title: 'Your privacy',
    content: { paragraphs: ['You decide what we may use to make our services better.'] },
    moreContent: { bullets: ['We never sell your data.', 'You can change your mind at any time.'] },
    actions: { type: SectionEnums.CHECK, items: choices },
  },
];

/**
 * Together the two sections cover bullets, a lead-in line and a breakdown.
 */
const policy: PrivacySection[] = [
  {
    title: 'What we keep',
    content: {
      bullets: ['Signal strength and where it was measured'],
      info: [['Who: ', 'Korimo alone.']],
    },
  },
  {
    title: 'For how long',
    content: {
      breakdown: [
        {
          title: 'Network data',
          description: 'Kept without your name.',
          items: [{ title: 'Deleted after', description: '12 months' }],
        },
      ],
    },
  },
];

/**
 * The acceptance resolves with `isStored` after 1500 ms, long enough to see the processing page
 * before the success or failure page follows.
 */
function Host({ report, isStored }: SampleProps & { isStored: boolean }) {
  const [isVisible, setIsVisible] = useState(true);
  // Starts empty, so each switch first gets undefined and shows as off.
  const [isOn, setIsOn] = useState<Record<string, boolean>>({});
  const items = choices.map((choice) => ({
    ...choice,
    initialValue: isOn[choice.title],
    // The overlay passes the key and not the new state, so the owner flips what it holds:
    // undefined becomes true, then false. Without this the switch would stay put.
    onToggle: (key: string) => setIsOn({ ...isOn, [key]: !isOn[key] }),
  }));
  return (
    <>
      <KRButton title="Open" onPress={() => setIsVisible(true)} />
      <PrivacyPermissionsOverlay
        isVisible={isVisible}
        introSections={intro}
        privacyPolicySections={policy}
        privacySettingsSections={[
          { title: 'Choose what we may use', actions: { type: SectionEnums.PERMISSION, items } },
        ]}
        onDismiss={() => setIsVisible(false)}
        onPageChange={report('onPageChange')}
        onOkButtonPress={report('onOkButtonPress')}
        onAcceptAll={() => new Promise((resolve) => setTimeout(resolve, 1500, isStored))}
        onRejectAll={report('onRejectAll')}
        onAcceptAllManagePrivacy={report('onAcceptAllManagePrivacy')}
        onRejectAllManagePrivacy={report('onRejectAllManagePrivacy')}
      />
    </>
  );
}

/**
 * Ends an acceptance on the success page.
 */
export const Stored: Sample = ({ report }) => <Host report={report} isStored />;

/**
 * Ends an acceptance on the failure page, from which the settings can be reached.
 */
export const NotStored: Sample = ({ report }) => <Host report={report} isStored={false} />;
