import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { startOperator, type RunningOperator } from '@/graphql/testing/runningOperator';
import { MODAL_ACTION_DELAY } from '@/core/config/domainConstants';
import { ModalEnum } from '@/core/modals/modalEnum';
import { useModalOpener } from '@/core/modals/useModal';
import { ErrorModal } from '@/core/ui/BasicModalView/ErrorModal';
import { invalidateAllBills } from '@/graphql/billing/invalidateAllBills';
import { payments } from '@/graphql/billing/withStates';
import { gql } from '@/graphql/client/operation';
import { postQuery } from '@/graphql/client/postQuery';
import { queryClient } from '@/graphql/client/queryClient';
import { renderHookWithProviders } from '@/testing/render';
import PromiseToPayModal from './PromiseToPayModal';
import { usePromiseToPay } from './usePromiseToPay';

let operator: RunningOperator;
beforeAll(async () => {
  operator = await startOperator();
});
afterAll(() => operator.stop());
beforeEach(() => operator.reset());

const payer = '2000202';
const modals = {
  [ModalEnum.PROMISE_TO_PAY]: { component: PromiseToPayModal },
  [ModalEnum.ERROR_MODAL]: { component: ErrorModal },
};

async function open(
  awaited: string | RegExp = 'Postpone',
  who = 'petr.dvoracek',
  billingAccountId = payer,
) {
  await operator.logIn(`${who}@example.com`);
  const { result } = renderHookWithProviders(
    () => ({ ...useModalOpener(), ...usePromiseToPay(billingAccountId) }),
    { language: 'en', modals },
  );
  act(() => result.current.openModal(ModalEnum.PROMISE_TO_PAY, { billingAccountId }));
  await screen.findAllByText(awaited);
  return result;
}

test('a request that failed is said to have, and can be sent again', async () => {
  await operator.addFault({ operation: 'upsertPtp', count: 1, answer: { status: 503 } });
  const shown = await open();
  const { billedFrom, paymentDueDate, postponeDate } = shown.current.offer!;
  expect(postponeDate.diff(paymentDueDate, 'day')).toBe(14);

  fireEvent.press(screen.getByText('Postpone'));
  await screen.findByText(/could not send/);
  fireEvent.press(screen.getByText('Postpone'));
  await waitFor(() => expect(shown.current.offer?.paymentDueDate.isSame(postponeDate)).toBe(true));
  // The bill goes by the month that it is for, not by the later one in which it is due.
  expect(billedFrom.isBefore(paymentDueDate, 'month')).toBe(true);
  const month = billedFrom.format('MMMM');
  screen.getByText(`${month} bill will be paid on the ${postponeDate.format('Do MMMM')}.`);
});

const press = () => fireEvent.press(screen.getByText('Postpone'));

/** Another device puts the bill off, of which this one has not read. */
const postponeElsewhere = (id = payer) =>
  postQuery(
    gql<{ upsertPtp: object }, object>`
      mutation ($id: String!) {
        upsertPtp(
          billingAccountId: $id
          patchOperations: [{ op: replace, path: "name", value: "ptp-requested" }]
        ) {
          status
        }
      }
    `,
    { id },
  );

test.each([
  [
    'whose answer is lost',
    async () => {
      const answer = { afterActing: true, refuse: true };
      await operator.addFault({ operation: 'upsertPtp', answer });
      press();
    },
  ],
  ['that another device has sent before', () => postponeElsewhere().then(press)],
  ['that goes through under an open question', () => postponeElsewhere().then(invalidateAllBills)],
])('a request %s is not called a failure', async (_, play) => {
  const shown = await open();
  const { billedFrom, postponeDate } = shown.current.offer!;
  await act(async () => void (await play()));
  await screen.findByText('Bill payment postponed');
  const month = billedFrom.format('MMMM');
  screen.getByText(`${month} bill will be paid on the ${postponeDate.format('Do MMMM')}.`);
});

test('whoever has closed the dialog hears of a failure, and can try again from there', async () => {
  await operator.addFault({ operation: 'upsertPtp', count: 1, answer: { status: 503 } });
  await open();
  press();
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  fireEvent.press(await screen.findByText('Try again'));
  press();
  await screen.findByText('Bill payment postponed');
});

test('a failure is not told once another try has succeeded', async () => {
  const answer = { status: 503, delay: 500 };
  await operator.addFault({ operation: 'upsertPtp', count: 1, answer });
  const shown = await open();
  const close = () => fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  press();
  close();
  await waitFor(() => expect(screen.queryByText('Please wait')).toBeNull());
  act(() => shown.current.openModal(ModalEnum.PROMISE_TO_PAY, { billingAccountId: payer }));
  await screen.findByText('Postpone');
  press();
  await screen.findByText('Bill payment postponed', {}, { timeout: 5000 });
  close();
  await act(() => new Promise((resolve) => setTimeout(resolve, 1.5 * MODAL_ACTION_DELAY)));
  expect(screen.queryByText('Try again')).toBeNull();
}, 15_000);

test('whoever has paid the bill meanwhile does not hear that it was not put off', async () => {
  const answer = { status: 503, delay: 500 };
  await operator.addFault({ operation: 'upsertPtp', count: 1, answer });
  await open();
  press();
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  payments.leftOf = () => 0;
  await waitFor(() => expect(queryClient.isMutating()).toBe(0));
  await act(() => new Promise((resolve) => setTimeout(resolve, 1.5 * MODAL_ACTION_DELAY)));
  delete payments.leftOf;
  expect(screen.queryByText('Try again')).toBeNull();
});

test('any answer but "Accepted" is a refusal', async () => {
  const body = { data: { upsertPtp: { status: 'accepted' } } };
  await operator.addFault({ operation: 'upsertPtp', answer: { status: 200, body } });
  await open();
  fireEvent.press(screen.getByText('Postpone'));
  await screen.findByText('Please start your postpone process again.');
});

test('more time that would be over by now is neither offered nor granted', async () => {
  await open(/went wrong/, 'zdenek.halir', '2000230');
  expect(screen.queryByText('Postpone')).toBeNull();
  expect((await postponeElsewhere('2000230')).upsertPtp).toEqual({ status: 'Rejected' });
});

describe('of the bills in any order', () => {
  const bill = (state: string, month: string, value: number) => ({
    state,
    billDate: `2095-${month}-01T00:00:00+01:00`,
    paymentDueDate: `2095-${month}-18T00:00:00+01:00`,
    amountDue: { value, unit: 'CZK' },
  });
  const answer = (...customerBill: object[]) =>
    operator.addFault({
      operation: 'getCustomerBill',
      answer: { status: 200, body: { data: { customerBill } } },
    });

  test('the newest unpaid one is offered', async () => {
    await answer(bill('settled', '03', 300), bill('sent', '01', 100), bill('sent', '02', 200));
    await open();
    screen.getByText('200 CZK');
    screen.getByText(/18th February to the 4th March/);
  });

  test('one that was paid in part is offered with what is left', async () => {
    const remainingAmount = { value: 748, unit: 'CZK' };
    await answer({ ...bill('partiallyPaid', '02', 1248), remainingAmount });
    await open();
    screen.getByText('748 CZK');
  });

  test('a paid one is not offered', async () => {
    await answer(bill('settled', '03', 300));
    await open(/nothing to pay/i);
    expect(screen.queryByText('Postpone')).toBeNull();
  });
});
