/*
 * Joins several queries into one result on which effects can depend. The answers pass through
 * useArrayMemo first, so that isSame can compare the lists by identity, and useKept then returns
 * the earlier object.
 */
import { useQueries, type UseQueryOptions, type UseQueryResult } from '@tanstack/react-query';

import { useArrayMemo } from './useArrayMemo';
import { useKept } from './useKept';

interface QueriesResult<Query, Data> {
  data: (Data | undefined)[];
  inputQueries: Query[];
  isLoading: boolean;
  isError: boolean;
  isSuccess: boolean;
}

/**
 * Leaves inputQueries out, so a kept result still holds the queries of the render it came from.
 */
const isSame = <Query, Data>(a: QueriesResult<Query, Data>, b: QueriesResult<Query, Data>) =>
  a.data === b.data &&
  a.isLoading === b.isLoading &&
  a.isError === b.isError &&
  a.isSuccess === b.isSuccess;

/** Runs queries side by side; the result stays the same object until an answer changes. */
export function useQueriesMemo<Answer, Data = Answer>(
  queries: UseQueryOptions<Answer, Error, Data>[],
) {
  // For an empty list some() gives false and every() true: a success at once.
  const results = useQueries({ queries }) as UseQueryResult<Data>[];
  return useKept<QueriesResult<(typeof queries)[number], Data>>(
    {
      data: useArrayMemo(results.map(({ data }) => data)),
      inputQueries: queries,
      isLoading: results.some(({ isLoading }) => isLoading),
      isError: results.some(({ isError }) => isError),
      isSuccess: results.every(({ isSuccess }) => isSuccess),
    },
    isSame,
  );
}
