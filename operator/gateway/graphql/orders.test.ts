/*
 * Plays customers who order tariffs, packs and SIM cards through the GraphQL interface, and checks
 * the effect on their lines over time. logIn returns helpers bound to one customer's number,
 * through which a test places orders and reads back the line and its orders. Time moves only
 * through operator.skip, which counts in seconds, so a test can look at an order before, during
 * and after its work. Payments go through pay, which plays the payment page.
 */
import { type Payment, type TestOperator, startForTest } from '../../testing';

let operator: TestOperator;
/**
 * Shared by all helpers and replaced at each login. Helpers from an earlier logIn would then ask
 * as the newer customer, so a test has to finish with one customer before it logs in the next.
 */
let ask: Awaited<ReturnType<TestOperator['logInToAsk']>>;
// Each test gets an operator of its own, because orders and skipped time would otherwise carry
// over into the next one.
beforeEach(async () => {
  operator = await startForTest();
});
afterEach(() => operator.close());

/**
 * One suffix yields both ids of a customer: '00301' gives the number 420609100301 and the billing
 * account 2000301. For a customer missing here both come out unusable, and the test must pass its
 * own through the second argument of order.
 */
const accounts: Record<string, string> = {
  'tereza.lipova': '00301',
  'lucie.hruskova': '00303',
  'hana.vrbova': '00401',
  'jana.malinova': '00101',
};

/** Logs in, and makes orders about the first line of that customer. */
async function logIn(name: string) {
  ask = await operator.logInToAsk(`${name}@example.com`);
  const number = `4206091${accounts[name]}`;
  const billingAccount = { id: `20${accounts[name]}`, role: 'billingAccount' };

  // The second argument is spread last, so a relatedParty or productOrderItem in it replaces the
  // default whole, and the items passed first are then ignored.
  const order = async (items: object[], more: object = {}) =>
    (
      await ask(
        `mutation($order: TMF622ProductOrderExtended_CreateInput!) {
          createProductOrder(productOrderCreate: $order) {
            state requestedStartDate payment { id href }
            externalIdentifier { id externalIdentifierType }
          }
        }`,
        {
          order: {
            relatedParty: [billingAccount],
            productOrderItem: [
              {
                id: 1,
                action: 'noChange',
                product: { relatedParty: [{ id: number, role: 'subscriber' }] },
                productOrderItem: items,
              },
            ],
            ...more,
          },
        },
      )
    ).createProductOrder;

  const line = async () => {
    const { getProducts } = await ask(
      `query($id: String) {
        getProducts(query: { relatedParty: { role: "subscriber", id: $id } }) {
          status
          productCharacteristic { name value }
          product { status productOffering { id } productCharacteristic { id value } }
        }
      }`,
      { id: number },
    );
    // Only the first product is read. The tariff comes from a characteristic of the line, while
    // parts lists the offerings of the products below it, where add-ons show up.
    const { status, productCharacteristic, product } = getProducts[0];
    return {
      status,
      tariff: productCharacteristic.find(
        ({ name: fact }: { name: string }) => fact === 'tariffProductOfferingId',
      ).value,
      parts: product.map((part: { productOffering: { id: string } }) => part.productOffering.id),
    };
  };

  // Without a status the query returns orders in every state.
  const orders = async (status?: string[]) => {
    const { getSubscriberOrders } = await ask(
      `query($id: String!, $status: [String!]) {
        getSubscriberOrders(serviceNumber: $id, status: $status) {
          state category { name }
          productOrderItem { productOrderItem { product { productCharacteristic { name value } } } }
        }
      }`,
      { id: number, status },
    );
    return getSubscriberOrders as {
      state: string;
      category: { name: string }[];
      productOrderItem: {
        productOrderItem: {
          product: { productCharacteristic: { name: string; value: string }[] };
        }[];
      }[];
    }[];
  };
  return { number, billingAccount, order, line, orders };
}

const add = (id: string, more = {}) => ({ id: 2, action: 'add', productOffering: { id }, ...more });
/**
 * Only the action matters to the order; with an add beside it, the pair is a change of tariff, and
 * alone it is a cancellation.
 */
const remove = { id: 3, action: 'delete', product: { id: 'tariff' } };
const names = (order?: { category: { name: string }[] }) => order?.category.map(({ name }) => name);

/**
 * Reads ask at the time of the call, so it pays as whoever logged in last.
 */
const pay = (payment: Payment, ...how: [result?: string, changes?: object]) =>
  operator.pay(ask, payment, ...how);

