import { getCustomHeaders } from '@/api/gateway/headers';
import { withTimeLimit } from '@/api/gateway/timeLimit';
import { getUrl } from '@/api/gateway/url';
import { withToken } from '@/api/gateway/withToken';
import { LoginEndedError, watchLogin } from '@/core/session/loginEnd';
import { messageCatalogue } from '@/packages/foundation/services/messageCatalogue';
import { checkAnswer } from './checkAnswer';
import type { Operation } from './operation';
import { nameOf, requestLogger, responseLogger } from './requestLog';
import { serializer } from './serializer';

export const getGraphQLEndpoint = () => getUrl('/cz/graphql');

interface Answer<Data> {
  data: Data;
  errors?: { message?: string }[];
}

/** A client for one call: its headers hold the token, the language and the trace id of this moment. */
export function getGQLClient() {
  const headers = getCustomHeaders({
    'Content-Type': 'application/json',
    'kr-country-code': 'CZ',
    Accept: 'application/json',
    'Accept-Language': messageCatalogue.locale,
  });

  /** Rejects with an error that carries what the gateway has answered, if it has. */
  return async function request<Data>(query: string, variables: unknown, signal: AbortSignal) {
    const body = serializer.stringify({ query, variables, operationName: nameOf(query) });
    const call = { method: 'POST', headers, body };
    requestLogger(call);
    const answer = await fetch(getGraphQLEndpoint(), { ...call, signal });
    const { ok, status } = answer;
    const text = await answer.text();
    // An outage may be told by a web page.
    const content = ok || text.startsWith('{') ? serializer.parse(text) : undefined;
    const { data, errors } = (content ?? {}) as Answer<Data>;
    if (ok && !errors?.length) return { status, data };
    const reason = errors?.[0]?.message ?? `GraphQL Error (Code: ${status})`;
    throw Object.assign(new Error(reason), { response: { status, data, errors } });
  };
}

async function postOnce<Data, Arguments>(
  document: Operation<Data, Arguments>,
  variables: Arguments,
): Promise<Data> {
  const goesOn = watchLogin();
  const request = getGQLClient();
  try {
    const answer = await withTimeLimit((signal) => request<Data>(document, variables, signal));
    if (!goesOn()) throw new LoginEndedError();
    responseLogger(document, answer);
    checkAnswer(document, answer.data);
    return answer.data;
  } catch (error) {
    if (!goesOn()) throw new LoginEndedError();
    responseLogger(document, error);
    throw error;
  }
}

/** The single entry to the operator's GraphQL endpoint. */
export const postQuery = <Data, Arguments>(
  document: Operation<Data, Arguments>,
  variables: Arguments,
) => withToken(() => postOnce(document, variables));
