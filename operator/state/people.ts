/*
 * Finds people among the customers and works out what they may see from the roles they hold. An
 * email leads to a person, the person to a customer, and the two together to the accounts, billing
 * accounts and products in reach.
 */
import type { Account, BillingAccount, Customer, Holding, Person, Product } from './customer';

export const sameEmail = (one: string, other: string) =>
  one.trim().toLowerCase() === other.trim().toLowerCase();

export function findPerson(customers: Customer[], email: string): Person | undefined {
  return customers
    .flatMap((customer) => customer.people)
    .find((person) => sameEmail(person.email, email));
}

/**
 * Compares objects, not emails: a person object kept from before its customer was replaced is no
 * longer found, and this throws.
 */
export function customerOf(customers: Customer[], person: Person): Customer {
  const customer = customers.find(({ people }) => people.includes(person));
  if (!customer) throw new Error('This person belongs to no customer any more.');
  return customer;
}

export type Reach = { accounts: Account[]; billingAccounts: BillingAccount[]; products: Product[] };

/** What a person may see, from the top down: a role reaches everything below the thing it is on. */
export function reachOf(customer: Customer, person: Person): Reach {
  const holds = (wanted: (holding: Holding) => boolean) => person.holds.some(wanted);
  const accounts = customer.accounts.filter(({ id }) =>
    holds((holding) => holding.role === 'owner' && holding.accountId === id),
  );
  // Builds on the accounts found above, so an owner needs no admin role for what lies below them.
  // The products build on this list in the same way.
  const billingAccounts = customer.billingAccounts.filter(
    ({ id, accountId }) =>
      accounts.some((account) => account.id === accountId) ||
      holds((holding) => holding.role === 'admin' && holding.billingAccountId === id),
  );
  const products = customer.products.filter(
    ({ serviceNumber, billingAccountId }) =>
      billingAccounts.some((billingAccount) => billingAccount.id === billingAccountId) ||
      holds((holding) => holding.role === 'user' && holding.serviceNumber === serviceNumber),
  );
  return { accounts, billingAccounts, products };
}
