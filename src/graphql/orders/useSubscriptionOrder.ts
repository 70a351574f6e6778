import type { Operation } from '../client/operation';
import { postQuery } from '../client/postQuery';
import { useServerMutation } from '../client/useServerMutation';
import { useInvalidateSubscription } from '../model/subscription/useInvalidateSubscription';

/** An order that changes the digital subscription, which is read anew once the order is taken. */
export function useSubscriptionOrder<Answer, Variables>(
  mutationKey: string,
  document: Operation<Answer, Variables>,
) {
  const invalidateSubscription = useInvalidateSubscription();
  return useServerMutation(mutationKey, (variables: Variables) => postQuery(document, variables), {
    onSuccess: () => void invalidateSubscription(),
  });
}
