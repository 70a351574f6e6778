import { GraphQLClient, type Variables } from 'graphql-request';

import { getCustomHeaders } from '@/api/gateway/headers';
import { getUrl } from '@/api/gateway/url';
import { messageCatalogue } from '@/packages/foundation/services/messageCatalogue';
import { requestLogger, responseLogger } from './requestLog';
import { serializer } from './serializer';

export const getGraphQLEndpoint = () => getUrl('/cz/graphql');

/** A client for one call: its headers hold the token, the language and the trace id of this moment. */
export const getGQLClient = () =>
  new GraphQLClient(getGraphQLEndpoint(), {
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

/** The single entry to the operator's GraphQL endpoint. */
export const postQuery = async <Data, Arguments extends Variables = Variables>(
  document: string,
  variables?: Arguments,
): Promise<Data> => getGQLClient().request<Data>(document, variables);