test('a dearer tariff is acknowledged, comes in progress and then holds', async () => {
  const { order, line, orders } = await logIn('tereza.lipova');
  expect(await order([add('TARVO_PREMIUM'), remove])).toMatchObject({ state: 'acknowledged' });
  expect(names((await orders(['acknowledged']))[0])).toEqual(['tariff-migration-up']);
  // The dearer tariff moves on within seconds: after 6 it is in progress with the old tariff still
  // in force, and after 16 in all it is complete.
  await operator.skip(6);
  expect((await orders())[0]?.state).toBe('inProgress');
  expect((await line()).tariff).toBe('TARVO_SUPER');
  await operator.skip(10);
  expect((await orders())[0]?.state).toBe('completed');
  expect((await line()).tariff).toBe('TARVO_PREMIUM');
});

test('a cheaper tariff waits for the next payment, and calls a suspension off', async () => {
  const { order, line } = await logIn('tereza.lipova');
  // This suspension would stop the line at the end of the paid period. The tariff change that
  // follows must cancel it, which the active status below proves.
  await order([remove]);
  await order([add('TARVO_BASIC'), remove]);
  await operator.skip(60);
  expect((await line()).tariff).toBe('TARVO_SUPER');
  // Thirteen days, enough to pass the next payment of this customer. The minute before showed that
  // the cheaper tariff does not come early.
  await operator.skip(13 * 24 * 60 * 60);
  expect(await line()).toMatchObject({ status: 'active', tariff: 'TARVO_BASIC' });
});

test('a cancellation waits for the end of what is paid, and calls a cheaper tariff off', async () => {
  const { order, line, orders } = await logIn('tereza.lipova');
  const cheaper = await order([add('TARVO_BASIC'), remove]);
  // A change that waits carries its future start, whereas an order without one would report the
  // time it was placed.
  expect(Date.parse(cheaper.requestedStartDate)).toBeGreaterThan(Date.now());
  // The category makes the cancellation a move to another operator, which is why a code of 14
  // digits comes back with it.
  const left = await order([remove], { category: [{ name: 'portout' }] });
  expect(left.externalIdentifier).toEqual([
    { id: expect.stringMatching(/^\d{14}$/), externalIdentifierType: 'portoutCode' },
  ]);
  await operator.skip(60);
  // One cancellation leaves two acknowledged orders, and the one for the cheaper tariff is no
  // longer among them.
  expect((await orders(['acknowledged'])).map(names)).toEqual([['portout'], ['tariff-suspend']]);
  expect(await line()).toMatchObject({ status: 'active', tariff: 'TARVO_SUPER' });
  await operator.skip(13 * 24 * 60 * 60);
  expect(await line()).toMatchObject({ status: 'suspended', tariff: 'TARVO_SUPER' });
});

test('a renewal with another card waits for the payment, which only the payment page confirms', async () => {
  const { order, line } = await logIn('lucie.hruskova');
  // The category forces the payment page even where a saved card could have paid.
  const renew = () =>
    order([add('TARVO_BASIC')], { category: [{ name: 'replace-payment-method' }] });
  const [refused] = (await renew()).payment;
  expect(await pay(refused, 'refuse')).toBe('Error');
  // A refused payment is over: paying it afterwards fails, and a new order is needed.
  expect(await pay(refused)).toBe('Error');

  const { state, payment } = await renew();
  expect(state).toBe('paying');
  // A confirmation with a wrong signature changes nothing. The line is still suspended a minute
  // later, yet the payment stays open and can be settled properly below.
  expect(await pay(payment[0], 'pay', { signature: 'made-up' })).toBe('Error');
  await operator.skip(60);
  expect((await line()).status).toBe('suspended');
  expect(await pay(payment[0])).toBe('Settled');
  await operator.skip(60);
  expect(await line()).toMatchObject({ status: 'active', tariff: 'TARVO_BASIC' });
});

test('a charge that nobody settles goes back to the card, and buys nothing afterwards', async () => {
  const { order, orders } = await logIn('lucie.hruskova');
  const { payment } = await order([add('TARVO_BASIC')], {
    category: [{ name: 'replace-payment-method' }],
  });
  // The card is charged here, but the confirmation never settles the payment, so the order is left
  // waiting.
  await pay(payment[0], 'pay', { signature: 'lost' });
  // After 61 minutes the wait has run out and the order is cancelled. A late payment must then
  // fail, or it would renew the line after all.
  await operator.skip(61 * 60);
  expect(await orders(['cancelled'])).toHaveLength(1);
  expect(await pay(payment[0])).toBe('Error');
});

test('an add-on paid by the saved card joins the subscription', async () => {
  const { order, line } = await logIn('hana.vrbova');
  const characteristic = [{ name: 'noOfInstances', value: '3' }];
  const { state, payment } = await order([add('DASCOUNTTARVO01', { characteristic })]);
  // The empty payment list shows that the saved card was used and the client has no page to open.
  expect([state, payment]).toEqual(['acknowledged', []]);
  await operator.skip(60);
  expect((await line()).parts).toContain('DASCOUNTTARVO01');

  // The line of this second customer is suspended, and a pack, unlike a tariff, cannot be bought
  // for it.
  const stopped = await logIn('lucie.hruskova');
  await expect(stopped.order([add('DASCOUNTTARVO01')])).rejects.toThrow('lines that run');
});

