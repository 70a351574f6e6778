import { focusManager } from '@tanstack/react-query';
import { useEffect } from 'react';

import { renewEntries } from '@/graphql/client/renewEntries';

const FIRST_PAUSE = 10_000;
const LONGEST_PAUSE = 120_000;

/**
 * Asks again for what is in use and has failed, without any screen noticing. What the app always reads
 * has no button for that, and no screen that opens anew.
 */
export function useAskAgain() {
  useEffect(() => {
    let pause = FIRST_PAUSE;
    let timer = setTimeout(ask, pause);

    async function ask() {
      const hasAll =
        !focusManager.isFocused() ||
        (await renewEntries({ predicate: ({ state }) => state.status === 'error' }));
      pause = hasAll ? FIRST_PAUSE : Math.min(2 * pause, LONGEST_PAUSE);
      timer = setTimeout(ask, pause);
    }
    return () => clearTimeout(timer);
  }, []);
}
