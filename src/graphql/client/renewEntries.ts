import type { Query, QueryFilters, QueryFunction } from '@tanstack/react-query';

import { queryClient } from './queryClient';

async function renew(entry: Query) {
  const { queryKey, meta, state, options } = entry;
  if (state.status === 'pending' || state.fetchStatus !== 'idle') return void (await entry.fetch());

  const { signal } = new AbortController();
  const read = options.queryFn as QueryFunction;
  const data = await read({ client: queryClient, queryKey, meta, signal });
  // What has come or been asked for meanwhile is newer.
  if (entry.state === state) entry.setData(data, { manual: true });
}

const underWay = new WeakMap<Query, Promise<void>>();

function renewOnce(entry: Query) {
  const renewal = underWay.get(entry) ?? renew(entry).finally(() => underWay.delete(entry));
  underWay.set(entry, renewal);
  return renewal;
}

/**
 * Reads entries that are on screen anew without any screen noticing: nothing is loading meanwhile,
 * and a failure leaves them as they were. Tells whether all have come. Data that is known to be
 * out of date is invalidated instead.
 */
export async function renewEntries(filters: QueryFilters) {
  const entries = queryClient.getQueryCache().findAll({ ...filters, type: 'active' });
  const results = await Promise.allSettled(entries.map(renewOnce));
  return results.every(({ status }) => status === 'fulfilled');
}
