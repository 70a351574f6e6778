/*
 * Runs the dashboard hooks against a running operator and checks the tiles and cards that
 * different users get. A test logs a user in, adds faults if it needs them, and only then renders
 * through `showHome`, because the queries start with the render. The operator is shared by the
 * whole file, and each fault has a count of 1, so it is used up by one call of the named
 * operation.
 */
import { startOperator, type RunningOperator } from '@/graphql/testing/runningOperator';

import { act, waitFor } from '@testing-library/react-native';

import { CustomerSegment } from '@/core/session/userModel';
import { setCustomerSegment } from '@/core/store/slices/currentAccount';
import { store } from '@/core/store/store';
import { queryClient } from '@/graphql/client/queryClient';
import { PRODUCT_EXTENDED_QUERY_KEY } from '@/graphql/products/productsExtended';
import { renderHookWithProviders } from '@/testing/render';
import { useDashboardCarouselConfig } from '../primaryTiles/useDashboardCarouselConfig';
import { useProductSelectorConfig } from './useProductSelectorConfig';

let operator: RunningOperator;
// `void` discards the value of the assignment, so the hook resolves to nothing. Starting up gets
// 30 seconds in place of the usual limit.
beforeAll(async () => void (operator = await startOperator()), 30_000);
afterAll(() => operator.stop());

/**
 * Renders both hooks in one component, so tiles and cards come from the same session and cache. It
 * returns the live result: `.current` read at once is a snapshot, while keeping the object lets a
 * test see later changes.
 */
async function showHome() {
  const { result } = renderHookWithProviders(
    () => ({ tiles: useDashboardCarouselConfig(), cards: useProductSelectorConfig() }),
    { language: 'en' },
  );
  // Checks that loading has begun. Without this, the wait below could pass at once on data left by
  // an earlier test.
  expect(result.current.cards.isLoading).toBe(true);
  await waitFor(() => expect(result.current.cards.isLoading).toBe(false));
  return result;
}

// The columns are the user, the statuses of the tiles in order, and the number of cards. The last
// two need not agree: the third user has one tile but three cards.
test.each([
  ['jana.malinova', ['PAYG_LOW_CREDIT'], 1],
  ['karel.sykora', ['KRTV_SUBSCRIPTION', 'activeFixedInternet', 'bastionix', 'fixedLine'], 4],
  ['bozena.fialova', ['PAYM_LIMITED_DATA'], 3],
  ['dominik.marek', ['simOnTheWay'], 1],
  ['ondrej.kosina', ['paymentFailed'], 1],
  [
    'magdalena.ticha',
    ['KR_TARVO_ROAMING', 'KR_TARVO_ROAMING_LOW_DATA', 'KR_TARVO_ROAMING_NO_DATA'],
    3,
  ],
])('%s has the tiles %j', async (name, statuses, cardCount) => {
  await operator.logIn(`${name}@example.com`);
  const { tiles, cards } = (await showHome()).current;
  expect(tiles.carouselConfig.map(({ status }) => status)).toEqual(statuses);
  expect(cards.productCount).toBe(cardCount);
});

// The expected details follow the order of the rows in the first card. The pattern fixes the total
// of 200 minutes and leaves the remaining amount open.
test.each([
  ['marek.rychly', ['12 GB of 20 GB', 'Unlimited']],
  ['ludmila.hovorkova', ['business_dashboard_active', expect.stringMatching(/ of 200 min$/)]],
  ['oto.vymetal', ['product_selector_outage_details']],
  ['zuzana.mezerova', ['2.5 GB left', 'Unlimited']],
])('the only product of %s has a card that says %j', async (name, details) => {
  await operator.logIn(`${name}@example.com`);
  const { data, productCount } = (await showHome()).current.cards;
  expect(productCount).toBe(1);
  expect(data[0]?.products.map(({ detail }) => detail)).toEqual(details);
});

