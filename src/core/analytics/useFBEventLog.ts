import { useEffect } from 'react';

import { logFBEvent } from './facebookEvents';

/** Logs an app event when its caller shows, and again for another name. */
export function useFBEventLog(eventName: string) {
  useEffect(() => logFBEvent(eventName), [eventName]);
}
