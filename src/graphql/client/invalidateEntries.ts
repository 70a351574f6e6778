import type { QueryKey } from '@tanstack/react-query';

import { queryClient } from './queryClient';

/**
 * Has the entries whose keys begin so read anew. Only the module that owns a key calls this.
 *
 * @param stale only entries that are stale already, or only those that are not; all if left out
 */
export const invalidateEntries = (queryKey: QueryKey, stale?: boolean) =>
  queryClient.invalidateQueries({ queryKey, stale });
