import { queryClient } from './queryClient';

/** Asks again for all that is shown and has failed, for views that are made of many answers. */
export const retryFailedQueries = () =>
  void queryClient.refetchQueries({
    type: 'active',
    predicate: ({ state }) => state.status === 'error',
  });
