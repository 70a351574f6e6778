/*
 * Reads from a failed call the short reason it gives, for REST and for GraphQL.
 */
import { isApiError } from '@/core/session/predicates';

interface FailureData {
  reason?: string;
  error_description?: string;
}

interface Failure {
  response?: { data?: FailureData; errors?: { message?: string }[] };
  data?: FailureData;
}

/** The short text with which the gateway says why it refused a call. */
export function getErrorReasonFromApiError(error: unknown) {
  if (!isApiError(error)) return undefined;
  const { response, data } = error as Failure;
  // An empty reason gives way to the description. If there is a response, the data beside it is
  // ignored.
  return response ? response.data?.reason || response.data?.error_description : data?.reason;
}

export const isGraphQLError = (error: unknown): error is Failure =>
  Boolean((error as Failure | undefined)?.response?.errors);

/**
 * An empty list of errors still counts as a GraphQL error, but has no message.
 */
export const getErrorReasonFromGraphQL = (error: unknown) =>
  isGraphQLError(error) ? error.response?.errors?.[0]?.message : undefined;

export const getErrorReasonFromError = (error: unknown, isGraphQL: boolean) =>
  isGraphQL ? getErrorReasonFromGraphQL(error) : getErrorReasonFromApiError(error);
