/*
 * Builds the endpoints that show or change the state of a running operator: resets, deadlines,
 * tokens, prices, codes, faults and settings. The handlers write straight to the operator object
 * they close over, or to tables held by the state modules, so whatever reads the same objects
 * later sees the change. Handlers that accept several names in one request check them all before
 * writing the first, so a refusal leaves nothing half applied.
 */
import { json, readJson, refuse } from './http/messages';
import type { Service } from './http/routes';
import { isOrdered, promotions } from './state/carts';
import { isOffering, setPrice } from './state/catalogue';
import type { Person } from './state/customer';
import { readFault } from './state/faults';
import { type Operator, resetCustomer, resetOperator } from './state/operator';

/** The numbers of a request, by names that must be known. */
function readAmounts(request: Parameters<typeof readJson>[0], isKnown: (name: string) => boolean) {
  const amounts = Object.entries(readJson(request));
  for (const [name, amount] of amounts) {
    // Negating the comparison also catches NaN, which a plain "less than zero" would let through.
    // So "abc" is refused like -1, while 0 and the text "12" pass.
    if (!isKnown(name) || !(Number(amount) >= 0)) {
      throw refuse(400, 'unknownName', `"${name}" is unknown or has a wrong value.`);
    }
  }
  return amounts.map(([name, amount]) => [name, Number(amount)] as const);
}

/** What tests and people use to put the operator into a wanted state. */
export const controls = (operator: Operator): Service => ({
  name: 'operator',
  routes: [
    {
      method: 'POST',
      path: '/operator/reset',
      operation: 'reset',
      answer: (request) => {
        const { customer } = readJson(request);
        // A body without a customer resets the whole operator; with one, only that customer. A
        // false result from resetCustomer is answered as 404.
        if (customer === undefined) resetOperator(operator);
        else if (typeof customer !== 'string' || !resetCustomer(operator, customer)) {
          throw refuse(404, 'unknownCustomer', 'Nobody has this e-mail address.');
        }
        return json({});
      },
    },
    {
      method: 'POST',
      path: '/operator/skip',
      operation: 'skip',
      answer: (request) => {
        const { seconds } = readJson(request);
        if (!(Number(seconds) > 0)) throw refuse(400, 'invalidTime', 'How many seconds?');
        for (const { tasks } of operator.customers) {
          // Time is skipped by pulling the deadlines closer, not by moving a clock. With 60
          // seconds, each due time drops by 60 000 milliseconds.
          for (const task of tasks) task.due -= Number(seconds) * 1000;
        }
        return json({});
      },
    },
    {
      method: 'POST',
      path: '/operator/expire',
      operation: 'expire',
      answer: (request) => {
        const { customer, remembered } = readJson(request);
        // Without a customer this matches every token, even one that has no person. With a
        // customer, tokens without a person stay valid.
        const isMeant = ({ person }: { person?: Person }) =>
          customer === undefined || person?.email === customer;
        operator.tokens.access.revokeAll(isMeant);
        // Session tokens go only when remembered is exactly true; otherwise just the access tokens
        // end.
        if (remembered === true) operator.tokens.session.revokeAll(isMeant);
        return json({});
      },
    },
    {
      method: 'GET',
      path: '/operator/ledger',
      operation: 'ledger',
      // Flattening loses the account an entry came from, so its id is added to a copy of each
      // entry. Accounts without a ledger count as empty.
      answer: () =>
        json(
          operator.customers
            .flatMap(({ billingAccounts }) => billingAccounts)
            .flatMap(({ id, ledger = [] }) =>
              ledger
                .filter(({ isGiven }) => !isGiven)
                .map((entry) => ({ ...entry, billingAccountId: id })),
            ),
        ),
    },
    {
      method: 'GET',
      path: '/operator/orders',
      operation: 'orders',
      answer: () =>
        json(operator.customers.flatMap(({ orders }) => orders.filter(({ isGiven }) => !isGiven))),
    },
    {
      method: 'PATCH',
      path: '/operator/ordering',
      operation: 'ordering',
      answer: (request) => {
        const changes = readJson(request);
        for (const [name, value] of Object.entries(changes)) {
          // Looking at own properties only keeps inherited names such as "toString" from passing
          // as settings.
          if (!Object.hasOwn(operator.ordering, name) || typeof value !== 'boolean') {
            throw refuse(400, 'unknownSetting', `"${name}" is unknown or has a wrong value.`);
          }
        }
        // Object.assign returns its target, so the answer holds the full set of switches, not just
        // the changed ones.
        return json(Object.assign(operator.ordering, changes));
      },
    },
    {
      method: 'PATCH',
      path: '/operator/prices',
      operation: 'prices',
      answer: (request) => {
        for (const [id, price] of readAmounts(request, isOffering)) {
          // readAmounts has already refused ids that isOffering turns down, but it returns them as
          // plain strings, hence the second check.
          if (isOffering(id)) setPrice(id, price);
        }
        return json({});
      },
    },
    {
      method: 'PATCH',
      path: '/operator/codes',
      operation: 'codes',
      answer: (request) => {
        const isCode = (name: string) => Object.hasOwn(promotions, name);
        for (const [code, percentage] of readAmounts(request, isCode))
          promotions[code] = percentage;
        return json(promotions);
      },
    },
    {
      method: 'DELETE',
      path: '/operator/carts',
      operation: 'carts',
      answer: () => {
        operator.tokens.cart.revokeAll((cart) => !isOrdered(cart));
        return json({});
      },
    },
    {
      method: 'GET',
      path: '/operator/faults',
      operation: 'faults',
      answer: () => json(operator.faults),
    },
    {
      method: 'POST',
      path: '/operator/faults',
      operation: 'faults',
      answer: (request) => {
        // readFault runs before the push, so if it throws, the list stays as it was.
        operator.faults.push(readFault(readJson(request)));
        return json(operator.faults, 201);
      },
    },
    {
      method: 'DELETE',
      path: '/operator/faults',
      operation: 'faults',
      answer: () => {
        // The array is replaced, not emptied, so code must read operator.faults afresh; a
        // reference kept from before still holds the old entries.
        operator.faults = [];
        return json([]);
      },
    },
    {
      method: 'PUT',
      path: '/operator/assistant',
      operation: 'assistant',
      answer: (request) => {
        // Anything but a literal true, a missing field included, ends the outage.
        operator.isAssistantOut = readJson(request).outage === true;
        return json({ outage: operator.isAssistantOut });
      },
    },
    {
      method: 'PATCH',
      path: '/operator/configuration',
      operation: 'configuration',
      answer: (request) => {
        const { configuration } = operator;
        const changes = Object.entries(readJson(request));
        for (const [name] of changes) {
          if (!(name in configuration.settings)) {
            throw refuse(400, 'unknownSetting', `There is no setting "${name}".`);
          }
        }
        for (const [name, value] of changes) {
          // Settings are kept as text. A string is stored as it is, since JSON.stringify would
          // wrap it in quotes; true becomes "true".
          configuration.settings[name] = typeof value === 'string' ? value : JSON.stringify(value);
        }
        configuration.updatedAt = new Date().toISOString();
        return json(configuration.settings);
      },
    },
  ],
});
