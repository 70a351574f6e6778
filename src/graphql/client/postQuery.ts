import type { Variables } from 'graphql-request';

import { getCustomHeaders } from '@/api/gateway/headers';
import { withTimeLimit } from '@/api/gateway/timeLimit';
import { getUrl } from '@/api/gateway/url';
import { messageCatalogue } from '@/packages/foundation/services/messageCatalogue';
import { checkAnswer } from './checkAnswer';
import type { Operation } from './operation';
import { requestLogger, responseLogger } from './requestLog';
import { serializer } from './serializer';

export const getGraphQLEndpoint = () => getUrl('/cz/graphql');

/**
 * A client for one call: its headers hold the token, the language and the trace id of this moment.
 * Its code comes with the first call, not with the app.
 */
export async function getGQLClient() {
  const { GraphQLClient } = await import('graphql-request');
  return new GraphQLClient(getGraphQLEndpoint(), {
    jsonSerializer: serializer,
    requestMiddleware: requestLogger,
    responseMiddleware: responseLogger,
    headers: getCustomHeaders({
      'Content-Type': 'application/json',
      'kr-country-code': 'CZ',
      Accept: 'application/json',
      'Accept-Language': messageCatalogue.locale,
    }),
  });
}

/** The single entry to the operator's GraphQL endpoint. */
export async function postQuery<Data, Arguments>(
  document: Operation<Data, Arguments>,
  variables: Arguments,
): Promise<Data> {
  const client = await getGQLClient();
  try {
    const data = await withTimeLimit((signal) =>
      client.request<Data>({ document, variables: variables as Variables, signal }),
    );
    checkAnswer(document, data);
    return data;
  } catch (error) {
    // The client's own hook hears only of answers that could be read.
    if (!(error instanceof Error && 'response' in error)) responseLogger(error);
    throw error;
  }
}
