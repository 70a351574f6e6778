import { createContext, useContext } from 'react';

import type { PageEnums } from './enums';
import type { PrivacySection } from './PrivacyPermissionsSection';

export interface PrivacyPermissionsOverlayProps {
  isVisible?: boolean;
  /** Covers the overlay with a spinner. */
  isLoading?: boolean;
  onDismiss: () => void;
  onPageChange?: (page: PageEnums) => void;
  /** The user has confirmed the settings page. */
  onOkButtonPress: () => void;
  introSections: PrivacySection[];
  privacySettingsSections: PrivacySection[];
  privacyPolicySections: PrivacySection[];
  /** Tells whether the choice was stored. Each of these two brings its button. */
  onAcceptAll?: () => Promise<unknown>;
  onRejectAll?: () => unknown;
  onAcceptAllManagePrivacy: () => void;
  onRejectAllManagePrivacy: () => void;
  withSetPrivacySettingBtn?: boolean;
}

export const PrivacyPermissionsOverlayContext = createContext<
  PrivacyPermissionsOverlayProps | undefined
>(undefined);

export function useOverlayProps() {
  const props = useContext(PrivacyPermissionsOverlayContext);
  if (!props) throw new Error('A privacy page stands inside its overlay.');
  return props;
}
