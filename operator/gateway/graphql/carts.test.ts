/*
 * The tests drive carts through the GraphQL gateway of an operator that runs for one test at a
 * time. A helper logs somebody in, creates a cart holding a tariff and a SIM card, and hands back
 * functions that send further mutations for that cart. They answer with the whole cart as it then
 * stands, so two small readers can pull out the tariff's prices and the error codes for
 * comparison. The tests cover changes to items, changes made on the operator's side, and the way
 * from a cart to an active service.
 */
import { type TestOperator, jsonRequest, startForTest } from '../../testing';

/**
 * Assigned anew before each test and closed after it, so the carts, prices and codes that one test
 * changes do not reach the next.
 */
let operator: TestOperator;
beforeEach(async () => {
  operator = await startForTest();
});
afterEach(() => operator.close());

/**
 * GraphQL has no recursive selections, so the two levels of items are spelled out: the bundle at
 * the root and the offerings inside it. An item nested deeper would not show up in the answers.
 */
const cartFields = `
  id
  selectedDeliveryInstruction { type }
  cartItem {
    id product { promotion { id } }
    cartItem {
      id productOffering { id name }
      itemTotalPrice { priceType price { taxIncludedAmount { value } } }
    }
  }
  qualificationData { errorItems { code } }`;

type Item = {
  id: string;
  product?: { promotion?: { id: string }[] };
  cartItem: {
    id: string;
    productOffering: { id: string };
    itemTotalPrice: { price: { taxIncludedAmount: { value: number } } }[];
  }[];
};
/**
 * The tuple type promises at least one root item, which lets the tests read cartItem[0] without a
 * check. A test that emptied the cart would break that promise.
 */
type Cart = {
  id: string;
  cartItem: [Item, ...Item[]];
  qualificationData: { errorItems: { code: string }[] }[];
};

/** Begins a cart with a tariff and a SIM card, as the purchase does. */
async function shop(email: string) {
  const ask = await operator.logInToAsk(email);
  const change = async (call: string, variables: object): Promise<Cart> => {
    // The answer is keyed by the name of the mutation, which is the text before the first bracket:
    // "removeFromCart(id: $id, path: $path)" is read from data.removeFromCart.
    const [name = ''] = call.split('(');
    const types = { id: 'String!', path: 'String!', item: 'TMF663CartItemExtendedInput!' };
    // GraphQL refuses variables that are declared but unused, so a variable is declared when a
    // value for it was passed. Removing an item gives "($id: String!, $path: String!)". Creating
    // the cart passes none, and the brackets are left out as well, because an empty pair is a
    // syntax error.
    const declared = Object.entries(types)
      .filter(([variable]) => variable in variables)
      .map(([variable, type]) => `$${variable}: ${type}`);
    const data = await ask(
      `mutation${declared.length ? `(${declared.join(', ')})` : ''} { ${call} { ${cartFields} } }`,
      variables,
    );
    return data[name];
  };
  const cart = await change(
    `createCart(shoppingCartCreate: { cartItem: [{ action: add, productOffering: { id: "PRGSMSUB" }, cartItem: [
      { action: add, productOffering: { id: "TARVO_BASIC" } }
      { action: add, productOffering: { id: "SIM128N1ON2V2LTE" } }
    ] }] })`,
    {},
  );
  // Ids go from the outside in: path('a', 'b') gives cartItem[?(@.id == 'a')].cartItem[?(@.id ==
  // 'b')].
  const path = (...ids: string[]) => ids.map((id) => `cartItem[?(@.id == '${id}')]`).join('.');
  const update = (at: string, item: object) =>
    change('updateCartItem(id: $id, path: $path, cartItem: $item)', {
      id: cart.id,
      path: at,
      item: { action: 'add', ...item },
    });
  // A promotion code travels as an item of its own without an offering. The path "cartItem" names
  // no item, so it lands at the root beside the bundle.
  const addPromotion = (code: string) =>
    change('addToCart(id: $id, path: "cartItem", cartItem: $item)', {
      id: cart.id,
      item: { action: 'add', product: { promotion: [{ id: code }] } },
    });
  const remove = (at: string) =>
    change('removeFromCart(id: $id, path: $path)', { id: cart.id, path: at });
  return { ask, cart, path, update, addPromotion, remove };
}

/**
 * Reads the first item inside the first root item, which is the tariff here. One number means the
 * full price alone; two are the full price and then the discounted one.
 */
const prices = ({ cartItem }: Cart) =>
  cartItem[0].cartItem[0]?.itemTotalPrice.map(({ price }) => price.taxIncludedAmount.value);
