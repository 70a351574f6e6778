import { useMutation } from '@tanstack/react-query';

import { logMutationError } from '../client/mutationErrors';
import type { Operation } from '../client/operation';
import { postQuery } from '../client/postQuery';
import { useInvalidateSubscription } from '../model/subscription/useInvalidateSubscription';

/** An order that changes the digital subscription, which is read anew once the order is taken. */
export function useSubscriptionOrder<Answer, Variables>(
  mutationKey: string,
  document: Operation<Answer, Variables>,
) {
  const invalidateSubscription = useInvalidateSubscription();
  return useMutation({
    mutationKey: [mutationKey],
    mutationFn: (variables: Variables) => postQuery(document, variables),
    onSuccess: () => void invalidateSubscription(),
    onError: logMutationError(mutationKey),
  });
}
