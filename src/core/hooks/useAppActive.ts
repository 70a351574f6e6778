import { useEffect, useRef, useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

import { hasOpenAlert, onAlertChange } from '@/platform/openAlerts';

/** Calls back each time the user returns to the app. */
export function useAppActive(callback: () => void) {
  const latest = useRef(callback);
  useEffect(() => {
    latest.current = callback;
  });

  useEffect(() => {
    let previous = AppState.currentState;
    const subscription = AppState.addEventListener('change', (next) => {
      if (previous !== 'active' && next === 'active') latest.current();
      previous = next;
    });
    return () => subscription.remove();
  }, []);
}

function onChange(listener: () => void) {
  const subscription = AppState.addEventListener('change', listener);
  const ignoreAlerts = onAlertChange(listener);
  return () => {
    subscription.remove();
    ignoreAlerts();
  };
}

const isInFront = () =>
  AppState.currentState !== 'background' && AppState.currentState !== 'inactive' && !hasOpenAlert();

/** Whether the user has the app in front of them, and no message box over it. */
export const useIsAppInFront = () => useSyncExternalStore(onChange, isInFront);

/** As a timer, for what has to be seen that long: it starts anew whenever something has covered the app. */
export function afterSeeing(action: () => void, milliseconds: number) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  function count() {
    clearTimeout(timer);
    if (isInFront()) timer = setTimeout(action, milliseconds);
  }
  count();
  const ignore = onChange(count);
  return () => {
    clearTimeout(timer);
    ignore();
  };
}
