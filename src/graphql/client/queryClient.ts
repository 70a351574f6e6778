import { QueryClient } from '@tanstack/react-query';

/** The one cache of server data. An entry is fetched once a run, and again after it is invalidated. */
export const queryClient = new QueryClient({
  defaultOptions: { queries: { gcTime: Infinity, staleTime: Infinity } },
});

/** For data that may change behind the user's back: fetched again when older than five minutes. */
export const staleQueryParams = { staleTime: 300_000, refetchOnMount: true } as const;
