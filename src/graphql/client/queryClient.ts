import { focusManager, onlineManager, QueryClient, type QueryFilters } from '@tanstack/react-query';
import { AppState } from 'react-native';

import { isTimeLimitError } from '@/api/gateway/timeLimit';
import { CMS_QUERY_KEY } from '@/core/remoteConfig/cmsConfig';
import { messageCatalogue } from '@/packages/foundation/services/messageCatalogue';
import { isOffline, onNetworkChange } from '@/platform/networkState';

const RETRIES = 3;

/** Nobody is kept waiting for a network that is not there, or a second time for a silent gateway. */
export const isWorthRetrying = (failures: number, error: unknown) =>
  failures < RETRIES && !isOffline() && !isTimeLimitError(error);

/** The one cache of server data. An entry is fetched once a run, and again after it is invalidated. */
export const queryClient = new QueryClient({
  defaultOptions: {
    queries: {
      gcTime: Infinity,
      staleTime: Infinity,
      networkMode: 'always',
      retry: isWorthRetrying,
      refetchOnReconnect: true,
    },
    // Left to itself, the cache would hold an order back while offline and send it later, unasked.
    mutations: { networkMode: 'always' },
  },
});

/** For data that may change behind the user's back: fetched again when older than five minutes. */
export const staleQueryParams = { staleTime: 300_000, refetchOnMount: true } as const;

let { locale } = messageCatalogue;

/** The operator answers in the language of the app, so a change of it has everything asked anew. */
messageCatalogue.onChange(() => {
  if (locale === messageCatalogue.locale) return;
  locale = messageCatalogue.locale;
  const answers: QueryFilters = { predicate: ({ queryKey }) => queryKey[0] !== CMS_QUERY_KEY[0] };
  // What is on its way is in the language of before.
  void queryClient.cancelQueries(answers).then(() => queryClient.invalidateQueries(answers));
});

/**
 * Has what failed asked for again once the app is back in front, or back online. By itself the library
 * learns that only from a browser.
 */
export function followPhone() {
  focusManager.setEventListener((setFocused) => {
    const subscription = AppState.addEventListener('change', (state) =>
      setFocused(state !== 'background'),
    );
    return () => subscription.remove();
  });
  onlineManager.setEventListener(onNetworkChange);
}
