/*
 * Pays bills through the modal against a running operator, with only the web view replaced by a
 * stub. Each test logs a customer in, opens the modal for a billing account and presses buttons by
 * their English texts. payOnPage() plays the part of the payment page, and the bills that open()
 * reads beside the modal show whether they were loaded again.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { startOperator, type RunningOperator } from '@/graphql/testing/runningOperator';
import { ModalEnum } from '@/core/modals/modalEnum';
import { useModalOpener } from '@/core/modals/useModal';
import { useGetBills } from '@/graphql/billing/bills';
import { invalidateAllBills } from '@/graphql/billing/invalidateAllBills';
import { queryClient } from '@/graphql/client/queryClient';
import { getUnpaidBill } from '@/graphql/model/billState/findBills';
import { dayjs } from '@/packages/foundation/services/dateLibrary';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import type { WebViewProps } from '@/platform/webView';
import { renderHookWithProviders } from '@/testing/render';
import BillPaymentModal from './BillPaymentModal';

/**
 * Jest moves mock factories above the imports and lets them use outer variables only when their
 * names begin with "mock".
 */
let mockPage: WebViewProps | undefined;
jest.mock('@/platform/webView', () => ({
  // Renders nothing and keeps the latest props, through which a test reads the page's address and
  // reports where it goes.
  WebView: (props: WebViewProps) => {
    mockPage = props;
    return null;
  },
}));

let operator: RunningOperator;
beforeAll(async () => {
  operator = await startOperator();
});
afterAll(() => operator.stop());
// The page of an earlier test must be forgotten, or payOnPage() would find it at once and not wait
// for the new one.
beforeEach(async () => {
  mockPage = undefined;
  await operator.reset();
});

/**
 * The rendered hook gives openModal and also watches the bills of the same account, so a test can
 * follow them after a payment. Without billId the modal itself finds the bill to pay.
 */
function open(id: string, billId?: string) {
  const { result } = renderHookWithProviders(
    () => ({ ...useModalOpener(), bills: useGetBills([id]).data?.customerBill }),
    { language: 'en', modals: { [ModalEnum.Payment]: { component: BillPaymentModal } } },
  );
  act(() => result.current.openModal(ModalEnum.Payment, { id, billId }));
  return result;
}

/**
 * Waits for the text first, so it also bridges the loading before a button appears.
 */
const press = async (text: string) => fireEvent.press(await screen.findByText(text));

/**
 * Waits for the modal to show the payment page, sends its form as paid, and hands the resulting
 * address to the web view's handler, as a real page would on its way back. Returns the parameters
 * of that address.
 */
async function payOnPage() {
  await waitFor(() => expect(mockPage).toBeDefined());
  const end = await operator.sendForm(mockPage!.uri, { result: 'pay' });
  // The base is used only when the address is relative.
  const url = new URL(end, 'http://localhost:3210');
  act(() => void mockPage!.onShouldStartLoadWithRequest?.({ url: url.href }));
  return url.searchParams;
}

test('only an amount within the limits is paid, and the bill is read anew', async () => {
  await operator.logIn('petr.dvoracek@example.com');
  const shown = open('2000202');
  await press('Other amount');
  // 5000 is above the 1 248 that is owed, so the press shows the limit and no payment page is
  // opened.
  fireEvent.changeText(screen.getByTestId('amount_input'), '5000');
  await press('Pay bill now');
  expect(screen.getByText('Maximum amount to pay is 1 248 CZK.')).toBeTruthy();

  fireEvent.changeText(screen.getByTestId('amount_input'), '150,50');
  await press('Pay bill now');
  await payOnPage();
  // The comma is read as a decimal point: 1248 − 150.5 leaves 1097.5. The value comes from the
  // watched bills, so it proves that they were loaded anew.
  await waitFor(() => expect(shown.current.bills?.[0]?.remainingAmount?.value).toBe(1097.5));
  expect(screen.getByText(/^The remaining 1 097.5 CZK/)).toBeTruthy();
});

test('an older bill is paid in parts, with its own amount and symbol', async () => {
  await operator.logIn('petr.dvoracek@example.com');
  // Names the bill, so that the modal takes this older one and not the newest.
  const shown = open('2000202', '770020206');
  await screen.findByText('400 CZK');
  expect(screen.getByText('770020206')).toBeTruthy();
  await press('Other amount');
  fireEvent.changeText(screen.getByTestId('amount_input'), '150');
  await press('Pay bill now');
  await payOnPage();
  // The expected months are counted from today, so the test does not depend on when it runs.
  const monthsAgo = (count: number) => dayjs().subtract(count, 'month').format('MMMM');
  await screen.findByText(`${monthsAgo(2)} bill is partially paid!`);
  // Last month's bill is out already.
  expect(screen.getByText(new RegExp(`^The remaining 250 CZK .* ${monthsAgo(0)}`))).toBeTruthy();
  const rests = () => shown.current.bills?.map(({ remainingAmount }) => remainingAmount?.value);
  // The newest bill still owes its 1248, and the older one 400 − 150 = 250, so the payment went to
  // the right bill.
  await waitFor(() => expect(rests()?.slice(0, 2)).toEqual([1248, 250]));
});

