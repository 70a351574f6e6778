/*
 * Checks the whole set of customers for slips in their handwritten ids: nothing that has to be
 * unique may occur twice, and whatever a person holds has to be found with the same customer. Both
 * tests build a fresh set.
 */
import { createCustomers } from './index';

test('no two customers share a number, an account or an address', () => {
  const customers = createCustomers();
  const all = {
    emails: customers.flatMap(({ people }) => people.map(({ email }) => email)),
    accounts: customers.flatMap(({ accounts }) => accounts.map(({ id }) => id)),
    billingAccounts: customers.flatMap((customer) => customer.billingAccounts.map(({ id }) => id)),
    numbers: customers.flatMap(({ products }) => products.map((product) => product.serviceNumber)),
    cards: customers.flatMap(({ products }) =>
      products.flatMap(({ sim, newSim }) => [sim, newSim].flatMap((card) => card?.iccid ?? [])),
    ),
  };
  for (const [name, values] of Object.entries(all)) {
    // A value is kept where an equal one stands before it, so a failure lists the repeated values
    // beside the name of their group.
    const twice = values.filter((value, index) => values.indexOf(value) !== index);
    expect([name, twice]).toEqual([name, []]);
  }
});

test('everybody holds something that exists', () => {
  for (const { people, accounts, billingAccounts, products } of createCustomers()) {
    const ids = [
      ...accounts.map(({ id }) => id),
      ...billingAccounts.map(({ id }) => id),
      ...products.map(({ serviceNumber }) => serviceNumber),
    ];
    // Takes the id out of a holding by the ending of its key, passing over role and flags. A
    // holding without such a key gives undefined, which no customer has, so the test fails.
    const held = people.flatMap(({ holds }) =>
      holds.map((holding) => Object.entries(holding).find(([key]) => /Id$|Number$/.test(key))?.[1]),
    );
    expect(ids).toEqual(expect.arrayContaining(held));
  }
});
