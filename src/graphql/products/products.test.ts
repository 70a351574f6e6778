/*
 * Runs the product, usage and outage hooks against an operator that is started once, reset before
 * each test and stopped at the end. A test logs in first, because the hooks take the account they
 * ask about from the session, and then reads a hook through answerOf or stateOf. Where the store
 * changes under a mounted hook, or an answer comes in stages, renderHook and waitFor are used
 * instead.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';

import {
  answerOf,
  startOperator,
  stateOf,
  wrapper,
  type RunningOperator,
} from '../testing/runningOperator';
import { setCustomerSegment, setPickedItem } from '@/core/store/slices/currentAccount';
import { CustomerSegment, UserRoles } from '@/core/session/userModel';
import { store } from '@/core/store/store';
import { ProductTypes, SubscriptionType } from '../model/productTypes';
import { getServiceNumbersFromProducts } from '../model/relatedParties';
import { useServiceProblems } from '../outages/serviceProblems';
import {
  invalidateSubscriberUsageConsumption,
  useSubscriberUsageConsumption,
  useSubscribersUsageConsumption,
} from '../usage/usageConsumption';
import { useBillingTypeProducts } from './billingTypeProducts';
import { useBusinessUserProducts } from './businessUserProducts';
import { useCaOrBaProducts } from './caBaProducts';
import { useDAVivadTariffIds } from './digitalSubscriptionIds';
import { useProducts } from './products';
import { useProductsAndBillingAccounts } from './productsAndBillingAccounts';
import { useProductsExtendedQuery } from './productsExtended';

let operator: RunningOperator;
beforeAll(async () => {
  operator = await startOperator();
});
afterAll(() => operator.stop());
beforeEach(() => operator.reset());

test('a subscription names its tariff and hides what has ended', async () => {
  await operator.logIn('tereza.lipova@example.com');
  const request = { role: UserRoles.SUBSCRIBER, id: '420609100301' };
  const offerings = ({ data }: ReturnType<typeof useProducts>) =>
    data?.products?.[0]?.product?.map(({ productOffering }) => productOffering?.id);

  const current = await answerOf(() => useProducts(request));
  expect(current).toMatchObject({
    isSubscriber: true,
    subscriptionName: 'GsmSubscription',
    activeTariff: { productOffering: { id: 'TARVO_SUPER' } },
  });
  // The ended INTVOICEP01 is filtered out of the answer by useProducts, not by the request: both
  // calls have the same query key, and only the second argument decides whether it is kept.
  expect(offerings(current)).not.toContain('INTVOICEP01');
  expect(offerings(await answerOf(() => useProducts(request, true)))).toContain('INTVOICEP01');
});

test('without products nothing is derived, and without a known role everything is asked for', async () => {
  await operator.logIn('jana.malinova@example.com');
  const none = await answerOf(() => useProducts({ role: UserRoles.ADMIN, id: '1' }));
  // An empty list has no first product, so nothing derived is spread over the query and data is
  // the answer as it arrived.
  expect(none.data).toEqual({ products: [] });
  expect(none).not.toHaveProperty('isSubscriber');
  // USER has no entry in relatedPartyRoles, so an empty related party is sent and the id only
  // enables the query and keys its cache entry. It differs from the '1' above because the role is
  // not part of the key, and equal ids would share one entry.
  const all = await answerOf(() => useProducts({ role: UserRoles.USER, id: '2' }));
  expect(all.data?.products).toHaveLength(1);
});

test('the digital subscription is found by its billing account', async () => {
  await operator.logIn('hana.vrbova@example.com');
  const { product, ...ids } = await answerOf(useDAVivadTariffIds);
  expect(ids).toMatchObject({ baNumber: '2000401', serviceNumber: '420609100401' });
  expect(product?.status).toBe('active');
  // With no billing account for a digital subscription, baNumber is empty, which leaves the
  // products query without an id and therefore disabled. No product is found, and its number reads
  // as an empty string.
  await operator.logIn('jana.malinova@example.com');
  expect(await answerOf(useDAVivadTariffIds)).toMatchObject({ baNumber: '', serviceNumber: '' });
});

test('products are told apart by who pays for them and what they are', async () => {
  await operator.logIn('hana.vrbova@example.com');
  const count = async (wanted: Parameters<typeof useBillingTypeProducts>[0]) =>
    (await answerOf(() => useBillingTypeProducts(wanted))).products.length;
  // Both products of this user are digital, so this filter alone keeps two. Adding the GSM group
  // leaves one, and asking for prepaid or postpaid leaves none.
  const digital = { productType: [ProductTypes.DIGISUB] };
  expect(await count({})).toBe(2);
  expect(await count(digital)).toBe(2);
  expect(await count({ ...digital, productGroup: [SubscriptionType.GsmSubscription] })).toBe(1);
  expect(await count({ productType: [ProductTypes.PREPAID, ProductTypes.POSTPAID] })).toBe(0);
});

test('each product comes with its usage and its outages', async () => {
  await operator.logIn('bozena.fialova@example.com');
  const { result } = renderHook(() => useProductsExtendedQuery(), { wrapper });
  // There is one result for each product, and they may settle at different times, so the checks
  // below wait until all three have succeeded.
  await waitFor(() =>
    expect(result.current.map(({ isSuccess }) => isSuccess)).toEqual([true, true, true]),
  );
  const products = result.current.map(({ data }) => data);
  expect(products.map((product) => product?.outages?.length)).toEqual([1, 1, 0]);
  expect(products[2]).toMatchObject({
    baNumber: '2000510',
    billingAccount: { accountType: 'POST' },
    products: [{ status: 'active' }],
  });
  const [usage] = products[2]?.usages.subscriberUsageConsumption ?? [];
  expect(usage?.usageConsumption?.[0]?.bucketRefOrValue?.[0]?.usageType).toBe('data:allnet');
  // An empty list passed in gives no results, unlike the call without an argument above, which
  // gave three.
  expect(stateOf(() => useProductsExtendedQuery([]))).toEqual([]);
});

test('a product alone asks for no others', async () => {
  await operator.logIn('petr.dvoracek@example.com', 'product', '420609100202');
  // With a single product picked, the current account is neither a customer nor a billing account,
  // so the query is never enabled and stays idle.
  expect(stateOf(() => useCaOrBaProducts())).toMatchObject({ isIdle: true });
  expect(stateOf(() => useProductsExtendedQuery())).toEqual([]);
});

test('one number has one usage entry, whoever asks for it', async () => {
  await operator.logIn('petr.dvoracek@example.com');
  const [first, second] = ['420609100202', '420609100203'];
  const all = await answerOf(() => useSubscribersUsageConsumption([first!, second!]));
  expect(all.map(({ data }) => data?.serviceNumber)).toEqual([first, second]);
  // A function, so that the state is read anew after the invalidation below.
  const one = () => stateOf(() => useSubscriberUsageConsumption(first));
  // toBe compares identity: the hook for one number must get the very object that the hook for
  // several put in the cache, not an equal copy.
  expect(one().data).toBe(all[0]?.data);
  await invalidateSubscriberUsageConsumption(second!);
  // Only the entry of the second number was invalidated, so the first stays at rest while the
  // second is fetched again.
  expect(one().isFetching).toBe(false);
  expect(stateOf(() => useSubscriberUsageConsumption(second)).isFetching).toBe(true);
});

// Each row expects one outage with the given impact, or an empty list where the impact is
// undefined.
test.each([
  ['radim.vavra@example.com', 'FULL_OUTAGE'],
  ['simona.krizova@example.com', 'READ_ONLY'],
  ['petr.dvoracek@example.com', undefined],
])('%s is told of the outage %s', async (email, impact) => {
  await operator.logIn(email);
  const { data } = await answerOf(useServiceProblems);
  expect(data?.outages?.map((outage) => outage.impact)).toEqual(impact ? [impact] : []);
});

test('a business user sees the lines of what is picked: the account, a billing account or one line', async () => {
  await operator.logIn('pavla.kucerova@example.com');
  act(() => void store.dispatch(setCustomerSegment(CustomerSegment.BUSINESS)));
  const { result } = renderHook(useBusinessUserProducts, { wrapper });
  // Both conditions have to hold in the same attempt, so a matching count does not pass while the
  // hook is still loading.
  const shows = (count: number) =>
    waitFor(() => {
      expect(result.current.isLoading).toBe(false);
      expect(result.current.businessProductDetails).toHaveLength(count);
    });
  // The company's access to the marketplace is a product too.
  await shows(48 + 1);
  // The hook stays mounted and must follow each pick: 49 products for the account, 7 for this
  // billing account, then 1 for the single line, where the marketplace access no longer counts.
  act(() => void store.dispatch(setPickedItem({ id: '20060101', entityType: 'account' })));
  await shows(6 + 1);
  act(() => void store.dispatch(setPickedItem({ id: '420609601001', entityType: 'product' })));
  await shows(1);
});

/**
 * The segment is set after the login and before the hook mounts, so its first render already sees
 * a business user. Callers get the result holder and must read current again after each change.
 */
