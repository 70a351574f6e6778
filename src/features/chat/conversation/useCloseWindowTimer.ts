import { useEffect, useEffectEvent } from 'react';

const MINUTE = 60_000;
const TEST_INTERVAL = 1000;

/** Calls back once `watched` has stayed the same for that long, by the clock: timers sleep with the app. */
export function useCloseWindowTimer(callback: () => void, watched: unknown, minutes: number) {
  const close = useEffectEvent(callback);
  useEffect(() => {
    const deadline = Date.now() + minutes * MINUTE;
    const test = setInterval(() => {
      if (Date.now() <= deadline) return;
      clearInterval(test);
      close();
    }, TEST_INTERVAL);
    return () => clearInterval(test);
  }, [watched, minutes]);
}
