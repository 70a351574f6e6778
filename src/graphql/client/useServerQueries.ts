import { useQueries, type UseQueryOptions, type UseQueryResult } from '@tanstack/react-query';

import { useArrayMemo } from '@/core/hooks/useArrayMemo';
import { mergeSources } from './mergeSources';
import { withIdleState } from './useServerQuery';

/** One operation for several parties: one state, and the answers in the order of the questions. */
export function useServerQueries<Data>(queries: UseQueryOptions<Data>[]) {
  const results = (useQueries({ queries }) as UseQueryResult<Data>[]).map(withIdleState);
  return { ...mergeSources(results), data: useArrayMemo(results.map(({ data }) => data)) };
}
