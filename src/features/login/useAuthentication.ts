/*
 * Checks the stored login when the screen gains focus, when the token's validity or `relogin`
 * changes, and when the app becomes active. With `relogin` it starts a user's login if the token
 * isn't a user's; otherwise it renews a token that is no longer valid. Nothing happens while the
 * screen is covered.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { useAppActive } from '@/core/hooks/useAppActive';
import { selectIsAccessTokenValid, selectUserAssets } from '@/core/session/loginSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { store } from '@/core/store/store';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { renewToken } from './renewToken';
import { useKRIDAuthenticate } from './useKRIDAuthenticate';

/** Keeps a usable login while the screen is shown: a user's own, or without `relogin` an anonymous one. */
export function useAuthentication(relogin = false) {
  const { authenticate, state: userLogin } = useKRIDAuthenticate();
  const [isRefused, setIsRefused] = useState(false);
  const isFocused = useIsFocused();
  const isAccessValid = useAppSelector(selectIsAccessTokenValid);

  function checkLogin() {
    if (!isFocused) return;
    const state = store.getState();
    const isUserToken = Boolean(selectUserAssets(state));
    // Time alone ends a token, so what the last render saw may no longer hold.
    const isStillValid = selectIsAccessTokenValid(state);
    const check = { isAccessValid: isStillValid, relogin, isUserToken, isFocused };
    LoggerManager.debug('useAuthentication', 'checkLogin', JSON.stringify(check));
    if (relogin && !isUserToken) void authenticate();
    if (!relogin && !isStillValid)
      void renewToken().then((renewal) => setIsRefused(renewal !== 'granted'));
  }

  // An effect event sees the values of the latest render, so the effect can list just the changes
  // that call for a new check.
  const checkAgain = useEffectEvent(checkLogin);
  useEffect(() => checkAgain(), [isAccessValid, relogin, isFocused]);
  useAppActive(checkLogin);

  return {
    hasFailed: relogin ? userLogin.isError : isRefused,
    // The refusal is cleared first, so the failure disappears while the new attempt runs.
    retry() {
      setIsRefused(false);
      checkLogin();
    },
  };
}
