/*
 * Checks the view of a digital subscription one field at a time. Small builders make orders,
 * prices and products in the nested shape of the sources, and map lays them over a fixed pair of
 * numbers before calling the mapper. The clock stands still at noon on 1 May 2024, because the
 * payment statuses depend on how long ago something happened.
 */
import { nowConfig } from '@/core/language/clock';
import { dayjs } from '@/packages/foundation/services/dateLibrary';
import type { Product } from '../../products/products';
import type { TMF622ProductOrderStateType } from '../../schema/enumerations';
import { answer, type Partly } from '../../testing/answer';
import { mapDigitalSubscription, type SubscriptionSources } from './mapDigitalSubscription';

type Sources = Partly<SubscriptionSources>;
type Part = NonNullable<Product['product']>[number];

const numbers = { baNumber: '2000301', serviceNumber: '420609100301' };
/**
 * The sources are spread last, so a test could also replace the two numbers.
 */
const map = (sources: Sources) => mapDigitalSubscription(answer({ ...numbers, ...sources }));

const order = (state: TMF622ProductOrderStateType, ...categories: string[]) => ({
  state,
  category: categories.map((name) => ({ name })),
});

const price = (priceType: string, value: number) => ({
  priceType,
  price: { taxIncludedAmount: { value } },
});

const characteristics = (values: Record<string, string>) =>
  Object.entries(values).map(([name, value]) => ({ name, value }));

/**
 * The id SUPER appears twice on purpose: as the characteristic by which the offer is looked up,
 * and as the offering of the tariff itself. The tariff stands second, so it has to be found behind
 * another part. The argument is spread last and can override its status or offering.
 */
const subscription = (tariff: Partly<Part> = {}): Sources['products'] => [
  {
    productCharacteristic: characteristics({ tariffProductOfferingId: 'SUPER' }),
    product: [
      { productOffering: { id: 'PRGSMSUB' } },
      { status: 'active', productOffering: { id: 'SUPER', name: 'Super' }, ...tariff },
    ],
  },
];

// The time has no offset and is read as local time, like the payment times below, so the distance
// between them is the same in any time zone.
beforeAll(() => {
  nowConfig.mockNow = dayjs('2024-05-01T12:00:00');
});
afterAll(() => {
  // Removing the override, rather than setting another time, leaves no fixed clock behind.
  delete nowConfig.mockNow;
});

describe('the status', () => {
  // Dates left out still give the fromDate and toDate objects, with an undefined date inside.
  const charged = (status: string, from?: string, to?: string) => ({
    parts: { schedule: { status } },
    validityPeriod: { fromDate: { date: from }, toDate: { date: to } },
  });
  // The period starts and ends on different days, which makes a retry an ordinary failure; with
  // equal or missing dates the rows below expect the failure of a first attempt.
  const retrying = charged('Retrying', '2024-01-01', '2024-12-01');
  const paid = (time: string) => ({ paymentEstablishmentDT: `2024-05-01T${time}` });
  // Holds pending orders of four kinds at once, so that a row using it shows which status wins
  // over the others.
  const allOrders = {
    productOrder: [order('acknowledged', 'tariff-migration-down')],
    subscriberOrders: [
      order('acknowledged', 'tariff-rebuy'),
      order('acknowledged', 'tariff-migration-up'),
      order('acknowledged', 'tariff-suspend'),
    ],
  };
  const orders = (...subscriberOrders: ReturnType<typeof order>[]) => ({ subscriberOrders });

  // Noon minus 11:29:00 is 31 minutes, and the payment counts as failed; one second later it is 30
  // minutes 59 seconds, and the payment is still in progress. Payment states win over all the
  // orders, and a rebuy wins over the tariff changes and the suspension. A pending suspension
  // reads as cancelRaised only beside a completed port-out.
  it.each<[string | undefined, Sources]>([
    ['paymentFailed', { paymentInstruction: retrying, ...allOrders }],
    ['paymentFailed', { paymentInstruction: retrying, ...paid('11:29:00') }],
    ['paymentInProgress', { paymentInstruction: retrying, ...paid('11:29:01'), ...allOrders }],
    [
      'paymentFailedFirstAttempt',
      { paymentInstruction: charged('Retrying', '2024-05-01', '2024-05-01') },
    ],
    ['paymentFailedFirstAttempt', { paymentInstruction: charged('Retrying') }],
    ['renewProcessing', allOrders],
    ['tierUpQueued', orders(order('acknowledged', 'tariff-migration-up'))],
    ['tierUpProcessing', orders(order('inProgress', 'tariff-migration-up'))],
    ['tierDown', { productOrder: allOrders.productOrder }],
    [
      'cancelRaised',
      orders(order('acknowledged', 'tariff-suspend'), order('completed', 'portout')),
    ],
    ['suspendedOrdered', orders(order('inProgress', 'tariff-suspend'))],
    ['active', orders(order('completed', 'tariff-suspend'), order('acknowledged', 'portout'))],
    ['active', { paymentInstruction: charged('Terminating') }],
    ['suspended', { products: subscription({ status: 'suspended' }) }],
    ['other', { products: subscription({ status: 'pendingTerminate' }) }],
    [undefined, { products: subscription({ status: 'terminated' }) }],
  ])('is %s for %j', (status, sources) => {
    // The active subscription is only a default: rows about the tariff's own status bring their
    // own products, which replace it.
    expect(map({ products: subscription(), ...sources }).status).toBe(status);
  });
});

