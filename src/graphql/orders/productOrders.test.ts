import { renderHook, waitFor } from '@testing-library/react-native';

import {
  answerOf,
  mutate,
  type RunningOperator,
  startOperator,
  wrapper,
} from '../testing/runningOperator';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { gql } from '../client/operation';
import { postQuery } from '../client/postQuery';
import { getCurrentTariff } from '../model/product';
import { useSubscription } from '../model/subscription/useSubscription';
import { useKRTVTarvo } from '../model/tvSubscription/useKRTVTarvo';
import { useDAVivadTariffIds } from '../products/digitalSubscriptionIds';
import { useCreateProductOrderAddOns } from './addOnOrder';
import { useCancelSubscription } from './cancelSubscription';
import { useCancelKRTVTarvoSubscription } from './cancelTvSubscription';
import { useCreateProductOrder } from './cartOrder';
import { useChangeProduct } from './changeProduct';
import { useRenewSubscription } from './renewSubscription';
import { useSubscriberOrdersQuery } from './subscriberOrders';
import { useSuspendProduct } from './suspendProduct';

let operator: RunningOperator;
beforeAll(async () => {
  operator = await startOperator();
});
afterAll(() => operator.stop());
beforeEach(() => operator.reset());

/** What the modals of the subscription read before they send an order. */
async function readIds() {
  const { product, baNumber, serviceNumber } = await answerOf(useDAVivadTariffIds);
  const tariff = getCurrentTariff(product);
  const root = product?.product?.find(({ productOffering }) => productOffering?.id === 'PRGSMSUB');
  return {
    line: { baNumber, serviceNumber, level1ProductInstanceID: root?.id ?? '' },
    present: {
      deleteL2ProductId: tariff?.id ?? '',
      deleteL2ProductOfferingId: tariff?.productOffering?.id ?? '',
    },
  };
}

type Ids = Awaited<ReturnType<typeof readIds>>;
type Case = [string, string, (ids: Ids) => Promise<{ createProductOrder: unknown }>, object];

const changeTo =
  (newProductOfferingId: string) =>
  ({ line, present }: Ids) =>
    mutate(useChangeProduct, { ...line, ...present, newProductOfferingId });

const requestedStartDate = expect.stringMatching(/^\d{4}-\d\d-\d\d/);

test.each<Case>([
  ['a dearer tariff', 'tierUpQueued', changeTo('TARVO_PREMIUM'), { requestedStartDate }],
  ['a cheaper tariff', 'tierDown', changeTo('TARVO_BASIC'), { requestedStartDate }],
  [
    'a suspension',
    'suspendedOrdered',
    ({ line, present }) => mutate(useSuspendProduct, { ...line, ...present }),
    { requestedStartDate },
  ],
  [
    'a cancellation',
    'cancelRaised',
    ({ line, present }) => mutate(useCancelSubscription, { ...line, ...present }),
    {
      requestedStartDate,
      externalIdentifier: [
        { id: expect.stringMatching(/^\d{14}$/), externalIdentifierType: 'portoutCode' },
      ],
    },
  ],
  [
    'a renewal',
    'renewProcessing',
    ({ line }) => mutate(useRenewSubscription, { ...line, addProductOfferingId: 'TARVO_SUPER' }),
    { state: 'acknowledged', payment: [] },
  ],
])('an order of %s makes the subscription %s', async (_, status, order, answer) => {
  await operator.logIn('tereza.lipova@example.com');
  const ids = await readIds();
  const { result } = renderHook(() => useSubscription(), { wrapper });
  await waitFor(() => expect(result.current.subscriptionData?.status).toBe('active'));
  expect((await order(ids)).createProductOrder).toMatchObject(answer);
  await waitFor(() => expect(result.current.subscriptionData?.status).toBe(status));
});

test('an order that fails changes nothing and is logged', async () => {
  const warn = jest.spyOn(LoggerManager, 'warn').mockImplementation();
  await operator.logIn('tereza.lipova@example.com');
  const ids = await readIds();
  await expect(changeTo('NONE')(ids)).rejects.toThrow('There is no such offering.');
  expect(warn).toHaveBeenLastCalledWith('changeProduct', 'Mutation API Error', expect.any(Error));
  expect((await answerOf(() => useSubscription())).subscriptionData?.status).toBe('active');
  warn.mockRestore();
});

test('an add-on is ordered by the piece, and paid by another card if wanted', async () => {
  await operator.logIn('tereza.lipova@example.com');
  const { line } = await readIds();
  const order = { ...line, newProductOfferingId: 'DASCOUNTTARVO01', noOfInstances: '3' };
  const paid = await mutate(useCreateProductOrderAddOns, order);
  expect(paid.createProductOrder).toMatchObject({ state: 'acknowledged', payment: [] });
  const { data } = await answerOf(() => useSubscriberOrdersQuery(line.serviceNumber));
  expect(data?.subscriberOrders?.[0]).toMatchObject({
    category: [{ name: 'addon' }],
    productOrderItem: [
      {
        productOrderItem: [
          { product: { productCharacteristic: [{ name: 'noOfInstances', value: '3' }] } },
        ],
      },
    ],
  });

  const unpaid = await mutate(useCreateProductOrderAddOns, { ...order, isReplacement: true });
  expect(unpaid.createProductOrder).toMatchObject({
    state: 'paying',
    payment: [{ id: expect.any(String), href: expect.stringContaining('http') }],
  });
});

test('a cart becomes an order, which stands for the TV until there is one', async () => {
  const CREATE_CART = gql<{ createCart: { id: string } }, object>`
    mutation {
      createCart(
        shoppingCartCreate: {
          cartItem: [
            {
              productOffering: { id: "PRKRTV" }
              cartItem: [{ action: add, productOffering: { id: "KRTV_PLUS" } }]
            }
          ]
        }
      ) {
        id
      }
    }
  `;
  await operator.logIn('tereza.lipova@example.com');
  const { createCart } = await postQuery(CREATE_CART, {});
  const order = { cartId: createCart.id, baNumber: '2000301' };
  const paying = await mutate(useCreateProductOrder, { ...order, isReplacement: true });
  expect(paying.createProductOrder).toMatchObject({ state: 'paying', payment: [{}] });
  const { createProductOrder } = await mutate(useCreateProductOrder, order);
  expect(createProductOrder).toMatchObject({ state: 'acknowledged', payment: [] });
  const { products } = await answerOf(() => useKRTVTarvo());
  expect(products).toMatchObject([
    { serviceNumber: '', productInfo: { status: 'KRTV_TARVO_WAITING_FOR_ACTIVATION' } },
  ]);
});

test('a TV subscription is cancelled on its own', async () => {
  await operator.logIn('hana.vrbova@example.com');
  const { result } = renderHook(() => useKRTVTarvo(), { wrapper });
  const status = () => result.current.products[0]?.productInfo.status;
  await waitFor(() => expect(status()).toBe('KRTV_TARVO_ACTIVE'));
  const { createProductOrder } = await mutate(useCancelKRTVTarvoSubscription, {
    baNumber: '2000401',
    serviceNumber: '80100402',
    productOfferingID: 'PRKRTV',
    level1ProductInstanceID: '80100402-1',
  });
  expect(createProductOrder?.category).toEqual([{ name: 'tariff-suspend' }]);
  await waitFor(() => expect(status()).toBe('KRTV_TARVO_CANCEL_RAISED'));
  expect((await answerOf(() => useSubscription())).subscriptionData?.status).toBe('active');
});
