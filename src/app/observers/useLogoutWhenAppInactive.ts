import { useEffect, useEffectEvent, useRef } from 'react';
import { AppState } from 'react-native';

import { useModal } from '@/core/modals/useModal';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { selectIsLoggedIn } from '@/core/session/loginSelectors';
import { removeUser } from '@/core/store/slices/login';
import { store } from '@/core/store/store';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';

const MAX_SECONDS_AWAY = 300;

/** Whoever has been away from the app for long has to log in again. */
export function useLogoutWhenAppInactive() {
  const { closeAllModals } = useModal('');
  const left = useRef<number>(undefined);

  const comeBack = useEffectEvent((seconds: number) => {
    const isLoggedIn = selectIsLoggedIn(store.getState());
    LoggerManager.info(
      'useLogoutWhenAppInactive',
      ...['Handle app active', isLoggedIn, seconds, MAX_SECONDS_AWAY],
    );
    if (!isLoggedIn || seconds <= MAX_SECONDS_AWAY) return;

    LoggerManager.debug('useLogoutWhenAppInactive', 'deleting user');
    store.dispatch(removeUser());
    closeAllModals();
    navigationAdapter.navigateIfNotThere('LoginByEmailScreen');
  });

  useEffect(() => {
    let last = AppState.currentState;
    left.current ??= Date.now();
    const subscription = AppState.addEventListener('change', (next) => {
      if (last !== 'active' && next === 'active') comeBack((Date.now() - left.current!) / 1000);
      // On its way out the app is inactive first, and in the background after that.
      if (last === 'active' && next !== 'active') left.current = Date.now();
      last = next;
    });
    return () => subscription.remove();
  }, []);
}
