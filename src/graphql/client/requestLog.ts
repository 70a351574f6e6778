import type { RequestMiddleware } from 'graphql-request';

import { ErrorTypesEnum } from '@/core/logger/errorTypes';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';

const formatData = (value: unknown) => JSON.stringify(value, null, 4);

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
    LoggerManager.log('GraphQLLog', '%H GraphQL endpoint response', formatData(response));
  }
};
