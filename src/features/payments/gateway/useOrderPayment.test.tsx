/*
 * Runs `useOrderPayment` inside the real `PaymentGatewayView` and `LeftPaymentCheck`, with the web
 * view, the modal opener and the server call replaced. A test plays the gateway by calling the
 * load handler that the fake web view was last given, then checks what was ordered, settled and
 * told to the store. `show` has to come first in each test, as it clears the page and the answers
 * left by the one before.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { setOnboardingComplete } from '@/core/store/slices/login';
import { store } from '@/core/store/store';
import { postQuery } from '@/graphql/client/postQuery';
import type { WebViewProps } from '@/platform/webView';
import { renderWithProviders } from '@/testing/render';
import { LeftPaymentCheck } from '../UnfinishedPaymentModal/LeftPaymentCheck';
import { PaymentGatewayView } from './PaymentGatewayView';
import { useOrderPayment } from './useOrderPayment';

let mockPage: WebViewProps | undefined;
// Draws nothing and keeps the latest props, so that a test can call the page's handlers. Jest
// lifts this call above the imports and lets the factory use outer variables only if their names
// begin with `mock`.
jest.mock('@/platform/webView', () => ({
  WebView: (props: WebViewProps) => {
    mockPage = props;
    return null;
  },
}));
const mockOpenModal = jest.fn();
jest.mock('@/core/modals/useModal', () => ({
  ...jest.requireActual('@/core/modals/useModal'),
  useModalOpener: () => ({ openModal: mockOpenModal }),
}));
jest.mock('@/graphql/client/postQuery');
// `gatewayResult` reads the return address once, as it loads, so the address has to be there
// before any test runs.
jest.mock('@/platform/buildConfiguration', () => ({
  getBuildValue: () => undefined,
  getBuildUrl: () => 'https://korimo.example/online-platba/',
}));

const settle = jest.mocked(postQuery);
const answer = (status: string) => ({ settlePayment: { status } });
const config = {
  success: { title: 'Paid', text: 'Yes' },
  failure: { title: 'Failed', text: 'No' },
};

/**
 * Numbers the orders P1, P2 and so on, which shows what payment a settlement belongs to.
 * `redraw(false)` takes away the checkout alone and leaves `LeftPaymentCheck` running, while
 * `unmount` removes both.
 */
function show() {
  mockPage = undefined;
  settle.mockReset();
  let orders = 0;
  const placeOrder = jest.fn(async () => ({ id: `P${++orders}`, href: 'https://pay.example/' }));
  const onSuccess = jest.fn();
  const Checkout = () => (
    <PaymentGatewayView
      config={config}
      paymentProps={useOrderPayment(placeOrder, [setOnboardingComplete(true)])}
      onSuccess={() => onSuccess()}
      onClose={jest.fn()}
    />
  );
  const app = (isOpen: boolean) => (
    <>
      {isOpen && <Checkout />}
      <LeftPaymentCheck />
    </>
  );
  const { rerender, unmount } = renderWithProviders(app(true), { language: 'en' });
  return { placeOrder, onSuccess, unmount, redraw: (isOpen = true) => rerender(app(isOpen)) };
}

async function returnWith(paymentStatus: string) {
  await waitFor(() => expect(mockPage).toBeDefined());
  const ask = mockPage!.onShouldStartLoadWithRequest!;
  // Cleared so that the next call waits for a page drawn after this one, and doesn't use an old
  // handler.
  mockPage = undefined;
  const url = `https://korimo.example/online-platba/?paymentStatus=${paymentStatus}&dttm=1`;
  // A web view may ask twice about one page.
  await act(async () => expect([ask({ url }), ask({ url })]).toEqual([false, false]));
}

const tryAgain = async () => fireEvent.press(await screen.findByText('Try again'));

test('a refused card orders anew, a refused settlement never does', async () => {
  const { placeOrder, onSuccess, redraw } = show();
  settle.mockResolvedValueOnce(answer('Error')).mockResolvedValue(answer('Settled'));
  await returnWith('6');
  await tryAgain();
  await returnWith('7');
  await screen.findByText('The payment is not finished yet');
  expect(onSuccess).not.toHaveBeenCalled();

  await tryAgain();
  await screen.findByText('Paid');
  // Drawing again hands over a new `onSuccess` function, which must not report the success a
  // second time.
  redraw();
  expect(placeOrder).toHaveBeenCalledTimes(2);
  expect(onSuccess).toHaveBeenCalledTimes(1);
  const sent = { paymentId: 'P2', paymentStatus: '7', pgwDttm: '1' };
  // Both settlements carry P2: the second try settled the charged payment again and ordered
  // nothing. Being asked twice about a page added no third call.
  expect(settle.mock.calls.map(([, variables]) => variables)).toEqual([sent, sent]);
  // The modal was still open, so `afterResume` was not dispatched.
  expect(store.getState().login.isOnboardingComplete).toBeFalsy();
});

test('a settlement that ends after its modal has closed still tells the store', async () => {
  const { unmount } = show();
  let finish: (value: unknown) => void = jest.fn();
  // Holds the settlement open until `finish` is called, which is after the unmount.
  settle.mockReturnValue(new Promise((resolve) => (finish = resolve)));
  await returnWith('4');
  unmount();
  finish(answer('Settled'));
  await waitFor(() => expect(store.getState().login.isOnboardingComplete).toBe(true));
});

test('a card that was charged as its page was closed is still settled', async () => {
  const { redraw } = show();
  await waitFor(() => expect(mockPage).toBeDefined());
  redraw(false);
  // Only a page that is drawn after the checkout has gone can end the next wait.
  mockPage = undefined;
  await waitFor(() => expect(mockPage?.uri).toBe('https://pay.example/'), { timeout: 5_000 });
  await returnWith('4');
  expect(mockOpenModal).toHaveBeenCalledWith(
    'UNFINISHED_PAYMENT',
    expect.objectContaining({ id: 'P1', result: { paymentStatus: '4', dttm: '1' } }),
  );
});