test('a new SIM card is ordered, delivered and put in place of a blocked one', async () => {
  const { order, orders, number, billingAccount } = await logIn('tereza.lipova');
  const change = (values: Record<string, string>) => ({
    id: 2,
    action: 'modify',
    product: {
      productCharacteristic: Object.entries(values).map(([name, value]) => ({ name, value })),
    },
  });
  // Reads the serial number of the card now in use, to tell ordering a card from activating it.
  const iccid = async () =>
    (
      await ask(
        `query($id: String) { getResource(msisdn: $id) {
          ... on SIMResource { networkProfile { iccid } }
        } }`,
        { id: number },
      )
    ).getResource[0].networkProfile.iccid;
  // The service asked about is the block itself, so 'active' means that the SIM card is blocked.
  const isBlocked = async () =>
    (
      await ask(
        `query($id: String) { postServiceQualification(query: { serviceQualification: {
          relatedParty: [{ id: $id, role: "subscriber" }]
          searchCriteria: { category: { name: "CAT_SIM_SUSPEND" } }
        } }) { serviceQualificationItem { service { id state } } } }`,
        { id: number },
      )
    ).postServiceQualification.serviceQualificationItem[0].service.state === 'active';

  await ask(
    `mutation($parties: [TMF641RelatedPartyInput!]) { createServiceOrder(serviceOrderCreate: {
      relatedParty: $parties
      serviceOrderItem: [{ action: modify, service: { id: "SERVICE_SIM_SUSPEND_LOST_STOLEN", state: active } }]
    }) { serviceOrderItem { id } } }`,
    { parties: [billingAccount, { id: number, role: 'subscriber' }] },
  );
  expect(await isBlocked()).toBe(true);

  const old = await iccid();
  await order([change({ simSwapScenario: 'CreateSimSwap', simSwapType: 'physicalSIM' })]);
  await operator.skip(20);
  const [ordered] = await orders(['completed']);
  // The customer learns the number of the new card from the completed order, and has to send it
  // back to activate the card.
  const serialNumber =
    ordered?.productOrderItem[0]?.productOrderItem[0]?.product.productCharacteristic.find(
      ({ name }) => name === 'simSwapSerialNumber',
    )?.value;
  // Delivery alone changes nothing: the old card stays in use until the swap is completed.
  expect(await iccid()).toBe(old);
  const complete = { simSwapScenario: 'CompleteSimSwap', serialNumber: 'another' };
  // A serial number other than that of the delivered card is turned down, and the right one still
  // works afterwards.
  await expect(order([change(complete)])).rejects.toThrow('no such SIM card');
  await order([change({ ...complete, serialNumber: serialNumber! })]);
  await operator.skip(20);
  expect(await iccid()).toBe(serialNumber);
  // Activating the new card also lifts the block that was put on the old one.
  expect(await isBlocked()).toBe(false);
});

test('orders reach only the lines and accounts of the caller', async () => {
  const { order, orders } = await logIn('jana.malinova');
  // The line is the caller's own here and only the account is foreign; the second case turns this
  // round, so each check is seen to work by itself.
  const foreign = [{ id: '2000202', role: 'billingAccount' }];
  await expect(order([remove], { relatedParty: foreign })).rejects.toThrow('billing account');
  await expect(
    order([], {
      productOrderItem: [
        {
          action: 'noChange',
          product: { relatedParty: [{ id: '420609100202', role: 'subscriber' }] },
          productOrderItem: [remove],
        },
      ],
    }),
  ).rejects.toThrow('no such service');
  // Neither failed attempt may leave an order behind.
  expect(await orders()).toEqual([]);
});

test('an employee can replace the card of the own line, and nothing that the company pays for', async () => {
  const { order } = await logIn('radek.benda');
  const orderOwn = (item: object) =>
    order([], {
      relatedParty: [{ id: '20060101', role: 'billingAccount' }],
      productOrderItem: [
        {
          action: 'noChange',
          product: { relatedParty: [{ id: '420609601005', role: 'subscriber' }] },
          productOrderItem: [item],
        },
      ],
    });
  // The employee reaches the line but not the company's billing account, so a cancellation fails
  // where a payer is required. The SIM change below succeeds with the same parties because
  // readOrder handles it before that point.
  await expect(orderOwn(remove)).rejects.toThrow('billing account');
  const productCharacteristic = [{ name: 'simSwapScenario', value: 'CreateSimSwap' }];
  await expect(
    orderOwn({ action: 'modify', product: { productCharacteristic } }),
  ).resolves.toHaveProperty('state', 'acknowledged');
});