test('a product that names no payer still counts, and has a card', async () => {
  await operator.logIn('petr.dvoracek@example.com');
  // Positions count from zero, so this removes the second related party of the second product.
  const holes = ['data.products.1.relatedParty.1'];
  await operator.addFault({ operation: 'GetProductList', count: 1, answer: { holes } });
  const { data } = (await showHome()).current.cards;
  // Both lines must be there and in this order, so the damaged product neither vanishes nor moves.
  expect(data.map(({ header }) => header.name)).toEqual(['609 100 202', '609 100 203']);
});

test('the user of a single line sees that line', async () => {
  // Logs in to one line by its full number; the card shows it without the leading 420 and in
  // groups of three.
  await operator.logIn('radek.benda@example.com', 'product', '420609601005');
  const { tiles, cards } = (await showHome()).current;
  expect(tiles.carouselConfig).toMatchObject([{ status: 'PAYM_LIMITED_DATA' }]);
  expect(cards.data[0]?.header.name).toBe('609 601 005');
});

test('the user of a single line has its card though the line names nobody', async () => {
  await operator.logIn('radek.benda@example.com');
  const holes = ['data.products.relatedParty'];
  await operator.addFault({ operation: 'GetProducts', count: 1, answer: { holes } });
  // Exactly one: the line is neither lost for want of a number nor listed twice.
  expect((await showHome()).current.cards.productCount).toBe(1);
});

test('a list that has failed is a failure until it has come, also while it is asked for again', async () => {
  await operator.logIn('petr.dvoracek@example.com');
  // Fails a single call, so the refetch further down can succeed.
  await operator.addFault({ operation: 'GetProductList', count: 1, answer: { status: 503 } });
  const home = await showHome();
  // The count of zero comes with `isError`, which tells a failed list from an account without
  // products.
  expect(home.current.cards).toMatchObject({ isError: true, productCount: 0 });

  await operator.addFault({ operation: 'GetProductList', count: 1, answer: { delay: 300 } });
  act(() => home.current.cards.refetch());
  // The answer takes 300 ms, so after 50 ms the second request is still open and the state in
  // between can be checked.
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  // Asking again neither clears the error early nor brings back the loading state.
  expect(home.current.cards).toMatchObject({ isError: true, isLoading: false });
  await waitFor(() =>
    expect(home.current.cards).toMatchObject({ isError: false, productCount: 2 }),
  );
});

test('a product whose usage has failed keeps its place and spoils no other', async () => {
  await operator.logIn('petr.dvoracek@example.com');
  const operation = 'GetSubscriberUsageConsumption';
  // One of the two lines loses its usage, the other gets its answer.
  await operator.addFault({ operation, count: 1, answer: { status: 503 } });
  const { tiles, cards } = (await showHome()).current;
  // The failed product is still there as an outline, which is why `isError` below can be false and
  // the count stays at 2.
  expect(tiles.carouselConfig.filter(({ outlinedProduct }) => outlinedProduct)).toHaveLength(1);
  expect(cards).toMatchObject({ productCount: 2, isError: false });
});

test('2,000 services have their places without a call for any of them, and share cards by plan', async () => {
  await operator.logIn('ivana.prochazkova@example.com');
  const home = await showHome();
  expect(home.current.tiles.subscribersCount).toBe(2000);
  // An empty result means that the cache holds no query for the details of a single product, so
  // none of the 2,000 services was asked for one by one.
  expect(queryClient.getQueriesData({ queryKey: [PRODUCT_EXTENDED_QUERY_KEY] })).toEqual([]);
  // 1440, 280 and 280 add up to the 2,000 services.
  expect(home.current.cards.filterCategories.map(({ count }) => count)).toEqual([
    1440, 0, 0, 280, 280, 0, 0,
  ]);

  // Switches the rendered hooks to the business account without a new login. The cards can be read
  // without waiting because `useProductSelectorConfig` runs the plans hook before the switch too.
  act(() => void store.dispatch(setCustomerSegment(CustomerSegment.BUSINESS)));
  // Read from `home.current` again, since values taken before the switch would be those of the
  // consumer list.
  const { data, productCount } = home.current.cards;
  expect(productCount).toBe(2000);
  expect(data[0]).toMatchObject({
    header: { name: expect.stringContaining('290') },
    products: [{ detail: expect.stringMatching(/^599 CZK/) }],
  });
}, 20_000);
