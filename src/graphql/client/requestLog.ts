import { isProdBuild } from '@/core/config/buildType';
import { ErrorTypesEnum } from '@/core/logger/errorTypes';
import { hideSecrets } from '@/packages/foundation/services/hideSecrets';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';

/** A business account has thousands of products, and writing them all down would hold up the app. */
const LONGEST_LIST = 50;

const shorten = (_key: string, value: unknown) =>
  Array.isArray(value) && value.length > LONGEST_LIST
    ? [...value.slice(0, LONGEST_LIST), `and ${value.length - LONGEST_LIST} more`]
    : value;

/**
 * The log of a production build goes to crash reporting, and tells only the outline of a call. That
 * of a test build has the details too, blanked while their secrets can still be told by name.
 */
function formatData(outline: object, details: () => object) {
  const data = isProdBuild() ? outline : { ...outline, ...details() };
  return JSON.stringify(hideSecrets(JSON.parse(JSON.stringify(data, shorten))), null, 4);
}

export const nameOf = (document: string) => /\b(?:query|mutation)\s+(\w+)/.exec(document)?.[1];

export function requestLogger({ method, headers, body }: RequestInit) {
  const content = JSON.parse(String(body)) as { operationName?: string };
  LoggerManager.log(
    '%H GraphQL endpoint request',
    formatData({ operation: content.operationName }, () => ({ method, headers, body: content })),
  );
}

interface Answer {
  status?: number;
  data?: unknown;
  errors?: unknown;
}

/** @param outcome the answer, or the error with which the call has failed */
export function responseLogger(document: string, outcome: unknown) {
  const error = outcome instanceof Error ? outcome : undefined;
  const answer = error ? (error as { response?: Answer }).response : (outcome as Answer);
  const { status, data, errors } = answer ?? {};
  const outline = { operation: nameOf(document), status, error: error?.message };
  LoggerManager[error ? 'warn' : 'log'](
    error ? ErrorTypesEnum.GRAPHQL_ERROR : 'GraphQLLog',
    '%H GraphQL endpoint response',
    formatData(outline, () => ({ errors, data })),
  );
}
