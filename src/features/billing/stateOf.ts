import type { ServerQuery } from '@/graphql/client/useServerQuery';

type Source = Pick<ServerQuery<unknown>, 'isLoading' | 'isError' | 'isFetching' | 'refetch'>;

/** One state for several queries. Asking again after a failure counts as loading. */
export const stateOf = (sources: Source[]) => ({
  isLoading: sources.some(
    ({ isLoading, isError, isFetching }) => isLoading || (isError && isFetching),
  ),
  isError: sources.some(({ isError }) => isError),
  retry: () => sources.forEach(({ isError, refetch }) => isError && void refetch()),
});
