/*
 * Builds a customer from empty lists that given holdings replace.
 */
import type { Customer, Person } from './customer';

/**
 * Spread last, holdings override even people, and an explicit undefined removes a default list.
 */
export const createCustomer = (people: Person[], holdings: Partial<Customer> = {}): Customer => ({
  people,
  accounts: [],
  billingAccounts: [],
  products: [],
  orders: [],
  outages: [],
  tasks: [],
  ...holdings,
});
