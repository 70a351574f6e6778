/*
 * Draws nothing but the splash background and acts on focus: the first focus runs the whole
 * initialization, a later one only picks the first screen again. Both paths get the same answer to
 * whether somebody has logged in before, worked out from three onboarding values in the store.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { useScreenProps } from '@/core/navigation/ScreenPropsContext';
import { useAppSelector } from '@/core/store/hooks';
import {
  selectIsFirstLogin,
  selectOnboardingIsDone,
  selectOnboardingStarted,
} from '@/core/store/selectors/onboarding';
import { SplashBackground } from '../splash/SplashBackground';
import { appInitialization } from './appInitialization';
import { showFirstScreen } from './firstScreen';

/** The first route: prepares the app while the splash covers it. */
export function AppInitializer() {
  const screenProps = useScreenProps();
  const isFocused = useIsFocused();
  const isFirstLogin = useAppSelector(selectIsFirstLogin);
  const isOnboardingStarted = useAppSelector(selectOnboardingStarted);
  const isOnboardingDone = useAppSelector(selectOnboardingIsDone);
  const hasUserLoggedInBefore = !isFirstLogin || isOnboardingStarted || isOnboardingDone;

  // A ref outlasts renders without causing one.
  const hasStarted = useRef(false);
  // Reads the values of the latest render, so a change in the store does not run the effect again.
  const start = useEffectEvent(() => {
    // Whoever leaves the screen that a link has opened comes by here again.
    if (hasStarted.current) showFirstScreen(hasUserLoggedInBefore);
    else void appInitialization({ screenProps, hasUserLoggedInBefore });
    hasStarted.current = true;
  });
  useEffect(() => {
    if (isFocused) start();
  }, [isFocused]);

  return <SplashBackground testID="splashBackground" />;
}
