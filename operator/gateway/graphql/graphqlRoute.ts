/*
 * This joins the resolvers of all the GraphQL modules into one schema and serves it as a single
 * POST route. Headers and access token are checked first, outside GraphQL, and give the context
 * that the resolvers share. The call is then passed to Yoga in memory and its response is turned
 * into the gateway's own answer. Mutations are remembered per operator, so that a repeated call
 * gets the first answer and does not run twice.
 */
import { createSchema, createYoga } from 'graphql-yoga';

import { type Answer, type Request, readJson, refuse } from '../../http/messages';
import type { Route } from '../../http/routes';
import { readSchema } from '../../schema/readSchema';
import type { Operator } from '../../state/operator';
import { readCaller } from '../caller';
import { checkGatewayHeaders, readCredential } from '../requestHeaders';
import { billingAccountMutations, billingAccountQueries } from './billingAccounts';
import { billQueries } from './bills';
import { billSummaryQueries } from './billSummaries';
import { cartDocumentQueries, previewMutations } from './cartSummary';
import { cartMutations, cartQueries } from './carts';
import type { Context } from './context';
import { digitalSubscriptionQueries } from './digitalSubscription';
import { enumerationQueries } from './enumerations';
import { marketplaceQueries } from './marketplace';
import { messageMutations, messageQueries } from './messages';
import { offerQueries } from './offers';
import { orderMutations } from './orderPlacement';
import { orderQueries } from './orders';
import { outageQueries } from './outages';
import { checkingParties } from './parties';
import { paymentMutations, paymentQueries } from './payments';
import { portingQueries } from './porting';
import { privacyMutations, privacyQueries } from './privacyProfiles';
import { productQueries } from './products';
import { resourceQueries } from './resources';
import { serviceMutations, serviceQueries } from './services';
import { televisionMutations } from './television';
import { usageQueries } from './usage';

/**
 * The modules are spread into one object, so a field name may occur in just one of them: a later
 * module would silently replace the resolver of an earlier one.
 */
const resolvers = {
  Query: checkingParties({
    ...billingAccountQueries,
    ...billQueries,
    ...billSummaryQueries,
    ...cartDocumentQueries,
    ...cartQueries,
    ...digitalSubscriptionQueries,
    ...enumerationQueries,
    ...marketplaceQueries,
    ...messageQueries,
    ...offerQueries,
    ...orderQueries,
    ...outageQueries,
    ...paymentQueries,
    ...portingQueries,
    ...privacyQueries,
    ...productQueries,
    ...resourceQueries,
    ...serviceQueries,
    ...usageQueries,
  }),
  Mutation: checkingParties({
    ...billingAccountMutations,
    ...cartMutations,
    ...messageMutations,
    ...orderMutations,
    ...paymentMutations,
    ...previewMutations,
    ...privacyMutations,
    ...serviceMutations,
    ...televisionMutations,
  }),
};

const ADDRESS = '/gateway/cz/graphql';

/**
 * An explicit operationName wins, then the name in the text: "query Lines { ... }" gives "Lines".
 * An unnamed call such as "mutation($id: String!) { ... }" gives "graphql".
 */
function operationName(request: Request): string {
  const { operationName: given, query } = readJson(request);
  return String(given ?? /\b(?:query|mutation)\s+(\w+)/.exec(String(query))?.[1] ?? 'graphql');
}

function readContext(operator: Operator, request: Request): Context {
  checkGatewayHeaders(request);
  const login = operator.tokens.access.find(readCredential(request, 'Bearer'));
  // A missing or unknown token is refused with HTTP status 401, before GraphQL runs. A token
  // without a person passes and leaves the caller empty; resolvers that need a login refuse it
  // themselves through requireCaller.
  if (!login) throw refuse(401, 'unauthorized', 'This needs an access token.');
  return {
    operator,
    caller: login.person && readCaller(operator, request),
    language: request.headers['accept-language']?.startsWith('en') ? 'en' : 'cs',
    origin: request.url.origin,
  };
}

export function graphqlRoute(operator: Operator): Route {
  // Built once for the route, since reading and joining the schema for each request would be
  // wasted work. What differs between requests comes in through the context.
  const yoga = createYoga<Context>({
    schema: createSchema<Context>({
      typeDefs: readSchema(),
      resolvers,
    }),
    graphqlEndpoint: ADDRESS,
    cors: false,
    graphiql: false,
    landingPage: false,
  });

  // Only the address and the body of the incoming request go on to Yoga, with fixed headers.
  // Resolvers therefore have to get language, origin and caller from the context.
  async function carryOut(request: Request, context: Context): Promise<Answer> {
    const response = await yoga.fetch(
      request.url.href,
      {
        method: 'POST',
        headers: { 'Content-Type': 'application/json', Accept: 'application/json' },
        body: request.body,
      },
      context,
    );
    return {
      status: response.status,
      headers: { 'Content-Type': 'application/json; charset=utf-8', 'Cache-Control': 'no-store' },
      body: await response.text(),
    };
  }

  return {
    method: 'POST',
    path: ADDRESS,
    operation: operationName,
    answer: (request) => {
      // Runs for a repeated call too, so a remembered answer is given out only while the token is
      // still accepted.
      const context = readContext(operator, request);
      if (!/\bmutation\b/.test(String(readJson(request).query))) return carryOut(request, context);
      // A browser sends a call again by itself when its connection breaks.
      const { 'kr-trace-transaction-id': trace, authorization } = request.headers;
      // All three parts must match for a call to count as a repeat. The same body sent under a new
      // trace id is a new change and is carried out.
      const change = [trace, authorization, request.body].join('\n');
      // What is stored is the promise, before it settles. A repeat that arrives while the first
      // call is still running waits for the same result and starts no second change.
      const answer = operator.answers.get(change) ?? carryOut(request, context);
      operator.answers.set(change, answer);
      return answer;
    },
  };
}
