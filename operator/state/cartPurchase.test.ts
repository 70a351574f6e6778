/*
 * Moves a prepaid line to a new tariff and checks that its credit pays for the first month before
 * the account is charged.
 */
import { buyCart } from './cartPurchase';
import { createCartItem } from './carts';
import { prepaidWithSavedCard } from './customers/prepaid';

// The price is 299: a credit of 150.9 leaves 148.1 to charge, and 400 covers it all and keeps 101.
test.each([
  [0, [299], 0],
  [150.9, [148.1], 0],
  [400, [], 101],
])('a credit of %p moves with its line: %p is charged, and %p is left', (main, charged, left) => {
  const customer = prepaidWithSavedCard();
  const line = customer.products[0]!;
  const payer = customer.billingAccounts[0]!;
  line.credit!.main = main;
  const item = createCartItem({
    action: 'add',
    characteristic: [{ name: 'serviceNumber', value: line.serviceNumber }],
    cartItem: [{ action: 'add', productOffering: { id: 'TARVO_BASIC' } }],
  });

  buyCart(customer, { items: [item], relatedParty: [] }, payer)?.complete();

  const account = customer.billingAccounts.find(({ id }) => id === line.billingAccountId);
  expect(account?.ledger?.map(({ amount }) => amount) ?? []).toEqual(charged);
  expect(line.payment).toMatchObject({ amount: 299, credit: left });
});
