import type { QueryKey } from '@tanstack/react-query';

import { queryClient } from './queryClient';

/** @param stale only entries that are stale already, or only those that are not; all if left out */
export const invalidateEntries = (queryKeys: QueryKey[], stale?: boolean) =>
  Promise.all(queryKeys.map((queryKey) => queryClient.invalidateQueries({ queryKey, stale })));
