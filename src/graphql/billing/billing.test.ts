/*
 * Runs the billing hooks against an operator that is started once and reset before each test.
 * Logging in settles the current account, and its type and id decide what useBillingAccounts asks
 * for, or whether it asks at all. The other hooks take their ids as arguments and stay idle
 * without them, except useGetBills. The last tests plant a fault for one operation and follow a
 * mounted hook through error or loading to success.
 */
import { renderHook, waitFor } from '@testing-library/react-native';

import {
  answerOf,
  startOperator,
  stateOf,
  wrapper,
  type RunningOperator,
} from '../testing/runningOperator';
import { getErrorReasonFromGraphQL } from '@/api/gateway/errorReasons';
import { selectIsLoggedIn } from '@/core/session/loginSelectors';
import { store } from '@/core/store/store';
import { useGetBillingAccount } from './billingAccount';
import {
  invalidateGetBillingAccounts,
  useBillingAccounts,
  useBillingAccountsIds,
  useGetSpecificBillingAccounts,
} from './billingAccounts';
import { useGetBills } from './bills';
import { useGetCustomerBills } from './customerBills';

let operator: RunningOperator;
beforeAll(async () => {
  operator = await startOperator();
});
afterAll(() => operator.stop());
beforeEach(() => operator.reset());

const eva = 'eva.polakova@example.com';
const petr = 'petr.dvoracek@example.com';

// A billing account is queried by its own id and so finds itself, while a customer is matched
// through relatedParty.
test.each([
  ['an account', 'customer', '1000701', ['2000701']],
  ['a billing account', 'account', '2000706', ['2000706']],
])('%s has its billing accounts', async (_, entityType, id, ids) => {
  await operator.logIn(eva, entityType, id);
  const { data } = await answerOf(useBillingAccounts);
  expect(data?.billingAccounts?.map((account) => account.id)).toEqual(ids);
  // This hook reads the same query but keeps only active accounts by default, so equal ids also
  // mean that none was filtered out.
  expect(stateOf(useBillingAccountsIds)).toEqual(ids);
});

test('a product has none, and nothing asks before it knows for whom', async () => {
  await operator.logIn(eva, 'product', '420609100701');
  expect(stateOf(useBillingAccounts)).toMatchObject({ isIdle: true, isLoading: false });
  expect(stateOf(useBillingAccountsIds)).toEqual([]);
  // Without arguments the ids default to an empty list and the id to an empty string, and either
  // disables its query.
  expect(stateOf(() => useGetSpecificBillingAccounts())).toMatchObject({ isIdle: true });
  expect(stateOf(() => useGetBillingAccount())).toMatchObject({ isIdle: true });
  expect(stateOf(() => useGetCustomerBills([], 1))).toMatchObject({ isIdle: true });
});

test('one billing account comes with its contacts and the right to pay later', async () => {
  await operator.logIn(petr);
  const { data } = await answerOf(() => useGetBillingAccount('2000202'));
  expect(data?.billingAccount).toMatchObject({
    accountType: 'POST',
    contact: [
      {
        contactMedium: [
          { emailAddress: petr, characteristic: { verified: true } },
          { phoneNumber: '420609100202' },
          { city: 'Olomouc' },
        ],
      },
    ],
    financialPlan: [{ id: 'PTP', name: 'ptp-eligible', description: '14' }],
  });
});

test('bills come newest first, as many of each billing account as asked for', async () => {
  await operator.logIn(petr);
  const { data: newest } = await answerOf(() => useGetCustomerBills(['2000202'], 1));
  // toMatchObject compares array lengths too, so a limit of 1 must give exactly one bill.
  expect(newest?.customerBills).toMatchObject([
    { state: 'sent', amountDue: { value: 1248, unit: 'CZK' }, billingAccount: { id: '2000202' } },
  ]);
  const { data: all } = await answerOf(() => useGetBills(['2000202']));
  const bill = all?.customerBill?.[1];
  expect(bill).toMatchObject({ state: 'partiallyPaid', remainingAmount: { value: 400 } });
  expect(bill?.customerBillCharacteristic).toContainEqual({
    name: 'variableSymbol',
    value: bill?.billNo,
  });
  // An empty list does not disable useGetBills, unlike useGetCustomerBills: the request goes out
  // and an empty list comes back.
  expect((await answerOf(() => useGetBills([]))).data?.customerBill).toEqual([]);
});

const operation = 'getBillingAccounts';

test.each([
  ['an error', { graphqlError: 'Out of order' }, /^Out of order/],
  ['an outage', { status: 503 }, /503/],
  ['a refused login', { status: 401 }, /401/],
  ['a broken answer', { body: '{"data":' }, /^Problem with parsing$/],
  ['a cut connection', { refuse: true }, /fetch failed/],
])('%s of the operator is an error here, and can be tried again', async (_, answer, message) => {
  await operator.logIn(petr);
  await operator.addFault({ operation, count: 1, answer });
  // The hook has to stay mounted, because the invalidation below refetches at once only for a
  // query in use.
  const { result } = renderHook(useBillingAccounts, { wrapper });
  await waitFor(() => expect(result.current.isError).toBe(true));
  expect(result.current.data).toBeUndefined();
  expect(result.current.error?.message).toMatch(message);
  // Only the GraphQL error carries a reason; for the other four cases undefined is expected.
  expect(getErrorReasonFromGraphQL(result.current.error)).toBe(
    'graphqlError' in answer ? answer.graphqlError : undefined,
  );
  // Even the 401 must not end the session.
  expect(selectIsLoggedIn(store.getState())).toBe(true);

  // The id is part of the query key, so it must be that of the account petr is logged in with.
  await invalidateGetBillingAccounts('1000202');
  await waitFor(() => expect(result.current.isSuccess).toBe(true));
});

test('a slow answer is loading until it comes', async () => {
  await operator.logIn(petr);
  await operator.addFault({ operation, count: 1, answer: { delay: 300 } });
  const { result } = renderHook(useBillingAccounts, { wrapper });
  // Halfway through the delay of 300 ms the answer is still pending.
  await new Promise((resolve) => setTimeout(resolve, 150));
  expect(result.current).toMatchObject({ isLoading: true, isIdle: false, data: undefined });
  await waitFor(() => expect(result.current.isSuccess).toBe(true));
});
