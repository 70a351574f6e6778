/*
 * Shows the pages without the overlay's platform and permission checks, and reports the presses
 * that lead out of them.
 */
import { useState } from 'react';

import { KRButton } from '@/packages/foundation/components/KRButton/KRButton';
import type { Sample } from '@/packages/foundation/sample';
import { LocationPages } from './LocationPages';

/** The overlay itself draws on Android only; these are its pages. */
export const Pages: Sample = function Pages({ report }) {
  const [isOpen, setIsOpen] = useState(true);
  // Closing unmounts the pages, so opening them again starts with the request page.
  return isOpen ? (
    <LocationPages
      onSettingsPress={report('onSettingsPress')}
      onPrivacyPolicyPress={report('onPrivacyPolicyPress')}
      onDismiss={() => setIsOpen(false)}
    />
  ) : (
    <KRButton title="Open" onPress={() => setIsOpen(true)} />
  );
};
