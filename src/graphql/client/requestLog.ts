import type { RequestMiddleware } from 'graphql-request';

import { ErrorTypesEnum } from '@/core/logger/errorTypes';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';

/** A business account has thousands of products, and writing them all down would hold up the app. */
const LONGEST_LIST = 50;

const shorten = (_key: string, value: unknown) =>
  Array.isArray(value) && value.length > LONGEST_LIST
    ? [...value.slice(0, LONGEST_LIST), `and ${value.length - LONGEST_LIST} more`]
    : value;

const formatData = (value: unknown) => JSON.stringify(value, shorten, 4);

function withoutCredential(headers: HeadersInit | undefined) {
  const copy = Object.fromEntries(new Headers(headers).entries());
  return copy.authorization ? { ...copy, authorization: '********' } : copy;
}

export const requestLogger: RequestMiddleware = (request) => {
  const { method, headers, body } = request;
  LoggerManager.log(
    '%H GraphQL endpoint request',
    formatData({ method, headers: withoutCredential(headers), body }),
  );
  return request;
};

/** Failures carry the request, variables included, but never its headers. */
export const responseLogger = (response: unknown) => {
  if (response instanceof Error) {
    LoggerManager.warn(
      ErrorTypesEnum.GRAPHQL_ERROR,
      '%H GraphQL endpoint response',
      formatData({ ...response, message: response.message }),
    );
  } else {
    // The body is the text of the data that is there as well.
    const answer = { ...(response as object), body: undefined };
    LoggerManager.log('GraphQLLog', '%H GraphQL endpoint response', formatData(answer));
  }
};
