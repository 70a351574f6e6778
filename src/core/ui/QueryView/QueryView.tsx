import type { ReactNode } from 'react';

import { FailureView, LoadingView } from './stateViews';

export interface Query<Data> {
  data: Data | undefined;
  isError: boolean;
  isFetching?: boolean;
  refetch: () => unknown;
}

interface QueryViewProps<Data> {
  query: Query<Data>;
  /** Takes the place of the spinner, for example with a shimmer in the shape of the content. */
  loading?: ReactNode;
  isEmpty?: (data: Data) => boolean;
  /** What stands there when the data is empty, usually an `EmptyView`. */
  empty?: ReactNode;
  children: (data: Data) => ReactNode;
}

/** Shows server data, and whatever has to be said while there is none. */
export function QueryView<Data>({
  query: { data, isError, isFetching, refetch },
  loading = <LoadingView />,
  isEmpty,
  empty,
  children,
}: QueryViewProps<Data>) {
  // Data that could not be renewed may be wrong by now, so a failure goes first.
  if (isError) return isFetching ? loading : <FailureView onRetry={refetch} />;
  if (data === undefined) return loading;
  return isEmpty?.(data) ? empty : children(data);
}
