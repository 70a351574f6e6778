import { useState } from 'react';

import { selectCurrentAccountId } from '@/core/session/currentAccountSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { mergeStates, type Readiness } from '@/graphql/client/mergeStates';

/**
 * The state of what tiles are made of. What has failed stays failed while it is asked for again:
 * each section asks again as it appears, and a home that went back to its spinner for that would take
 * the section away, show it anew and so on for ever.
 */
export function useSourceState(...states: Readiness[]): Readiness {
  const { isLoading, isError } = mergeStates(...states);
  const accountId = useAppSelector(selectCurrentAccountId) ?? '';
  const [failedFor, setFailedFor] = useState<string>();

  const hasFailed = isError || (isLoading && failedFor === accountId);
  const next = hasFailed ? accountId : undefined;
  if (next !== failedFor) setFailedFor(next);

  return { isLoading: isLoading && !hasFailed, isError: hasFailed };
}
