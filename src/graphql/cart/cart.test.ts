import { renderHook, waitFor } from '@testing-library/react-native';

import {
  answerOf,
  mutate,
  type RunningOperator,
  startOperator,
  stateOf,
  wrapper,
} from '../testing/runningOperator';
import { FeatureFlagEnum } from '@/core/flags/featureFlags';
import { isFeatureAllowed } from '@/core/flags/isFeatureAllowed';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { gql } from '../client/operation';
import { postQuery } from '../client/postQuery';
import { queryClient } from '../client/queryClient';
import { answer } from '../testing/answer';
import { type Cart, useCartQuery } from './cart';
import { selectCartErrorCode, validateCartError } from './cartError';
import { selectCartRecap } from './cartRecap';
import { termsOf } from './cartTerms';
import { itemPath } from './itemPath';
import { useUpdateCartCharacteristics } from './updateCharacteristics';
import { useUpdateCartDeliveryInstructions } from './updateDelivery';
import { useUpdateCartRelatedParty } from './updateRelatedParty';
import { useUpdateCartResidencyRelatedParty } from './updateResidence';
import { useUpdateCartWithSimType } from './updateSimType';
import { useUpdateCartItem } from './updateTariff';

jest.mock('@/core/flags/isFeatureAllowed', () => ({ isFeatureAllowed: jest.fn() }));

const setFlags = (...flags: string[]) =>
  jest.mocked(isFeatureAllowed).mockImplementation((flag) => flags.includes(flag));

let operator: RunningOperator;
beforeAll(async () => {
  operator = await startOperator();
  await operator.logIn('tereza.lipova@example.com');
});
afterAll(() => operator.stop());

const CREATE_CART = gql<{ createCart: { id: string } }, object>`
  mutation {
    createCart(
      shoppingCartCreate: {
        cartItem: [
          {
            id: "root"
            productOffering: { id: "PRGSMSUB" }
            cartItem: [
              { id: "tariff", action: add, productOffering: { id: "TARVO_BASIC" } }
              { id: "sim", action: add, productOffering: { id: "SIM128N1ON2V2LTE" } }
            ]
          }
        ]
      }
    ) {
      id
    }
  }
`;

let cartId: string;
const warn = jest.spyOn(LoggerManager, 'warn');
beforeEach(async () => {
  setFlags();
  warn.mockReset();
  cartId = (await postQuery(CREATE_CART, {})).createCart.id;
});

const readCart = async () => (await answerOf(() => useCartQuery(cartId))).data?.cart;

/** As the services have it, and not as the app remembers it. */
const readAnew = () => {
  queryClient.clear();
  return readCart();
};

const tariff = { firstLevelProductId: 'root', secondLevelProductId: 'tariff' };
const address = {
  city: 'Brno',
  postcode: '602 00',
  streetName: 'Dlouhá',
  streetNr: '7',
  streetNrLast: '2',
};
const payers = { customerAccountNumber: '1000301', billingAccountNumber: '2000301', phone: '777' };

test('a cart is read by either operation, and not at all without its id', async () => {
  const cart = await readCart();
  expect(cart?.cartItem?.[0]?.cartItem).toMatchObject([
    { id: 'tariff', productOffering: { name: 'Korimo Tarvo Basic' } },
    { id: 'sim' },
  ]);
  setFlags(FeatureFlagEnum.EPC_9240_NEW_GET_CART);
  expect(await readAnew()).toMatchObject({ id: cartId, cartItem: cart?.cartItem });
  expect(stateOf(() => useCartQuery())).toMatchObject({ isIdle: true });
});

type Change = () => Promise<unknown>;

