import { useMutation, type UseMutationOptions } from '@tanstack/react-query';

import { LoggerManager } from '@/packages/foundation/services/loggerManager';

export const logMutationError = (tag: string) => (error: unknown) =>
  LoggerManager.warn(tag, 'Mutation API Error', error);

type Handlers<Request, Answer> = Pick<
  UseMutationOptions<Answer, Error, Request>,
  'onError' | 'onSuccess' | 'onSettled'
>;

/** What the changes of server data are made of. A failure is logged under the key, unless handled. */
export function useServerMutation<Request, Answer>(
  mutationKey: string,
  mutationFn: (request: Request) => Promise<Answer>,
  handlers?: Handlers<Request, Answer>,
) {
  const mutation = useMutation({
    mutationKey: [mutationKey],
    mutationFn,
    onError: logMutationError(mutationKey),
    ...handlers,
  });
  return { ...mutation, isLoading: mutation.isPending };
}