async function showCompany(email: string, account: string) {
  await operator.logIn(email, 'customer', account);
  act(() => void store.dispatch(setCustomerSegment(CustomerSegment.BUSINESS)));
  return renderHook(useProductsAndBillingAccounts, { wrapper }).result;
}

test('a failure of one half of a company’s data can be tried again', async () => {
  // The failure is arranged before the hook mounts, as mounting sends the request that is to fail.
  await operator.failOnce('getBillingAccounts');
  const result = await showCompany('pavla.kucerova@example.com', '1000601');
  // All 49 products arrive although the billing accounts failed, so one half does not hold back
  // the other.
  await waitFor(() => expect(result.current.products).toHaveLength(49));
  await waitFor(() => expect(result.current.error).toEqual({ message: expect.any(String) }));
  await act(result.current.tryAgain);
  await waitFor(() => expect(result.current.error).toBeUndefined());
  expect(result.current.billingAccounts).not.toHaveLength(0);
});

// The answer has megabytes, and how long they take depends on the machine alone.
test('two thousand services all arrive', async () => {
  const result = await showCompany('ivana.prochazkova@example.com', '1000603');
  // The wait of 60 seconds stays below the 70 allowed for the whole test, which leaves ten for the
  // login and the checks.
  await waitFor(() => expect(result.current.isLoading).toBe(false), { timeout: 60_000 });
  const numbers = getServiceNumbersFromProducts(result.current.products);
  // The count together with the last number shows that the list was not cut short.
  expect([numbers.length, numbers.at(-1)]).toEqual([2000, '420730602000']);
}, 70_000);
