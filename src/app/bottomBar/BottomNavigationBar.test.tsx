/*
 * Renders the bar with the real store and query client, and checks which items are disabled and
 * where a press on the others leads. The billing query and the feature flag check are mocks, and a
 * fake navigator hands what is dispatched to the routes mock. A test first fills the query cache
 * if it needs a billing account, then logs in, then renders, since the bar reads those values as
 * it draws. Several expectations compare the full list of routes, so a second, unwanted navigation
 * fails them too.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { getCustomerManagementCustomer } from '@/api/customerManagement/customerManagement';
import { FeatureFlagEnum } from '@/core/flags/featureFlags';
import { isFeatureAllowed } from '@/core/flags/isFeatureAllowed';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { NavigationItems } from '@/core/navigation/navigationItems';
import { CustomerSegment, UserAssetType, type UserAsset } from '@/core/session/userModel';
import {
  setCustomerSegment,
  setHasProducts,
  setPickedItem,
} from '@/core/store/slices/currentAccount';
import { deleteData, saveUser } from '@/core/store/slices/login';
import { store } from '@/core/store/store';
import { GET_BILLING_ACCOUNT_QUERY_QUERY_KEY } from '@/graphql/billing/billingAccount';
import { postQuery } from '@/graphql/client/postQuery';
import { queryClient } from '@/graphql/client/queryClient';
import { renderWithProviders } from '@/testing/render';
import { BottomNavigationBar } from './BottomNavigationBar';

jest.mock('@/api/customerManagement/customerManagement');
jest.mock('@/graphql/client/postQuery', () => ({ postQuery: jest.fn() }));
jest.mock('@/core/flags/isFeatureAllowed', () => ({ isFeatureAllowed: jest.fn() }));

const { DASHBOARD, SHOP, BILLING_SCREEN_SECOND, PRODUCT_AND_SERVICES_SCREEN } = NavigationItems;
const { BUSINESS } = CustomerSegment;
const MY_ACCOUNT = NavigationItems.QMA_12_MY_ACCOUNT_SCREEN;

const barItem = BILLING_SCREEN_SECOND;

const routes = jest.fn();
const setSelectedTab = jest.fn();
/**
 * Set when the promise in the test on the company question is made. The table there calls it
 * through an arrow function, so it is read at play time and not when the table is built.
 */
let refuse: () => void;

/**
 * The owning account and its payer share a prefix: account 100 gives the billing account
 * 100-payer, the id under which the first table seeds the cache.
 */
const product = (id: string, assetType: string, account = '100'): UserAsset => ({
  id,
  assetType,
  entityType: 'product',
  relatedAsset: [
    { id: account, assetType: 'owningAccount', entityType: 'customer' },
    { id: `${account}-payer`, assetType: 'billingAccount', entityType: 'account' },
  ],
});
const mobile = product('420601', 'mobile');
const television = product('801', 'tv');

/**
 * Account 100 is picked, the default owner in product. hasProducts is stored apart from the
 * assets, so it has to be set in agreement with them.
 */
function logIn(userAssets: UserAsset[]) {
  store.dispatch(saveUser({ access_token: 'token', user_info: { sub: 'eva', userAssets } }));
  store.dispatch(setPickedItem({ id: '100', entityType: 'customer' }));
  store.dispatch(setHasProducts(userAssets.length > 0));
}

/**
 * An account that is not PRE means a bill, PRE a credit, and PRE with the isDigisub characteristic
 * a subscription; getBillingType tells them apart.
 */
const payers = {
  postpaid: { accountType: 'POST' },
  prepaid: { accountType: 'PRE' },
  subscription: {
    accountType: 'PRE',
    accountCharacteristics: [{ name: 'isDigisub', value: 'true' }],
  },
};

function showBar(props: { isLoggedIn?: boolean; isBusiness?: boolean } = {}) {
  renderWithProviders(
    <BottomNavigationBar selectedTab={DASHBOARD} setSelectedTab={setSelectedTab} {...props} />,
  );
}
/**
 * Looked up by the tab and not by the label, because the billing item changes its label with the
 * account.
 */
const item = (tab: NavigationItems) => screen.getByTestId(`bottom_bar_element_${tab}`);

beforeEach(() => {
  jest.clearAllMocks();
  // clearAllMocks forgets calls but keeps implementations, so the flag answer that the table on
  // services sets has to be replaced here.
  jest.mocked(isFeatureAllowed).mockReturnValue(false);
  // This query never settles, so a billing account reaches the bar just when a test has put one in
  // the cache.
  jest.mocked(postQuery).mockReturnValue(new Promise(() => {}));
  queryClient.clear();
  store.dispatch(deleteData());
  navigationAdapter.navigator = {
    // Navigation ends in a dispatch whose payload holds the route name and its params; a route
    // without params is recorded with undefined.
    dispatch: ({ payload }: { payload: { name: string; params?: object } }) =>
      routes(payload.name, payload.params),
  } as never;
});

