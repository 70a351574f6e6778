import { useEffect } from 'react';

import { logAppEvent } from '@/platform/appEvents';

/** Logs an app event when its caller shows, and again for another name. */
export function useFBEventLog(eventName: string) {
  useEffect(() => void logAppEvent(eventName), [eventName]);
}
