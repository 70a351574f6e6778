import { ErrorTypesEnum } from '@/core/logger/errorTypes';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { useServerMutation } from '../client/useServerMutation';

interface CartChange<Request, Answer> {
  mutationKey: string;
  /** How the log calls a failure. */
  failure: string;
  /** Sends the change, and throws if the services did not accept it. */
  mutationFn: (request: Request) => Promise<Answer>;
  onSuccess?: () => void;
  onError?: () => void;
}

export const useCartMutation = <Request, Answer>({
  mutationKey,
  failure,
  mutationFn,
  onSuccess,
  onError,
}: CartChange<Request, Answer>) =>
  useServerMutation(mutationKey, mutationFn, {
    onSuccess: () => onSuccess?.(),
    onError: (error) => {
      onError?.();
      LoggerManager.warn(ErrorTypesEnum.API_ERROR, failure, error);
    },
  });