// The columns are title, payer, products, label and route. Mobile and television together make
// hasMoreProducts true: the subscription then goes to the payment summary, and the credit to the
// billing screen. A single television subscription opens tab 1, a mobile one tab 2. The params of
// BillingScreenSecond come from navigateWithCounter, so they are matched loosely.
it.each<[string, keyof typeof payers, UserAsset[], string, Parameters<typeof routes>]>([
  [
    'a bill',
    'postpaid',
    [mobile],
    'bottom_bar_billing',
    ['BillingScreenSecond', expect.anything()],
  ],
  [
    'the credit of one card',
    'prepaid',
    [mobile],
    'bottom_bar_credit',
    ['ProductsAndServicesScreen', { serviceNumber: '420601', barItem }],
  ],
  [
    'several cards',
    'prepaid',
    [mobile, television],
    'bottom_bar_credit',
    ['BillingScreenSecond', expect.anything()],
  ],
  [
    'a mobile subscription',
    'subscription',
    [mobile],
    'bottom_bar_subscription',
    ['ProductsAndServicesScreen', { serviceNumber: '420601', activeTab: 2, barItem }],
  ],
  [
    'a TV subscription',
    'subscription',
    [television],
    'bottom_bar_subscription',
    ['ProductsAndServicesScreen', { serviceNumber: '801', activeTab: 1, barItem }],
  ],
  [
    'several subscriptions',
    'subscription',
    [mobile, television],
    'bottom_bar_subscription',
    ['PaymentSummaryScreen', undefined],
  ],
])('leads to %s', (_, payer, assets, label, route) => {
  const key = [GET_BILLING_ACCOUNT_QUERY_QUERY_KEY, '100-payer'];
  // Has to be there before the bar is drawn, since the label is checked at once, without waiting.
  queryClient.setQueryData(key, { billingAccount: payers[payer] });
  logIn(assets);
  showBar({ isLoggedIn: true });
  expect(screen.getByText(label)).toBeTruthy();
  fireEvent.press(item(BILLING_SCREEN_SECOND));
  expect(routes.mock.calls).toEqual([route]);
  // The last call is what counts, because handleTabPress and the bar both report the tab.
  expect(setSelectedTab).toHaveBeenLastCalledWith(BILLING_SCREEN_SECOND);
});

// A company goes to the selector even with one product, and an enabled overview takes precedence
// over that. For a private customer the number of products decides.
it.each<[string, boolean, boolean, UserAsset[], string]>([
  ['one product', false, true, [mobile], 'ProductsAndServicesScreen'],
  ['several products', false, true, [mobile, television], 'VerticalProductSelectorScreen'],
  ['a business', true, false, [mobile], 'VerticalProductSelectorScreen'],
  ['a business with an overview', true, true, [mobile], 'BusinessOverview'],
])('shows the services of %s', (_, isBusiness, hasOverview, assets, route) => {
  // True for the plans flag alone, which is enough, as useBusinessOverviewEnabled joins its three
  // flags with an or.
  jest
    .mocked(isFeatureAllowed)
    .mockImplementation(
      (flag) => hasOverview && flag === FeatureFlagEnum.KBU_BUSINESS_OVERVIEW_PLANS,
    );
  logIn(assets);
  showBar({ isLoggedIn: true, isBusiness });
  fireEvent.press(item(PRODUCT_AND_SERVICES_SCREEN));
  expect(routes.mock.calls.map(([name]) => name)).toEqual([route]);
});

it.each([
  ['cannot say whether they are a company’s', () => refuse()],
  ['has said it', () => store.dispatch(setCustomerSegment(BUSINESS))],
])('opens services as soon as the operator %s', async (_, play) => {
  // The executor runs at once, so refuse is set before the function from the table is called.
  const reply = new Promise<never>((_resolve, reject) => (refuse = reject));
  jest.mocked(getCustomerManagementCustomer).mockReturnValue(reply);
  // The customer entry bears the id of the picked account, which makes the bar wait for the
  // segment. The logins of the other tests have no such entry and are not held up.
  logIn([
    mobile,
    { id: '100', assetType: 'owningAccount', entityType: 'customer' },
    { id: 'login', assetType: UserAssetType.GOLD_MFA, entityType: 'session' },
  ]);
  showBar({ isLoggedIn: true });
  expect(item(PRODUCT_AND_SERVICES_SCREEN)).toBeDisabled();
  act(() => void play());
  // A rejection counts as a failure and ends the wait, just as a known segment does. It reaches
  // the query asynchronously, hence the waitFor.
  await waitFor(() => expect(item(PRODUCT_AND_SERVICES_SCREEN)).toBeEnabled());
});

it('is about the account that the user has picked', () => {
  logIn([product('501', 'broadband', '100'), mobile, product('420777', 'mobile', '200')]);
  // Replaces the pick of 100 made by logIn. Account 200 has one product, so the press opens 420777
  // directly; counting all three would lead to the selector.
  store.dispatch(setPickedItem({ id: '200', entityType: 'customer' }));
  showBar({ isLoggedIn: true });
  fireEvent.press(item(PRODUCT_AND_SERVICES_SCREEN));
  expect(routes).toHaveBeenCalledWith('ProductsAndServicesScreen', { serviceNumber: '420777' });
});

it('offers a user without products their home and account only', () => {
  logIn([]);
  showBar({ isLoggedIn: true });
  // The shop is disabled by the login itself, the other two by the lack of products. They are
  // pressed as well, to show that a disabled item does not navigate.
  for (const tab of [SHOP, BILLING_SCREEN_SECOND, PRODUCT_AND_SERVICES_SCREEN]) {
    expect(item(tab)).toBeDisabled();
    fireEvent.press(item(tab));
  }
  expect(routes).not.toHaveBeenCalled();
  fireEvent.press(item(DASHBOARD));
  fireEvent.press(item(MY_ACCOUNT));
  expect(routes.mock.calls.map(([name]) => name)).toEqual(['Dashboard', 'QMA12MyAccountScreen']);
});

it('sends a visitor to the login on the way to their account, and to the shop without one', () => {
  showBar();
  fireEvent.press(item(MY_ACCOUNT));
  fireEvent.press(item(SHOP));
  // The press on the account records two routes, as handleTabPress goes to the login and then on
  // to the screen of the tab. The shop has its own onPress, which asks for no login.
  expect(routes.mock.calls).toEqual([
    ['LoginByEmailScreen', undefined],
    ['QMA12MyAccountScreen', undefined],
    ['WebViewScreen', { route: 'ESHOP' }],
  ]);
});
