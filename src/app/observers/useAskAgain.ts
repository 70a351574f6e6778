import { focusManager } from '@tanstack/react-query';
import { useEffect } from 'react';

import { renewEntries } from '@/graphql/client/renewEntries';
import { onNetworkChange } from '@/platform/networkState';
import { pushFarewell } from '@/platform/pushContact';

const FIRST_PAUSE = 10_000;
const LONGEST_PAUSE = 120_000;

/** Else the last customer's messages would come until somebody logs in. */
const tellOfLogout = () => void pushFarewell.whenTold().catch(() => undefined);

/**
 * Asks again for what is in use and has failed, without any screen noticing. What the app always reads
 * has no button for that, and no screen that opens anew. The push service hears in the same way of a
 * logout that it has missed.
 */
export function useAskAgain() {
  useEffect(() => onNetworkChange((isConnected) => isConnected && tellOfLogout()), []);

  useEffect(() => {
    let pause = FIRST_PAUSE;
    let timer = setTimeout(ask, pause);

    async function ask() {
      tellOfLogout();
      const hasAll =
        !focusManager.isFocused() ||
        (await renewEntries({ predicate: ({ state }) => state.status === 'error' }));
      pause = hasAll ? FIRST_PAUSE : Math.min(2 * pause, LONGEST_PAUSE);
      timer = setTimeout(ask, pause);
    }
    return () => clearTimeout(timer);
  }, []);
}
