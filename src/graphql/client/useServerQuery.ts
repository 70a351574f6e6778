import { useQuery, type UseQueryOptions, type UseQueryResult } from '@tanstack/react-query';

type QueryState = Pick<UseQueryResult, 'isPending' | 'fetchStatus'>;

/** Whether an entry has no data and waits for what its variables need. */
const isIdle = ({ isPending, fetchStatus }: QueryState) => isPending && fetchStatus === 'idle';

export const withIdleState = <Result extends QueryState>(result: Result) => ({
  ...result,
  isIdle: isIdle(result),
});

/** What the accessors of server data are made of. */
export function useServerQuery<Data>(options: UseQueryOptions<Data>): ServerQuery<Data> {
  const query = withIdleState(useQuery(options));
  // Asked without its variables it would fail, and no retry reaches an entry that is switched off.
  return options.enabled === false ? { ...query, refetch: async () => query } : query;
}

export type ServerQuery<Data> = UseQueryResult<Data> & { isIdle: boolean };

/** What a caller may set for a query that is not its own. */
export type QueryChanges<Data> = Omit<Partial<UseQueryOptions<Data>>, 'queryKey' | 'queryFn'>;
