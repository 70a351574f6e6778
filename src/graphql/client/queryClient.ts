import { QueryClient } from '@tanstack/react-query';

import { isTimeLimitError } from '@/api/gateway/timeLimit';
import { isOffline } from '@/platform/networkState';

const RETRIES = 3;

/** Nobody is kept waiting for a network that is not there, or a second time for a silent gateway. */
const isWorthRetrying = (failures: number, error: unknown) =>
  failures < RETRIES && !isOffline() && !isTimeLimitError(error);

/** The one cache of server data. An entry is fetched once a run, and again after it is invalidated. */
export const queryClient = new QueryClient({
  defaultOptions: {
    queries: {
      gcTime: Infinity,
      staleTime: Infinity,
      networkMode: 'always',
      retry: isWorthRetrying,
    },
    // Left to itself, the cache would hold an order back while offline and send it later, unasked.
    mutations: { networkMode: 'always' },
  },
});

/** For data that may change behind the user's back: fetched again when older than five minutes. */
export const staleQueryParams = { staleTime: 300_000, refetchOnMount: true } as const;
