/*
 * Drives the detail screen through one cycle against a running operator: loading, failure, retry,
 * price. The operator starts once before the tests and is stopped after them.
 */
import { startOperator, type RunningOperator } from '@/graphql/testing/runningOperator';

import { fireEvent, screen } from '@testing-library/react-native';

import { renderWithProviders } from '@/testing/render';
import AddonDetailScreen from './AddonDetailScreen';

jest.mock('@/core/navigation/routeParams', () => ({
  ...jest.requireActual('@/core/navigation/routeParams'),
  // Only this hook is replaced; the rest of the module stays real.
  useRouteParams: () => ({ id: 'DASCOUNTTARVO01' }),
}));
jest.setTimeout(30_000);

let operator: RunningOperator;
beforeAll(async () => {
  operator = await startOperator();
});
afterAll(() => operator.stop());

test('a pack is waited for, its failure is told, and the retry brings it', async () => {
  await operator.logIn('tereza.lipova@example.com');
  // The fault has to be in place before the render, or the first request could succeed and no
  // retry button would appear.
  await operator.addFault({ service: 'gateway', answer: { status: 503 } });
  renderWithProviders(<AddonDetailScreen />, { language: 'en' });
  expect(screen.getByTestId('loadingView')).toBeTruthy();

  const retry = await screen.findByTestId('retryButton');
  expect(screen.queryByTestId('loadingView')).toBeNull();
  await operator.removeFaults();
  fireEvent.press(retry);
  expect(await screen.findByText('99 CZK')).toBeTruthy();
  expect(screen.queryByTestId('retryButton')).toBeNull();
});
