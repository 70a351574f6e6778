/*
 * Checks against a running test operator that `OrderPayment` does not act on an outdated card
 * list. After the login the cache is seeded with an empty list, and the view must still arrive at
 * the payment modal's cancel button without having asked for an order.
 */
import { startOperator, type RunningOperator } from '@/graphql/testing/runningOperator';

import { screen } from '@testing-library/react-native';

import { selectKRIDUserBillingAccount } from '@/core/session/identityAssetSelectors';
import { store } from '@/core/store/store';
import { constructPaymentGatewayConfig } from '@/features/payments';
import { queryClient, renderWithProviders } from '@/testing/render';
import { OrderPayment } from './OrderPayment';

jest.mock('@/platform/webView', () => ({}));
jest.mock('@/core/ui/LottieLoader/LottieLoader', () => ({ LottieLoader: () => null }));
jest.setTimeout(30_000);

let operator: RunningOperator;
beforeAll(async () => {
  operator = await startOperator();
});
afterAll(() => operator.stop());

it('shows a card that was saved since the last look, and orders nothing unasked', async () => {
  await operator.logIn('radka.simkova@example.com');
  const baNumber = selectKRIDUserBillingAccount(store.getState()) ?? '';
  // If this empty list were believed, `OrderPayment` would pick 'first' and call `order.request`,
  // which is `place` here, while rendering.
  queryClient.setQueryData(['bankCard', baNumber], { bankCard: [] });
  const place = jest.fn();

  renderWithProviders(
    <OrderPayment
      order={{ baNumber, request: place }}
      prices={{ chosenProductPrice: 299, chosenProductOriginalPrice: 299 }}
      config={constructPaymentGatewayConfig({ value: 299, unit: 'czk' }, 'Tarvo Basic')}
      onClose={jest.fn()}
      onOrdered={jest.fn()}
    />,
  );

  await screen.findByTestId('Payment_Modal_Cancel_Button', {}, { timeout: 10_000 });
  expect(place).not.toHaveBeenCalled();
});
