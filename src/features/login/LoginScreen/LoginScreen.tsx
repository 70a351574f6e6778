import { useEffect, useEffectEvent } from 'react';

import { UnleashFF } from '@/core/flags/featureFlags';
import { isFeatureAllowed } from '@/core/flags/isFeatureAllowed';
import { useModal } from '@/core/modals/useModal';
import { useRouteParams } from '@/core/navigation/routeParams';
import { useScreenProps } from '@/core/navigation/ScreenPropsContext';
import { useShowTray } from '@/core/navigation/useShowTray';
import { dispatch } from '@/core/store/store';
import { DetailedErrorScreen } from '@/core/ui/ErrorScreen/DetailedErrorScreen';
import { LoadingScreen } from '@/core/ui/LoadingScreen/LoadingScreen';
import { getOnLogout } from '../getOnLogout';
import { useKRIDAuthenticate } from '../useKRIDAuthenticate';
import { useLoginCallback } from './useLoginCallback';

/** Starts the login as soon as it shows, and stays for as long as that takes. */
export default function LoginScreen() {
  const params = useRouteParams('LoginByEmailScreen');
  const { setTrayVisable } = useScreenProps();
  const { closeAllModals } = useModal('');
  useShowTray(false);
  const continueAfterLogin = useLoginCallback(params);
  const { onAuthenticate = continueAfterLogin, flowType, prefilledEmail } = params;
  const { authenticate, state } = useKRIDAuthenticate({ onAuthenticate, flowType, prefilledEmail });

  const start = useEffectEvent(() => {
    // A session that ends while a modal is open must not leave it to the next customer.
    closeAllModals();
    void authenticate();
  });

  useEffect(() => {
    const timer = setTimeout(start);
    return () => clearTimeout(timer);
  }, []);

  if (!state.isError) return <LoadingScreen />;

  const target = isFeatureAllowed(UnleashFF.BPU_230_QMA12) ? 'QMA12PreLoginScreen' : 'IntroScreen';
  return (
    <DetailedErrorScreen
      onRetryPress={() => void authenticate()}
      onGoBackPress={getOnLogout(setTrayVisable, dispatch, undefined, target)}
    />
  );
}