test.each<[string, Change, object]>([
  [
    'another tariff',
    () =>
      mutate(useUpdateCartItem, {
        cartId,
        ...tariff,
        productID: 'TARVO_PREMIUM',
        productPrice: 649,
      }),
    { cartItem: [{ cartItem: [{ productOffering: { id: 'TARVO_PREMIUM' } }, { id: 'sim' }] }] },
  ],
  [
    'the number to be moved here',
    () =>
      mutate(useUpdateCartCharacteristics, {
        id: cartId,
        itemId: 'root',
        cartItem: { id: 'root', characteristic: [{ name: 'portInCode', value: '1234' }] },
      }),
    { cartItem: [{ characteristic: [{ name: 'portInCode', value: '1234' }] }] },
  ],
  [
    'the delivery and who pays',
    () =>
      mutate(useUpdateCartDeliveryInstructions, {
        cartId,
        ...address,
        deliveryType: 'Courier',
        familyName: 'Lipová',
        givenName: 'Tereza',
        phone: '777',
        baNumber: '2000301',
        owningAccountId: '1000301',
      }),
    {
      selectedDeliveryInstruction: {
        type: 'Courier',
        geographicSite: { place: [address] },
        relatedParty: { familyName: 'Lipová' },
      },
      relatedParty: [
        { id: '2000301', role: 'billingAccount' },
        { id: '1000301', role: 'owningAccount', contact: [{ phoneNumber: '777' }] },
      ],
    },
  ],
])('a change of %s shows wherever the cart is read', async (_, change, expected) => {
  const { result } = renderHook(() => useCartQuery(cartId), { wrapper });
  await waitFor(() => expect(result.current.isSuccess).toBe(true));
  expect(result.current.data?.cart).not.toMatchObject(expected);
  await change();
  await waitFor(() => expect(result.current.data?.cart).toMatchObject(expected));
  expect(await readAnew()).toMatchObject(expected);
});

test.each([
  ['TakeAway', [], ['eSIM (virtual)', 'QR code online']],
  ['TakeAway', [FeatureFlagEnum.EPC_9301_PIN_LESS_ESIM], ['PIN-less eSIM', 'QR code online']],
  ['Courier', [FeatureFlagEnum.EPC_9301_PIN_LESS_ESIM], ['uSIM Trio']],
])('a SIM that comes by %s with the flags %j is %j', async (deliveryType, flags, values) => {
  setFlags(...flags);
  const sim = { firstLevelProductId: 'root', secondLevelProductId: 'sim' };
  await mutate(useUpdateCartWithSimType, { cartId, ...sim, deliveryType });
  const cart = await readCart();
  const item = cart?.cartItem?.[0]?.cartItem?.[1];
  expect(item?.characteristic?.map(({ value }) => value)).toEqual(values);
  expect(cart?.selectedDeliveryInstruction?.type).toBe(deliveryType);
});

test.each<[string, Change, object]>([
  [
    'who pays',
    () => mutate(useUpdateCartRelatedParty, { cartId, ...payers }),
    [{ id: '1000301', contact: [{ phoneNumber: '777' }] }, { id: '2000301' }],
  ],
  [
    'where the customer lives',
    () =>
      mutate(useUpdateCartResidencyRelatedParty, { cartId, ...payers, ...address, country: 'CZ' }),
    [
      {
        id: '1000301',
        contact: [
          { phoneNumber: '777' },
          { place: [{ ...address, country: 'CZ', note: [{ text: expect.any(String) }] }] },
        ],
      },
      { id: '2000301' },
    ],
  ],
])('%s is kept by the services alone', async (_, change, relatedParty) => {
  const before = await readCart();
  await change();
  expect(await readCart()).toBe(before);
  expect(await readAnew()).toMatchObject({ relatedParty });
});

