/*
 * Checks the records made from TV products and from TV orders. The small builders `tv` and `order`
 * make the input, and `read` sends it through `combineResults` and then `mapKRTVTarvoProducts`, so
 * a test states only what it varies. The clock is fixed, because whether a repayment still counts
 * depends on the time.
 */
import { nowConfig } from '@/core/language/clock';
import { dayjs } from '@/packages/foundation/services/dateLibrary';
import type { TMF637ProductStatusType } from '../../generated/schema';
import { answer } from '../../testing/answer';
import { combineResults } from './combineResults';
import { mapKRTVTarvoOrders, mapKRTVTarvoProducts, type Order } from './records';

const digisub = {
  id: 'BA',
  accountType: 'PRE',
  accountCharacteristics: [{ name: 'isDigisub', value: 'true' }],
};

/**
 * An empty number leaves out the related party and empties the name of the offering, so the name
 * has to come from `tariffProductOfferingName`.
 */
const tv = (serviceNumber: string, status: TMF637ProductStatusType) => ({
  status,
  relatedParty: serviceNumber ? [{ role: 'subscriber', id: serviceNumber }] : [],
  productCharacteristic: [
    { name: 'subscriptionType', value: 'KrtvSubscription' },
    { name: 'tariffProductOfferingId', value: 'TV' },
    { name: 'tariffProductOfferingName', value: 'Korimo TV' },
  ],
  product: [
    {
      productOffering: { id: 'TV', name: serviceNumber && 'TV Plus' },
      productCharacteristic: [
        { id: 'contentData:contentData:DT_CONTENT_DATA.title.sub', value: '120' },
      ],
    },
  ],
});

const order = (state: Order['state'], categories: string[], serviceNumber?: string) =>
  answer<Order>({
    state,
    category: categories.map((name) => ({ name })),
    productOrderItem: [{ product: { relatedParty: [{ role: 'subscriber', id: serviceNumber }] } }],
  });

/**
 * Payments are known for 801 alone, and its charge is always being retried, while device counts
 * exist for 801 and 802. Without `value` there is no amount and so no price.
 */
const read = ({
  products = [tv('801', 'active')],
  orders = [],
  repaid,
  value,
}: {
  products?: ReturnType<typeof tv>[];
  orders?: Order[];
  repaid?: string;
  value?: string;
}) =>
  mapKRTVTarvoProducts(
    combineResults(
      answer({
        products,
        orders,
        instructions: [
          {
            serviceNumber: '801',
            paymentInstruction: {
              details: { authorisedAmount: { value } },
              parts: { schedule: { status: 'Retrying', nextRunDate: { date: '2024-06-01' } } },
            },
          },
        ],
        devicesCount: new Map([
          ['801', 3],
          ['802', 2],
        ]),
        repayments: repaid ? [{ serviceNumber: '801', dateTime: repaid }] : [],
      }),
    ),
    digisub,
  );

// Noon is the moment from which the repayment times further down are measured.
beforeAll(() => {
  nowConfig.mockNow = dayjs('2024-05-01T12:00:00');
});
afterAll(() => {
  delete nowConfig.mockNow;
});

// The amount of 149.01 is rounded up to 150, and a retried charge without a repayment shows as
// failed.
it('says all that is known of a TV subscription', () => {
  expect(read({ value: '149.01' })).toEqual([
    {
      baNumber: 'BA',
      serviceNumber: '801',
      productGroup: 'KrtvSubscription',
      productType: 'DIGISUB',
      productInfo: {
        status: 'KRTV_TARVO_ACTIVE',
        productName: 'TV Plus',
        channels: '120',
        connectedDevices: 3,
      },
      billingInfo: {
        status: 'KRTV_TARVO_PAYMENT_FAILED',
        suspendedDate: undefined,
        nextPaymentPrice: 150,
        renewalDate: '2024-06-01',
      },
    },
  ]);
});

// The map holds 2 devices for 802, but no payment entry exists for it, so the count is not passed
// on and 0 is shown.
it('counts devices only once the payments are known, and lists services without a number', () => {
  expect(read({ products: [tv('802', 'active'), tv('', 'active')] })).toMatchObject([
    {
      serviceNumber: '802',
      productInfo: { connectedDevices: 0 },
      billingInfo: { status: undefined },
    },
    { serviceNumber: '-1', productInfo: { productName: 'Korimo TV' } },
  ]);
});

// A suspension order counts only while it is pending and for the same number: the one for 802 is
// filtered out, and the completed one no longer changes the status.
it.each<[TMF637ProductStatusType, Order[], string | undefined]>([
  ['pendingActive', [], 'KRTV_TARVO_WAITING_FOR_ACTIVATION'],
  ['suspended', [], undefined],
  ['active', [order('acknowledged', ['tariff-suspend'], '801')], 'KRTV_TARVO_CANCEL_RAISED'],
  ['active', [order('acknowledged', ['tariff-suspend'], '802')], 'KRTV_TARVO_ACTIVE'],
  ['active', [order('completed', ['tariff-suspend'], '801')], 'KRTV_TARVO_ACTIVE'],
])('shows a product that is %s with orders %j as %s', (status, orders, shown) => {
  const [record] = read({ products: [tv('801', status)], orders });
  expect(record?.productInfo.status).toBe(shown);
});

// At 12:00:00 the first payment is 30 minutes and 59 seconds old and still counts as in progress.
// The second is exactly 31 minutes old and does not.
it.each([
  ['2024-05-01T11:29:01', 'KRTV_TARVO_PAYMENT_IN_PROGRESS'],
  ['2024-05-01T11:29:00', 'KRTV_TARVO_PAYMENT_FAILED'],
])('takes a payment made at %s for %s', (repaid, status) => {
  expect(read({ repaid })[0]?.billingInfo).toMatchObject({ status, nextPaymentPrice: undefined });
});

// Only the first order gives a record: the second is not for a TV, and the third is completed. The
// number is an empty string here, not the '-1' of a product without one.
it('stands in for a TV that is only ordered', () => {
  const orders = [
    order('inProgress', ['root-new', 'tv']),
    order('inProgress', ['root-new', 'mobile']),
    order('completed', ['root-new', 'tv']),
  ];
  expect(mapKRTVTarvoOrders(orders, digisub)).toEqual([
    {
      baNumber: 'BA',
      serviceNumber: '',
      productGroup: 'KrtvSubscription',
      productType: 'DIGISUB',
      productInfo: { status: 'KRTV_TARVO_WAITING_FOR_ACTIVATION' },
      billingInfo: {},
    },
  ]);
});