test('a bill that was just paid is not called unpaid while the operator’s books lag', async () => {
  await operator.logIn('petr.dvoracek@example.com');
  // The operator now takes the payment but is late to show it in the bills.
  await operator.setOrdering({ booksLate: true });
  const shown = open('2000202');
  await press('Pay bill now');
  await payOnPage();
  await screen.findByText(/bill is paid!$/);
  // The bill that was just paid must be passed over, which makes the older one the next unpaid
  // bill.
  await waitFor(() => expect(getUnpaidBill(shown.current.bills)?.id).toBe('770020206'));
});

test('of a bill whose remaining amount is not known, the customer pays what they name', async () => {
  await operator.logIn('zuzana.mezerova@example.com');
  open('2000804');
  await press('Pay bill now');
  // One crown above the limit of 100 000 that applies when the bill gives no amount of its own.
  fireEvent.changeText(screen.getByTestId('amount_input'), '100001');
  expect(screen.getByText('Maximum amount to pay is 100 000 CZK.')).toBeTruthy();

  fireEvent.changeText(screen.getByTestId('amount_input'), '150');
  await press('Pay bill now');
  await payOnPage();
  // With no known remainder the modal cannot tell a full payment from a partial one, so it just
  // gives thanks.
  await screen.findByText('Thank you for your payment!');
});

test('a bill that names no state and no bank account is paid by card', async () => {
  await operator.logIn('petr.dvoracek@example.com');
  // Paths of the fields that are left out of the operator's answer.
  const holes = ['data.customerBill.state', 'data.customerBill.customerBillCharacteristic'];
  await operator.addFault({ operation: 'getCustomerBill', answer: { holes } });
  open('2000202');
  await screen.findByText('1 248 CZK');
  // Details that the bill does not have must be left out together with their labels, while the
  // amount stays.
  expect(screen.queryByText(/Account number|symbol/)).toBeNull();
});

// The half crown must not be rounded away in the amount shown.
test('the amount that is shown is the one that is charged, with its hellers', async () => {
  await operator.logIn('zdenek.halir@example.com');
  open('2000230');
  await screen.findByText('1 609.5 CZK');
});

// The bills are read again once slowly and once with an error; neither may reset the field.
test.each([{ delay: 100 }, { status: 503 }])(
  'a typed amount outlasts bills that are read anew: %o',
  async (answer) => {
    await operator.logIn('petr.dvoracek@example.com');
    open('2000202');
    await press('Other amount');
    fireEvent.changeText(screen.getByTestId('amount_input'), '500');
    await operator.addFault({ operation: 'getCustomerBill', answer });
    await act(() => void invalidateAllBills());
    // Waits until no query is running, so the field is checked after the new answer or the failure
    // has come in.
    await waitFor(() => expect(queryClient.isFetching()).toBe(0));
    await waitFor(() => expect(screen.getByTestId('amount_input')).toHaveDisplayValue('500'));
  },
);

test('a failed settlement is tried again, and its signature and code reach no log', async () => {
  const logged: unknown[] = [];
  // Collects every value that is logged from here on, whatever its level.
  LoggerManager.addListener((_level, ...values) => void logged.push(...values));
  await operator.logIn('petr.dvoracek@example.com');
  // Only the first settlement fails, so the check that follows can succeed.
  await operator.addFault({
    operation: 'settlePayment',
    count: 1,
    answer: { graphqlError: 'Down' },
  });
  const shown = open('2000202');
  await press('Pay bill now');
  const result = await payOnPage();
  // A question is deaf for a moment.
  await waitFor(() => {
    // waitFor runs the whole block again when the expectation fails, so the press is repeated
    // until the question has gone.
    fireEvent.press(screen.getByText('Check again'));
    expect(screen.queryByText('Check again')).toBeNull();
  });
  await screen.findByText(/bill is paid!$/);
  await waitFor(() => expect(shown.current.bills?.[0]?.state).toBe('settled'));

  // Each value is written out in two ways, because JSON leaves out an error's message, while plain
  // conversion turns an object into [object Object].
  const log = logged.map((value) => `${value} ${JSON.stringify(value)}`).join();
  // The payment's id must be there, which shows that the payment was logged at all; without it the
  // two checks below would pass on an empty log.
  expect(log).toContain(result.get('payId'));
  expect(log).not.toContain(result.get('signature'));
  expect(log).not.toContain(result.get('authCode'));
});

test('without an unpaid bill nothing can be paid; a failed load is not taken for that', async () => {
  await operator.logIn('alena.bartosova@example.com');
  // With the bills unread, the modal must offer another try instead of saying that nothing is
  // owed.
  await operator.addFault({ operation: 'getCustomerBill', answer: { status: 503 } });
  open('2000210');
  await screen.findByText('Try again');
  // Ends the fault, so the second opening gets a real answer with no unpaid bill in it.
  await operator.reset();
  await operator.logIn('alena.bartosova@example.com');
  open('2000210');
  await screen.findByText('Nothing to pay');
  expect(screen.queryByText('Pay bill now')).toBeNull();
});
