/*
 * Picks one of two notices by the isLargeAccount parameter and ties two side effects to the life
 * of the modal. While it is mounted, an accepted biometric permission is switched off. On closing,
 * the registered handler starts the logout and resets navigation to the intro screen. The store
 * buttons just open links and do not close the modal.
 */
import { useEffect } from 'react';

import type { ModalEnum } from '@/core/modals/modalEnum';
import type { ModalBodyProps } from '@/core/modals/useModal';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { useScreenProps } from '@/core/navigation/ScreenPropsContext';
import { useAppSelector } from '@/core/store/hooks';
import { isPermissionAccepted } from '@/core/store/selectors/settings';
import { togglePermission } from '@/core/store/slices/settings';
import { dispatch } from '@/core/store/store';
import { appGalleryLink, appStoreLink, googlePlayLink } from '@/core/website/storeLinks';
import { openLinkingURL } from '@/platform/openLinkingURL';
import { getOnLogout } from '../getOnLogout';
import { LargeAccountView } from './LargeAccountView';
import { StoreButtonsView } from './StoreButtonsView';

const BIOMETRIC = 'BIOMETRIC';
/**
 * Built once outside the component, so each render passes the same selector to useAppSelector.
 */
const hasBiometricPermission = isPermissionAccepted(BIOMETRIC);

const opener = (link: string) => () => void openLinkingURL(link);

/** Tells a user whose account belongs elsewhere where to go. Closing it logs them out. */
export default function ExistingCredentialsModal({
  openModalParams,
  setOnCloseHandler,
}: ModalBodyProps<ModalEnum.EXISTING_CREDENTIALS>) {
  const { setTrayVisable } = useScreenProps();
  const isPermitted = useAppSelector(hasBiometricPermission);

  useEffect(() => {
    // The action toggles, so without the check it would turn a missing permission on. Once the
    // store has changed, the effect runs again and does nothing.
    if (isPermitted) dispatch(togglePermission(BIOMETRIC));
  }, [isPermitted]);

  // Without a dependency list this runs after each render, so the handler in place holds the
  // current setTrayVisable.
  useEffect(() =>
    setOnCloseHandler(() => {
      // Not awaited: the reset below does not wait for the logout to finish.
      void getOnLogout(setTrayVisable, dispatch, undefined, 'IntroScreen')();
      navigationAdapter.navigateWithResetAction('IntroScreen');
    }),
  );

  // A modal opened without parameters falls to the store buttons.
  return openModalParams?.isLargeAccount ? (
    <LargeAccountView />
  ) : (
    <StoreButtonsView
      onApplePress={opener(appStoreLink)}
      onGooglePress={opener(googlePlayLink)}
      onHuaweiPress={opener(appGalleryLink)}
    />
  );
}
