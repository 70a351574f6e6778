import {
  focusManager,
  useQuery,
  type UseQueryOptions,
  type UseQueryResult,
} from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';

import { renewEntries } from './renewEntries';

type QueryState = Pick<UseQueryResult, 'isPending' | 'fetchStatus'>;

/** Whether an entry has no data and waits for what its variables need. */
const isIdle = ({ isPending, fetchStatus }: QueryState) => isPending && fetchStatus === 'idle';

export const withIdleState = <Result extends QueryState>(result: Result) => ({
  ...result,
  isIdle: isIdle(result),
});

interface Options<Data> extends UseQueryOptions<Data> {
  /**
   * The milliseconds after which this data, which was read at that time, is renewed, if it is.
   * No screen notices the asking.
   */
  pollEvery?: (data: Data | undefined, readAt: number) => number | false;
}

/** What the accessors of server data are made of. */
export function useServerQuery<Data>({ pollEvery, ...options }: Options<Data>): ServerQuery<Data> {
  const isOn = options.enabled !== false;
  const renew = () => renewEntries({ queryKey: options.queryKey, exact: true });
  const query = { ...withIdleState(useQuery(options)), renew };

  const period = isOn && pollEvery?.(query.data, query.dataUpdatedAt);
  const poll = useEffectEvent(() => focusManager.isFocused() && renew());
  useEffect(() => {
    if (!period) return;
    const timer = setInterval(() => void poll(), period);
    return () => clearInterval(timer);
  }, [period]);

  // Asked without its variables it would fail, and no retry reaches an entry that is switched off.
  return isOn ? query : { ...query, refetch: async () => query };
}

export type ServerQuery<Data> = UseQueryResult<Data> & {
  isIdle: boolean;
  /** See `renewEntries`. */
  renew: () => Promise<boolean>;
};

/** What a caller may set for a query that is not its own. */
export type QueryChanges<Data> = Omit<Partial<Options<Data>>, 'queryKey' | 'queryFn'>;
