/*
 * Runs `useSubscription` against a test operator with one customer for each situation. The tests
 * check the status each customer is shown, the effect of a repayment kept in the store, and what a
 * refetch does after a partial failure.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';

import {
  answerOf,
  type RunningOperator,
  startOperator,
  wrapper,
} from '../../testing/runningOperator';
import { now, toDateText } from '@/core/language/clock';
import { setPaymentEstablishmentDT } from '@/core/store/slices/repay';
import { store } from '@/core/store/store';
import { useSubscription } from './useSubscription';

let operator: RunningOperator;
beforeAll(async () => {
  operator = await startOperator();
});
afterAll(() => operator.stop());

// In status.ts, active, suspended and other come from the state of the tariff itself, and the
// other eight from payments and orders.
test.each([
  ['tereza.lipova', 'active'],
  ['ondrej.kosina', 'paymentFailed'],
  ['vojtech.sedlak', 'paymentFailedFirstAttempt'],
  ['lucie.hruskova', 'suspended'],
  ['renata.kubickova', 'suspendedOrdered'],
  ['stepan.urban', 'cancelRaised'],
  ['nikola.pokorna', 'tierDown'],
  ['lukas.benes', 'tierUpQueued'],
  ['veronika.maskova', 'tierUpProcessing'],
  ['patrik.holub', 'renewProcessing'],
  ['dominik.marek', 'other'],
])('the subscription of %s is %s', async (name, status) => {
  await operator.logIn(`${name}@example.com`);
  const { subscriptionData } = await answerOf(() => useSubscription());
  expect(subscriptionData).toMatchObject({ status, tariffName: 'Korimo Tarvo Super' });
});

test('a payment from the app counts as on its way', async () => {
  await operator.logIn('ondrej.kosina@example.com');
  const { result } = renderHook(() => useSubscription(), { wrapper });
  await waitFor(() => expect(result.current.subscriptionData?.status).toBe('paymentFailed'));
  // The time has to be the present one, because a retried charge counts as in progress only for a
  // while after the repayment.
  const repayment = { serviceNumber: '420609100302', dateTime: toDateText(now()) };
  act(() => void store.dispatch(setPaymentEstablishmentDT(repayment)));
  // Checked without waiting: the status follows from the store alone and needs no new answer from
  // the operator.
  expect(result.current.subscriptionData?.status).toBe('paymentInProgress');
});

test('only what has failed is read again', async () => {
  await operator.logIn('tereza.lipova@example.com');
  await operator.addFault({
    operation: 'GetPaymentInstruction',
    count: 1,
    answer: { status: 503 },
  });
  const { result } = renderHook(() => useSubscription(), { wrapper });
  await waitFor(() => expect(result.current.isError).toBe(true));
  // The other sources must have answered by now, so that the payment instruction is the only one
  // left to read.
  await waitFor(() => expect(result.current.isFetching).toBe(false));
  expect(result.current.subscriptionData).toBeUndefined();

  // This fault has no count, so a refetch that also asked for the products would fail, and the
  // success below shows that it did not.
  await operator.addFault({ operation: 'GetProducts', answer: { status: 503 } });
  await act(async () => void (await result.current.refetch()));
  await waitFor(() => expect(result.current.subscriptionData?.status).toBe('active'));
  expect(result.current.isError).toBe(false);
});
