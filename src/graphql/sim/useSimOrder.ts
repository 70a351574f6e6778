import { useMutation } from '@tanstack/react-query';

import { logMutationError } from '../client/mutationErrors';
import { useInvalidateSimCards } from './useInvalidateSimCards';

/** An order about a SIM card, after which the list of cards is read anew. */
export function useSimOrder<Order, Answer>(
  mutationKey: string,
  send: (order: Order) => Promise<Answer>,
) {
  const invalidateSimCards = useInvalidateSimCards();
  return useMutation({
    mutationKey: [mutationKey],
    mutationFn: send,
    onSuccess: () => void invalidateSimCards(),
    onError: logMutationError(mutationKey),
  });
}
