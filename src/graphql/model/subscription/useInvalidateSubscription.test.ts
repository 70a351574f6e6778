/*
 * Loads a subscription against the test operator, invalidates it, and tells from the update counts
 * in the query cache which entries were read a second time.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { startOperator, wrapper, type RunningOperator } from '../../testing/runningOperator';
import { queryClient } from '../../client/queryClient';
import { useInvalidateSubscription } from './useInvalidateSubscription';
import { useSubscription } from './useSubscription';

let operator: RunningOperator;
beforeAll(async () => {
  operator = await startOperator();
});
afterAll(() => operator.stop());

it('reaches every entry that the subscription is read from', async () => {
  await operator.logIn('ondrej.kosina@example.com');
  const { result } = renderHook(
    () => ({ subscription: useSubscription(), invalidate: useInvalidateSubscription() }),
    { wrapper },
  );
  await waitFor(() => expect(result.current.subscription.isSuccess).toBe(true));
  // An entry still on its first read here could end with a count of 1 and look as if the
  // invalidation had missed it.
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  await act(() => result.current.invalidate());

  const answered = queryClient
    .getQueryCache()
    .findAll({ predicate: ({ state }) => state.dataUpdateCount > 0 });
  const readOnce = answered.filter(({ state }) => state.dataUpdateCount === 1);
  // A cache that held nothing but the accounts would pass the next check too, so a minimum is
  // asked for first.
  expect(answered.length).toBeGreaterThanOrEqual(5);
  // The accounts only say which subscription is meant.
  expect(readOnce.map(({ queryKey }) => queryKey[0])).toEqual(['getBillingAccounts']);
});
