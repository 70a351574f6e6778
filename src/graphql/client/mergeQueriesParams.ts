/*
 * Folds the flags of several queries into one set: a single query is enough for loading, fetching
 * or failure, while success and idleness need all, so an empty list has both.
 */
import type { ServerQuery } from './useServerQuery';

type State = Pick<
  ServerQuery<unknown>,
  'isLoading' | 'isFetching' | 'isError' | 'isSuccess' | 'isIdle'
>;

/** One state for several queries that belong together. */
export const mergeQueriesParams = (queries: State[]): State => ({
  isLoading: queries.some(({ isLoading }) => isLoading),
  isFetching: queries.some(({ isFetching }) => isFetching),
  isError: queries.some(({ isError }) => isError),
  isSuccess: queries.every(({ isSuccess }) => isSuccess),
  isIdle: queries.every(({ isIdle }) => isIdle),
});