describe('the next payment', () => {
  // 149.01 becomes 150, which shows that amounts are rounded up and not to the nearest crown.
  const paymentInstruction = { details: { authorisedAmount: { value: '149.01' } } };
  // The two items before the priced one are there to be passed over. The deleted one has an empty
  // price list, which would be picked as the first list found if deleted items were not dropped;
  // the SIM has no list at all.
  const added = (value: number) => ({
    productOrderItem: [
      {
        productOrderItem: [
          { action: 'delete' as const, productOffering: { productOfferingPrice: [] } },
          { action: 'add' as const, productOffering: { name: 'SIM' } },
          {
            action: 'add' as const,
            productOffering: { productOfferingPrice: [price('Recurring', value)] },
          },
        ],
      },
    ],
  });
  const newMobile = { ...order('acknowledged', 'root-new', 'mobile'), ...added(398.5) };
  const newTv = { ...order('acknowledged', 'root-new', 'tv'), ...added(99) };

  // In the row for an ordered tariff the TV order comes first, yet 398.5 from the mobile order
  // gives 399 and not 99. The suspended tariff takes its discounted 299.5, rounded up to 300, over
  // the recurring 399.
  it.each<[string, number | undefined, Sources]>([
    ['what the card is charged', 150, { products: subscription() }],
    [
      'the present price of a suspended tariff',
      300,
      {
        products: subscription({
          status: 'suspended',
          productPrice: [price('Recurring', 399), price('DiscountedPrice', 299.5)],
        }),
      },
    ],
    ['the price of a tariff that is only ordered', 399, { productOrder: [newTv, newMobile] }],
    ['not that of a new TV', 150, { products: subscription(), productOrder: [newTv] }],
    ['not known when no amount is', undefined, { paymentInstruction: { details: {} } }],
  ])('is %s', (_, amount, sources) => {
    // The charge of 149.01 is present in each row unless the row replaces it, so the other amounts
    // prove that their source takes precedence.
    expect(map({ paymentInstruction, ...sources }).nextPaymentPrice).toBe(amount);
  });
});

it('offers a cheaper and a dearer tariff by what they cost now', () => {
  const offered = (id: string, ...prices: ReturnType<typeof price>[]) => ({
    productOffering: { id, productOfferingPrice: prices },
  });
  // The customer pays 500, and the offers are measured against that amount.
  const products = subscription({ productPrice: [price('Recurring', 500)] });
  // The same tariff is offered at 900. It must be left out by its id, or it would count as a
  // dearer one and turn tierUp true in the first check.
  const own = offered('SUPER', price('Recurring', 900));
  // Only the discount makes this one cheaper: 600 is above 500, but 400 is below.
  const discounted = offered('BASIC', price('Recurring', 600), price('DiscountedPrice', 400));
  const dearer = offered('PREMIUM', price('Recurring', 700));
  const eligibility = (sources: Sources) => map({ products, ...sources }).tariffChangeEligibility;

  expect(eligibility({ productQualification: [own, discounted] })).toEqual({
    tierDown: true,
    tierUp: false,
  });
  expect(eligibility({ productQualification: [own, dearer] })).toEqual({
    tierDown: false,
    tierUp: true,
  });
  // The same dearer offer no longer counts while a change to a higher tariff is in progress.
  expect(
    eligibility({
      productQualification: [dearer],
      subscriberOrders: [order('inProgress', 'tariff-migration-up')],
    }),
  ).toEqual({ tierDown: false, tierUp: false });
  // Without a list of offers the answer is undefined, which differs from false for both
  // directions.
  expect(eligibility({})).toBeUndefined();
});

describe('the speed', () => {
  // The id matches the tariffProductOfferingId of the test subscription; otherwise the offer would
  // not be taken for the customer's own.
  const described = (value: string) => ({
    productOffering: {
      id: 'SUPER',
      prodSpecCharValueUse: [
        {
          id: 'dataSpeedcap:dataSpeedcap:DT_SPEEDCAP.downloadSpeedDescription',
          productSpecCharacteristicValue: [{ value }],
        },
      ],
    },
  });

  // The offer's text goes first, then sub of the tariff. When sub holds just the label Rychlost,
  // the speed is taken from subBold, and with nothing at all the result is an empty string.
  it.each([
    [{ sub: '10 Mb/s' }, [described('20 Mb/s')], '20 Mb/s'],
    [{ sub: '10 Mb/s' }, [], '10 Mb/s'],
    [{ sub: 'Rychlost', subBold: '4 Mb/s' }, [], '4 Mb/s'],
    [{}, [], ''],
  ])('is read from %j and the offer', (values, productQualification, speed) => {
    const products = subscription({ productCharacteristic: characteristics(values) });
    expect(map({ products, productQualification }).speed).toBe(speed);
  });
});

it('names the ordered tariff until there is a product', () => {
  // Both the name and the subtitle derive from one argument, so a result shows which item it was
  // read from.
  const ordered = (name: string, type: string) => ({
    action: 'add' as const,
    productOffering: {
      name,
      prodSpecCharValueUse: [
        { id: 'ItemType', productSpecCharacteristicValue: [{ value: type }] },
        {
          id: 'contentData:contentData:DT_CONTENT_DATA.title.sub',
          productSpecCharacteristicValue: [{ value: `${name} sub` }],
        },
      ],
    },
  });
  const productOrder = [
    {
      ...order('acknowledged', 'root-new'),
      productOrderItem: [
        {
          productOrderItem: [ordered('SIM', 'CARD'), ordered('Basic', 'TYPE_FLEXI_BUNDLE_TARIFF')],
        },
      ],
    },
  ];
  // The two fields read different items: the name comes from the item recognised as a tariff, the
  // speed from the first added item, which here is the SIM.
  expect(map({ productOrder })).toMatchObject({ tariffName: 'Basic', tierDownSpeed: 'SIM sub' });
  // The order is still there, but an existing product takes over the name.
  expect(map({ products: subscription(), productOrder }).tariffName).toBe('Super');
  expect(map({})).toMatchObject({ ...numbers, tariffName: '', status: undefined });
});