test('a change that the services refuse fails and leaves the cart as it was', async () => {
  const before = await readCart();
  const onSuccess = jest.fn();
  const order = { cartId, ...tariff, productID: 'NONE', productPrice: 1 };
  await expect(mutate(() => useUpdateCartItem(onSuccess), order)).rejects.toThrow(
    'Cart action error no. E101',
  );
  expect(await readCart()).toMatchObject({ cartItem: before?.cartItem });
  expect(onSuccess).not.toHaveBeenCalled();
  expect(warn).toHaveBeenLastCalledWith('ApiError:', 'Update card Error', expect.any(Error));

  const onError = jest.fn();
  const item = { id: 'none', itemId: 'none', cartItem: {} };
  await expect(
    mutate(() => useUpdateCartCharacteristics(onSuccess, onError), item),
  ).rejects.toThrow();
  expect(onError).toHaveBeenCalledTimes(1);
});

test('a wrong promotion code is no failure', async () => {
  const onSuccess = jest.fn();
  await mutate(() => useUpdateCartCharacteristics(onSuccess), {
    id: cartId,
    itemId: 'root',
    cartItem: { id: 'root', product: { promotion: [{ id: 'LETO2024' }] } },
  });
  expect(onSuccess).toHaveBeenCalledWith();
  expect(selectCartErrorCode(await readCart())).toEqual({
    errorCode: 'E122',
    isPromoCodeError: true,
    isGeneralCartError: false,
  });
});

test.each([
  [undefined, false],
  [[], false],
  [[{ errorItems: null }, { errorItems: [{ code: null }, { code: 'E116' }] }], true],
  [[{ errorItems: [{ code: 'E117' }] }], false],
  [[{ errorItems: [{ code: 'E125' }] }], false],
  [[{ errorItems: [{ code: 'E126' }] }], true],
  [[{ errorItems: [] }, { errorItems: [{ code: 'E126' }] }], false],
])('a cart with the errors %j fails a change: %s', (qualificationData, isFailure) => {
  const validate = () => validateCartError({ qualificationData } as Cart);
  if (isFailure) expect(validate).toThrow('Cart action error no. E1');
  else expect(validate).not.toThrow();
});

test('an id cannot leave its place in a path', () => {
  expect(itemPath('a', 'b')).toBe("cartItem[?(@.id == 'a')].cartItem[?(@.id == 'b')]");
  expect(itemPath("x' || 'x")).toBe("cartItem[?(@.id == 'x\\' || \\'x')]");
});

describe('of a cart whose parts are listed the other way round', () => {
  const price = (priceType: string, value: number) => ({
    priceType,
    price: { taxIncludedAmount: { value } },
  });
  const cartOf = (tariff: string, discounted: number) =>
    answer<Cart>({
      cartItem: [
        {
          productOffering: { id: 'PRGSMSUB' },
          characteristic: [{ name: 'portInDate', value: '2026-12-30' }, { name: 'portInCode' }],
          cartItem: [
            {
              action: 'add',
              productOffering: { id: tariff, name: tariff },
              itemTotalPrice: [price('Recurring', 449), price('DiscountedPrice', discounted)],
            },
            { action: 'add', productOffering: { id: 'SIM128N1ON2V2LTE' } },
          ],
        },
        { product: { promotion: [{ id: 'KORIMO10' }] }, cartItem: [] },
      ],
    });
  const upsideDown = <Value>(value: Value): Value =>
    JSON.parse(JSON.stringify(value), (_, part) => (Array.isArray(part) ? part.reverse() : part));
  const turned = upsideDown(cartOf('SUPER', 324));

  it('the terms are the same, and others for anything else', () => {
    expect(termsOf(turned)).toBe(termsOf(cartOf('SUPER', 324)));
    expect(termsOf(turned)).not.toBe(termsOf(cartOf('SUPER', 360)));
    expect(termsOf(turned)).not.toBe(termsOf(cartOf('BASIC', 324)));
  });

  it('the recap finds everything', () => {
    expect(selectCartRecap(turned)).toEqual(selectCartRecap(cartOf('SUPER', 324)));
    expect(selectCartRecap(turned)).toMatchObject({
      chosenProductName: 'SUPER',
      chosenProductPrice: 324,
      promotionId: 'KORIMO10',
    });
  });
});
