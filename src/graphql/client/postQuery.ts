import type { ClientError, Variables } from 'graphql-request';

import { getCustomHeaders } from '@/api/gateway/headers';
import { withTimeLimit } from '@/api/gateway/timeLimit';
import { getUrl } from '@/api/gateway/url';
import { withToken } from '@/api/gateway/withToken';
import { LoginEndedError, watchLogin } from '@/core/session/loginEnd';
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
    headers: getCustomHeaders({
      'Content-Type': 'application/json',
      'kr-country-code': 'CZ',
      Accept: 'application/json',
      'Accept-Language': messageCatalogue.locale,
    }),
  });
}

/** The client's own error quotes the variables and the answer in its message, which callers log. */
function withoutQuotes(error: unknown) {
  if (!(error instanceof Error && 'response' in error)) return error;
  const { response, request } = error as ClientError;
  const reason = response.errors?.[0]?.message ?? `GraphQL Error (Code: ${response.status})`;
  return Object.assign(new Error(reason), { response, request });
}

async function postOnce<Data, Arguments>(
  document: Operation<Data, Arguments>,
  variables: Arguments,
): Promise<Data> {
  const goesOn = watchLogin();
  const client = await getGQLClient();
  try {
    if (!goesOn()) throw new LoginEndedError();
    const answer = await withTimeLimit((signal) =>
      client.rawRequest<Data>({ query: document, variables: variables as Variables, signal }),
    );
    if (!goesOn()) throw new LoginEndedError();
    responseLogger(document, answer);
    checkAnswer(document, answer.data);
    return answer.data;
  } catch (failure) {
    if (!goesOn()) throw new LoginEndedError();
    const error = withoutQuotes(failure);
    responseLogger(document, error);
    throw error;
  }
}

/** The single entry to the operator's GraphQL endpoint. */
export const postQuery = <Data, Arguments>(
  document: Operation<Data, Arguments>,
  variables: Arguments,
) => withToken(() => postOnce(document, variables));
