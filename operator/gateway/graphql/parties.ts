import { GraphQLError } from 'graphql';

import type { Customer } from '../../state/customer';
import type { Context } from './context';

/** Whom a call names, by role. */
type Parties = Partial<Record<'subscriber' | 'billingAccount' | 'owningAccount', unknown>>;

/** Refuses a number on a billing account that doesn't pay for it, or of an account that owns neither. */
export function requireTogether({ products, billingAccounts }: Customer, named: Parties): void {
  const line = products.find(({ serviceNumber }) => serviceNumber === named.subscriber);
  const payerId = line?.billingAccountId ?? named.billingAccount;
  const payer = billingAccounts.find(({ id }) => id === payerId);
  if (named.billingAccount && named.billingAccount !== payerId) {
    throw new GraphQLError('The service is paid from another billing account.');
  }
  if (payer && named.owningAccount && named.owningAccount !== payer.accountId) {
    throw new GraphQLError('The billing account belongs to another customer account.');
  }
}

/** The related parties of an input, however deep they lie in it; of each role the last. */
export function partiesOf(input: unknown): Parties {
  if (typeof input !== 'object' || !input) return {};
  const { role, id } = input as Record<string, unknown>;
  const own = typeof role === 'string' && id ? { [role]: id } : {};
  return Object.assign(own, ...Object.values(input).map(partiesOf));
}

type Resolver = (parent: unknown, input: never, context: Context) => unknown;

/** Has each resolver refuse a call whose related parties don't belong together. */
export const checkingParties = (resolvers: Record<string, Resolver>) =>
  Object.fromEntries(
    Object.entries(resolvers).map(([name, resolve]): [string, Resolver] => [
      name,
      (parent, input, context) => {
        if (context.caller) requireTogether(context.caller.customer, partiesOf(input));
        return resolve(parent, input, context);
      },
    ]),
  );
