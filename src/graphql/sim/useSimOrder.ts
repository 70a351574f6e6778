import { useServerMutation } from '../client/useServerMutation';
import { useInvalidateSimCards } from './useInvalidateSimCards';

/** An order about a SIM card, after which the list of cards is read anew. */
export function useSimOrder<Order, Answer>(
  mutationKey: string,
  send: (order: Order) => Promise<Answer>,
) {
  const invalidateSimCards = useInvalidateSimCards();
  return useServerMutation(mutationKey, send, { onSuccess: () => void invalidateSimCards() });
}
