/*
 * Checks the charges reported for a line against a freshly started operator, asking through
 * GraphQL as a logged-in customer.
 */
import { type TestOperator, startForTest } from '../../testing';

/**
 * Started anew before each test and closed after it, so no state carries over.
 */
let operator: TestOperator;
beforeEach(async () => {
  operator = await startForTest();
});
afterEach(() => operator.close());

test('what a line has spent is a part of what its account has spent', async () => {
  const ask = await operator.logInToAsk('petr.dvoracek@example.com');
  const { getUsageConsumptions } = await ask(
    `{ getUsageConsumptions(query: { relatedParty: [{ id: "420609100203", role: "subscriber" }] }) {
      usageConsumption { bucketRefOrValue { usageType bucketCounter { level value { amount } } } }
    } }`,
  );
  // The line's 399 is contained in the account's 1198, so its other lines make up 799. The order
  // of the levels is checked as well.
  expect(getUsageConsumptions[0].usageConsumption[0].bucketRefOrValue).toContainEqual({
    usageType: 'money:charge',
    bucketCounter: [
      { level: 'owner', value: { amount: 1198 } },
      { level: 'billingAccount', value: { amount: 1198 } },
      { level: 'product', value: { amount: 399 } },
    ],
  });
});
