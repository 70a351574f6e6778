import { useEffect } from 'react';
import { AppState } from 'react-native';

import { returnToLogin } from '@/core/navigation/returnToLogin';
import { selectIsLoggedIn } from '@/core/session/loginSelectors';
import { store } from '@/core/store/store';
import { endLogin } from '@/features/login/endLogin';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';

const MAX_SECONDS_AWAY = 300;
/** A phone corrects its own clock by less than this many seconds. */
const CORRECTION = 10;

/** The phone's clock can be set; the other cannot, but stands still while the phone sleeps. */
const readClocks = () => ({ phone: Date.now() / 1000, steady: performance.now() / 1000 });

function comeBack(left: ReturnType<typeof readClocks>) {
  const { phone, steady } = readClocks();
  const seconds = phone - left.phone;
  const isSetBack = seconds < steady - left.steady - CORRECTION;
  const isLoggedIn = selectIsLoggedIn(store.getState());
  LoggerManager.info(
    'useLogoutWhenAppInactive',
    ...['Handle app active', isLoggedIn, seconds, MAX_SECONDS_AWAY],
  );
  if (!isLoggedIn || (seconds <= MAX_SECONDS_AWAY && !isSetBack)) return;

  LoggerManager.debug('useLogoutWhenAppInactive', 'deleting user');
  endLogin('lapse');
  returnToLogin();
}

/** Whoever has been away from the app for long, or for nobody knows how long, has to log in again. */
export function useLogoutWhenAppInactive() {
  useEffect(() => {
    let last = AppState.currentState;
    let left = readClocks();
    const subscription = AppState.addEventListener('change', (next) => {
      if (last !== 'active' && next === 'active') comeBack(left);
      // On its way out the app is inactive first, and in the background after that.
      if (last === 'active' && next !== 'active') left = readClocks();
      last = next;
    });
    return () => subscription.remove();
  }, []);
}
