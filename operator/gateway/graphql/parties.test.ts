/*
 * Checks that the parties named in one request belong together, for service orders and for carts.
 * The customer used here has more than one billing account, so the mismatches are between accounts
 * and not a matter of foreign ones.
 */
import { type TestOperator, startForTest } from '../../testing';

let operator: TestOperator;
let ask: Awaited<ReturnType<TestOperator['logInToAsk']>>;
// One operator serves both tests, as neither relies on a fresh state.
beforeAll(async () => {
  operator = await startForTest();
  ask = await operator.logInToAsk('alena.brozova@example.com');
});
afterAll(() => operator.close());

/**
 * The list of items is empty, so only the check of the parties is at work.
 */
const block = (billingAccount: string, owningAccount: string) =>
  ask(`mutation {
    createServiceOrder(serviceOrderCreate: {
      relatedParty: [
        { id: "420609100721", role: "subscriber" }
        { id: "${billingAccount}", role: "billingAccount" }
        { id: "${owningAccount}", role: "owningAccount" }
      ]
      serviceOrderItem: []
    }) { serviceOrderItem { id } }
  }`);

test('a number is served only with its own billing account and customer account', async () => {
  await expect(block('2000711', '1000711')).rejects.toThrow('another billing account');
  // The billing account is now right, which lets the check get as far as the customer account.
  await expect(block('2000721', '1000711')).rejects.toThrow('another customer account');
  await expect(block('2000721', '1000721')).resolves.toHaveProperty(
    'createServiceOrder.serviceOrderItem',
  );
});

test('a cart is ordered only on the billing account that it was made for', async () => {
  const { createCart } = await ask(`mutation {
    createCart(shoppingCartCreate: { relatedParty: [{ id: "2000711", role: "billingAccount" }] }) { id }
  }`);
  const order = ask(`mutation {
    createProductOrder(productOrderCreate: {
      shoppingCart: { id: "${createCart.id}" }
      relatedParty: [{ id: "2000721", role: "billingAccount" }]
    }) { id }
  }`);
  await expect(order).rejects.toThrow('made for another billing account');
});
