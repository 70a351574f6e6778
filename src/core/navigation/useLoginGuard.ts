/*
 * Compares the login state with what a screen needs and sends whoever lacks the login to the login
 * screen, with the route's name and parameters to return to. The check runs in an effect when the
 * login, the focus or the parameters change, and again through `useAppActive`. Hiding the content
 * is left to the caller, by the returned flag.
 */
import { useIsFocused, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { useAppActive } from '@/core/hooks/useAppActive';
import { loginHolder } from '@/core/session/loginEnd';
import { selectIsGoldAuthenticated, selectIsSigningOut } from '@/core/session/loginSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { navigationAdapter } from './navigationAdapter';
import type { RouteName } from './routeNames';

/** Tells whether a screen may be shown; whoever lacks the login for it is sent there and back. */
export function useLoginGuard(name: RouteName, needsLogin = true) {
  // The hook stands before the `||` so that it runs in every render, whatever `needsLogin` is.
  const mayShow = useAppSelector(selectIsGoldAuthenticated) || !needsLogin;
  const isSigningOut = useAppSelector(selectIsSigningOut);
  const isFocused = useIsFocused();
  const { params } = useRoute();

  function checkLogin() {
    if (mayShow || !isFocused || isSigningOut) return;
    LoggerManager.info(
      'withProtection',
      'User is not logged in, redirecting to login screen',
      ...['isFocused', isFocused, 'isSigningOut', isSigningOut, 'route', name],
    );
    navigationAdapter.navigateIfNotThere('LoginByEmailScreen', undefined, {
      signingSuccessfulRoute: name,
      params,
    });
    // Reached even when the login screen was already the current one and no navigation took place.
    loginHolder.lapse();
  }

  const checkAgain = useEffectEvent(checkLogin);
  useEffect(() => checkAgain(), [mayShow, isFocused, isSigningOut, params]);
  useAppActive(checkLogin);

  return mayShow;
}
