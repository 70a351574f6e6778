/*
 * Runs a timer that calls the newest `refresh` without restarting when only that function changes.
 */
import { useEffect, useEffectEvent } from 'react';

import { LoggerManager } from '@/packages/foundation/services/loggerManager';

/** Refreshes every `interval` milliseconds, also after a failure; without either, nothing runs. */
export function useRefreshTimer(refresh?: () => unknown, interval?: number) {
  // An interval of 0 or a missing `refresh` gives a falsy period, and the effect then sets no
  // timer.
  const period = refresh && interval;
  const tick = useEffectEvent(async () => {
    try {
      await refresh?.();
    } catch (error) {
      LoggerManager.warn('The automatic refresh failed.', error);
    }
  });
  useEffect(() => {
    if (!period) return undefined;
    const timer = setInterval(() => void tick(), period);
    return () => clearInterval(timer);
  }, [period]);
}
