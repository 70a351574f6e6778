/*
 * Watches the mobile lines of the user and, once there is one, marks onboarding as complete and
 * leads to the dashboard.
 */
import { useEffect } from 'react';

import { selectMobileAssets } from '@/core/session/assetSelectors';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectDeveloperSettingsState } from '@/core/store/selectors/developerSettings';
import { setOnboardingComplete } from '@/core/store/slices/login';
import { returnTo } from '@/core/navigation/goHome';

/** Takes somebody who has a mobile line out of the purchase of a first one. */
export function useGoToDashboard() {
  const dispatch = useAppDispatch();
  // Kept as a boolean, so a second line does not run the effect again.
  const hasMobile = useAppSelector(selectMobileAssets).length > 0;
  const { isRedirectDisabled } = useAppSelector(selectDeveloperSettingsState);
  useEffect(() => {
    if (!hasMobile || isRedirectDisabled) return;
    dispatch(setOnboardingComplete(true));
    returnTo('Dashboard');
  }, [dispatch, hasMobile, isRedirectDisabled]);
}