const errors = ({ qualificationData }: Cart) =>
  qualificationData.flatMap(({ errorItems }) => errorItems.map(({ code }) => code));

test('a cart changes item by item, and says what is wrong with a change', async () => {
  const { cart, path, update, addPromotion, remove } = await shop('filip.novotny@example.com');
  const [root] = cart.cartItem;
  const tariffPath = path(root.id, root.cartItem[0]!.id);
  expect(prices(cart)).toEqual([299]);

  // The item is replaced but keeps its id, so tariffPath still leads to it in the next step.
  const dearer = await update(tariffPath, { productOffering: { id: 'TARVO_PREMIUM' } });
  expect(prices(dearer)).toEqual([649]);
  // A refused offering is reported inside the cart, which keeps its earlier tariff and price. A
  // path that leads nowhere, as below, makes the whole call fail instead.
  const wrong = await update(tariffPath, { productOffering: { id: 'NOTHING' } });
  expect([errors(wrong), prices(wrong)]).toEqual([['E101'], [649]]);
  await expect(update(path('another'), {})).rejects.toThrow('no such item');

  expect(errors(await addPromotion('wrong'))).toEqual(['E117']);
  expect(errors(await addPromotion('LETO2024'))).toEqual(['E122']);
  // A code that is accepted also clears the error left by the one before. It takes 20 percent off:
  // 649 × 0.8 = 519.2.
  const cheaper = await addPromotion('VITEJTE20');
  expect([errors(cheaper), prices(cheaper)]).toEqual([[], [649, 519.2]]);
  expect(prices(await remove(path(cheaper.cartItem[1]!.id)))).toEqual([649]);
});

test('a cart follows the prices and codes of the moment, until it expires', async () => {
  const { ask, cart, addPromotion } = await shop('filip.novotny@example.com');
  const read = async (): Promise<Cart | null> =>
    (await ask(`query($id: String!) { getCart(cartId: $id) { ${cartFields} } }`, { id: cart.id }))
      .getCart;
  const control = (method: string, name: string, value = {}) =>
    operator.call(`/operator/${name}`, jsonRequest(method, value));
  await addPromotion('KORIMO10');

  // The cart was filled at the old price, yet reading it gives the new one: 400, and 360 after the
  // 10 percent of the code. Setting the code to 0 then leaves the full price alone.
  await control('PATCH', 'prices', { TARVO_BASIC: 400 });
  expect(prices((await read())!)).toEqual([400, 360]);
  await control('PATCH', 'codes', { KORIMO10: 0 });
  expect(prices((await read())!)).toEqual([400]);
  await control('DELETE', 'carts');
  expect(await read()).toBeNull();
});

test('a cart is nobody else’s, and becomes a service of its owner', async () => {
  const email = 'jana.malinova@example.com';
  const { ask, cart } = await shop(email);
  const read = 'query($id: String!) { getCart(cartId: $id) { id } }';
  // The cart was created after a login, so it already has an owner and a second person cannot take
  // it over.
  const stranger = await operator.logInToAsk('petr.dvoracek@example.com');
  await expect(stranger(read, { id: cart.id })).rejects.toThrow('no such cart');

  await ask(
    `mutation($id: String!) { updateCartDeliveryInstructions(
      id: $id, deliveryInstructions: { type: "TakeAway" }
    ) { id } }`,
    { id: cart.id },
  );
  const { createProductOrder } = await ask(
    `mutation($id: ID!) { createProductOrder(productOrderCreate: {
      shoppingCart: { id: $id }, relatedParty: [{ id: "2000101", role: "billingAccount" }]
    }) { state category { name } payment { id href } } }`,
    { id: cart.id },
  );
  expect(createProductOrder).toMatchObject({
    state: 'paying',
    category: [{ name: 'root-new' }, { name: 'mobile' }, { name: 'esim-inside' }],
    payment: [{ id: expect.any(String) }],
  });

  expect(await operator.pay(ask, createProductOrder.payment[0])).toBe('Settled');
  await operator.skip(60);
  const { getProducts } = await ask(
    '{ getProducts(query: {}) { status productCharacteristic { name value } relatedParty { id role } } }',
  );
  expect(getProducts).toHaveLength(2);
  expect(getProducts[1]).toMatchObject({
    status: 'active',
    productCharacteristic: expect.arrayContaining([
      { name: 'tariffProductOfferingId', value: 'TARVO_BASIC' },
    ]),
  });
});
