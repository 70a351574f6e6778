import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { UnleashFF } from '@/core/flags/featureFlags';
import { isFeatureAllowed } from '@/core/flags/isFeatureAllowed';
import { useModal } from '@/core/modals/useModal';
import { useRouteParams } from '@/core/navigation/routeParams';
import { useScreenProps } from '@/core/navigation/ScreenPropsContext';
import { useShowTray } from '@/core/navigation/useShowTray';
import { useAppSelector } from '@/core/store/hooks';
import { selectBiometricsEnabled } from '@/core/store/selectors/settings';
import { dispatch } from '@/core/store/store';
import { DetailedErrorScreen } from '@/core/ui/ErrorScreen/DetailedErrorScreen';
import type { ErrorScreenProps } from '@/core/ui/ErrorScreen/ErrorScreen';
import { LoadingScreen } from '@/core/ui/LoadingScreen/LoadingScreen';
import { useServerQuery } from '@/graphql/client/useServerQuery';
import { getOnLogout } from '../getOnLogout';
import { useKRIDAuthenticate } from '../useKRIDAuthenticate';
import { useLoginCallback } from './useLoginCallback';

interface LoginFailureProps extends ErrorScreenProps {
  tryUnseen: (isWanted: () => boolean) => Promise<boolean>;
}

/**
 * A login that has failed is tried again as all else is, but takes nobody from a screen that a link
 * has opened above it. Only a press asks for the customer.
 */
function LoginFailure({ tryUnseen, ...buttons }: LoginFailureProps) {
  const asksForFinger = useAppSelector(selectBiometricsEnabled);
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  useServerQuery({
    queryKey: ['login'],
    queryFn: () => tryUnseen(navigation.isFocused),
    gcTime: 0,
    enabled: isFocused && !asksForFinger,
  });
  return <DetailedErrorScreen {...buttons} />;
}

/** Starts the login as soon as it shows, and stays for as long as that takes. */
export default function LoginScreen() {
  const params = useRouteParams('LoginByEmailScreen');
  const { setTrayVisable } = useScreenProps();
  const { closeAllModals } = useModal('');
  useShowTray(false);
  const continueAfterLogin = useLoginCallback(params);
  const { onAuthenticate = continueAfterLogin, flowType, prefilledEmail } = params;
  const { authenticate, authenticateUnseen, state } = useKRIDAuthenticate({
    onAuthenticate,
    flowType,
    prefilledEmail,
  });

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
    <LoginFailure
      tryUnseen={authenticateUnseen}
      onRetryPress={() => void authenticate()}
      onGoBackPress={getOnLogout(setTrayVisable, dispatch, undefined, target)}
    />
  );
}
