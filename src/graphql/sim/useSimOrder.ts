import { useServerMutation } from '../client/useServerMutation';
import type { OrderedLine } from '../orders/useSubscriptionOrder';
import { invalidateSimCards } from './useInvalidateSimCards';

/** An order about a SIM card, after which the cards of its number are read anew. */
export const useSimOrder = <Order extends OrderedLine, Answer>(
  mutationKey: string,
  send: (order: Order) => Promise<Answer>,
) =>
  useServerMutation(mutationKey, send, {
    onSuccess: (_, { baNumber, serviceNumber }) =>
      void invalidateSimCards(String(baNumber), String(serviceNumber)),
  });
