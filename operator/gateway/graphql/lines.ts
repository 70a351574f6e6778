import { GraphQLError } from 'graphql';

import type { Product } from '../../state/customer';
import type { Caller } from '../caller';

type Party = { id?: string | number | null; role?: string | null };

/** The id of the party that has this role among those that a request names. */
export const partyId = <Named extends Party>(
  parties: readonly Named[] | null | undefined,
  wanted: string,
): Named['id'] => parties?.find(({ role }) => role === wanted)?.id;

/** The products that belong to an account, a billing account or a number, as far as the caller sees. */
export function productsOf({ customer, reach }: Caller, { id, role }: Party = {}): Product[] {
  switch (role) {
    case 'subscriber':
    case 'product':
      return reach.products.filter(({ serviceNumber }) => serviceNumber === id);
    case 'billingAccount':
      return reach.products.filter(({ billingAccountId }) => billingAccountId === id);
    case 'owningAccount': {
      const payers = new Set(
        customer.billingAccounts
          .filter(({ accountId }) => accountId === id)
          .map((payer) => payer.id),
      );
      return reach.products.filter(({ billingAccountId }) => payers.has(billingAccountId));
    }
    default:
      return reach.products;
  }
}

export function requireLine(caller: Caller, serviceNumber: unknown): Product {
  const line = caller.reach.products.find((product) => product.serviceNumber === serviceNumber);
  if (!line) throw new GraphQLError('There is no such service for this login.');
  return line;
}

export function requireBillingAccount({ reach }: Caller, wanted: unknown) {
  const found = reach.billingAccounts.find(({ id }) => id === wanted);
  if (!found) throw new GraphQLError('There is no such billing account for this login.');
  return found;
}
