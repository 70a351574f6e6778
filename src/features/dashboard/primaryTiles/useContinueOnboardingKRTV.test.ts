/*
 * Runs the hook once for each case against the real store, with the login, the assets, the cart
 * and the orders faked, and compares the step and the onboarding flag that it leaves behind. Both
 * get known values before the hook is drawn, so a case in which the hook writes nothing shows up
 * as `UNTOUCHED` and false.
 */
import { setKRTVStep } from '@/core/store/slices/krtvPurchase';
import { setOnboardingComplete } from '@/core/store/slices/login';
import { store } from '@/core/store/store';
import { renderHookWithProviders } from '@/testing/render';
import { useContinueOnboardingKRTV } from './useContinueOnboardingKRTV';

interface Case {
  assets?: object[];
  orders?: object[];
  ordersLoad?: boolean;
  cart?: object;
  start?: boolean;
  isFocused?: boolean;
}

let mockCase: Case;
/**
 * One shared array, so that the faked selector returns the same reference each time. A new `[]`
 * per call would look like a change to a hook that compares references.
 */
const mockNone: never[] = [];

jest.mock('@/core/session/loginSelectors', () => ({
  ...jest.requireActual('@/core/session/loginSelectors'),
  selectIsLoggedIn: () => true,
}));
jest.mock('@/core/session/assetSelectors', () => ({
  ...jest.requireActual('@/core/session/assetSelectors'),
  selectProductAssets: () => mockCase.assets ?? mockNone,
  selectUserBillingAccountIdDigi: () => '2000001',
}));
jest.mock('@/graphql/cart/cart', () => ({
  useCartQuery: () => ({ isSuccess: Boolean(mockCase.cart), data: { cart: mockCase.cart } }),
}));
jest.mock('@/graphql/orders/billingAccountOrders', () => ({
  useBillingAccountOrders: () => ({
    isLoading: mockCase.ordersLoad,
    data: { productOrder: mockCase.orders },
  }),
}));

const root = (state: string, substate?: string) => [
  { state, substate, category: [{ name: 'root-new' }] },
];
/**
 * Lies outside the steps 0 to 2 that the hook can set, so it survives only if no step was written.
 */
const UNTOUCHED = 9;

test.each<[string, Case, number, boolean]>([
  ['a product', { assets: [{}], cart: {} }, UNTOUCHED, true],
  ['an order under way', { orders: root('inProgress'), cart: {} }, UNTOUCHED, true],
  ['orders that still load', { ordersLoad: true, cart: {} }, UNTOUCHED, false],
  ['a cart', { cart: {} }, 1, false],
  [
    'a cart with an address',
    { cart: { selectedDeliveryInstruction: { geographicSite: {} } } },
    2,
    false,
  ],
  ['nothing', {}, 0, false],
  ['nothing, about to buy', { start: true }, 1, false],
  ['an order that waits for its payment', { orders: root('paying', 'WaitForPayment') }, 0, false],
  ['an order being paid', { orders: root('paying') }, UNTOUCHED, false],
  ['a screen out of sight', { isFocused: false }, UNTOUCHED, false],
])('with %s', (_, given, step, isComplete) => {
  // Has to be set before the hook is drawn, because the mocks read it during rendering.
  mockCase = given;
  store.dispatch(setKRTVStep({ KRTVStep: UNTOUCHED }));
  store.dispatch(setOnboardingComplete(false));
  renderHookWithProviders(() => useContinueOnboardingKRTV(given.start), {
    isFocused: given.isFocused,
  });
  const { krtvPurchase, login } = store.getState();
  expect([krtvPurchase.KRTVStep, login.isOnboardingComplete]).toEqual([step, isComplete]);
});
