import { LoggerManager } from '@/packages/foundation/services/loggerManager';

/** The error handler of a mutation, which is known in the log by its tag. */
export const logMutationError = (tag: string) => (error: unknown) =>
  LoggerManager.warn(tag, 'Mutation API Error', error);
