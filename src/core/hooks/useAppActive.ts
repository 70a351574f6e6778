import { useEffect, useRef, useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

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
  return () => subscription.remove();
}

/** Whether the user has the app in front of them. */
export const useIsAppActive = () =>
  useSyncExternalStore(
    onChange,
    () => AppState.currentState !== 'background' && AppState.currentState !== 'inactive',
  );
