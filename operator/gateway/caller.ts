/*
 * Turns a request into the person who is logged in, their customer and what they can reach, and
 * ends it with a 401 when the bearer credential matches no access token.
 */
import { type Request, refuse } from '../http/messages';
import type { Customer, Person } from '../state/customer';
import { catchUp } from '../state/later';
import type { Operator } from '../state/operator';
import { type Reach, customerOf, reachOf } from '../state/people';
import { checkGatewayHeaders, readCredential } from './requestHeaders';

/** Who calls a service that needs a login, and what they may see. */
export type Caller = { person: Person; customer: Customer; reach: Reach };

export function readCaller(operator: Operator, request: Request): Caller {
  checkGatewayHeaders(request);
  const person = operator.tokens.access.find(readCredential(request, 'Bearer'))?.person;
  if (!person) throw refuse(401, 'unauthorized', 'This needs the access token of a login.');
  const customer = customerOf(operator.customers, person);
  // Has to run before reachOf, so that the reach is worked out from the customer as catchUp leaves
  // it.
  catchUp(customer);
  return { person, customer, reach: reachOf(customer, person) };
}
