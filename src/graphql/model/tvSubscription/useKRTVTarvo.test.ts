/*
 * Runs the TV subscription hook against a running operator shared by the tests. Each test logs in
 * its own customer first, then reads the hook's answer or its current state.
 */
import {
  answerOf,
  type RunningOperator,
  startOperator,
  stateOf,
} from '../../testing/runningOperator';
import { selectUserAssetById } from '@/core/session/assetSelectors';
import { store } from '@/core/store/store';
import { useDigisubUserAssets } from './digisubAssets';
import { useKRTVTarvo } from './useKRTVTarvo';

let operator: RunningOperator;
beforeAll(async () => {
  operator = await startOperator();
});
afterAll(() => operator.stop());

test('the TV subscriptions of one customer in every state', async () => {
  await operator.logIn('jiri.tesar@example.com');
  const { products } = await answerOf(() => useKRTVTarvo());
  // The list is compared in order: the row with the empty number is an order without a product,
  // and it precedes the products of its account.
  expect(
    products.map(({ serviceNumber, productInfo, billingInfo }) => [
      serviceNumber,
      productInfo.status,
      billingInfo.status,
    ]),
  ).toEqual([
    ['', 'KRTV_TARVO_WAITING_FOR_ACTIVATION', undefined],
    ['80100410', 'KRTV_TARVO_WAITING_FOR_ACTIVATION', undefined],
    ['80100411', 'KRTV_TARVO_ACTIVE', 'KRTV_TARVO_PAYMENT_FAILED'],
    ['80100412', 'KRTV_TARVO_CANCEL_RAISED', undefined],
  ]);
});

test('payments are read only of the wanted services', async () => {
  await operator.logIn('jiri.tesar@example.com');
  // The asset is read from the store after the log-in, as the hook matches products by its id.
  const wanted = selectUserAssetById('80100412')(store.getState());
  const { products } = await answerOf(() => useKRTVTarvo({ userAssets: [wanted] }));
  // All four rows stay in the list; the choice of 80100412 narrows just the payments, so the
  // others have no price.
  expect(products.map(({ billingInfo }) => billingInfo.nextPaymentPrice)).toEqual([
    undefined,
    undefined,
    undefined,
    499,
  ]);
});

test('without a digital subscription there is nothing to read', async () => {
  await operator.logIn('karel.sykora@example.com');
  const { assets } = await answerOf(() => useDigisubUserAssets({ excludeDigisubAssets: true }));
  expect(assets).toHaveLength(4);
  // With no account to ask, the list is empty and isSuccess stays false, so callers can't take it
  // for a finished answer.
  expect(stateOf(() => useKRTVTarvo())).toMatchObject({ products: [], isSuccess: false });
});
