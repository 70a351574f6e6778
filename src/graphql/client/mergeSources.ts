import { mergeQueriesParams } from './mergeQueriesParams';
import type { ServerQuery } from './useServerQuery';

type Source = Parameters<typeof mergeQueriesParams>[0][number] & {
  refetch: ServerQuery<unknown>['refetch'] | (() => Promise<unknown>);
};

/** One state for the sources of a view. One that has nothing to ask for counts as answered. */
export const mergeSources = (sources: Source[]) => ({
  ...mergeQueriesParams(sources),
  isSuccess: sources.every(({ isSuccess, isIdle }) => isSuccess || isIdle),
  /** Asks again only those that have failed. */
  refetch: () =>
    Promise.all(sources.filter(({ isError }) => isError).map(({ refetch }) => refetch())),
});
