/*
 * Checks two rules of the controller hook: which source wins when the texts are merged, and that a
 * late answer cannot pass for a newer one.
 */
import { act, renderHook } from '@testing-library/react-native';

import { useMyPlanExtrasModal, type ExtrasSettings } from './useMyPlanExtrasModal';

it('lays the texts of a kind over the host, and the host over the texts of data', () => {
  const Config = {
    data: { title: 'data', paymentTypeTitle: 'data', paymentAmountTitle: 'data' },
    sms: { title: 'sms' },
  };
  const initialProps: ExtrasSettings = {
    Config,
    addExtraPlanData: { sms: { title: 'host', paymentTypeTitle: 'host' } },
  };
  const { result, rerender } = renderHook(useMyPlanExtrasModal, { initialProps });
  act(() => result.current.toggleAddUsageModal('sms'));
  // Each field shows one layer: title from the kind's own texts, paymentTypeTitle from the host,
  // paymentAmountTitle from data.
  expect(result.current.extraModalJson).toEqual({
    title: 'sms',
    paymentTypeTitle: 'host',
    paymentAmountTitle: 'data',
  });

  const options = [{ title: 'late' }];
  // A new addExtraPlanData object after the opening is laid on top, yet the title stays as the
  // late record has none.
  rerender({ Config, addExtraPlanData: { sms: { options } } });
  expect(result.current.extraModalJson).toMatchObject({ title: 'sms', options });
});

it('does not take the answer to an abandoned purchase for that of the next', async () => {
  // Keeps the resolvers, so the test decides when each purchase is answered.
  const answers: ((value: string) => void)[] = [];
  const onPressAddConfirmation = () => new Promise((resolve) => answers.push(resolve));
  const { result } = renderHook(() => useMyPlanExtrasModal({ onPressAddConfirmation }));
  const buy = () =>
    act(() => result.current.handleConfirmButtonPress({ title: 'once' }, { title: '1' }));
  buy();
  act(() => result.current.closeModal());
  buy();
  // Closing ended the first turn, so its answer must leave the second purchase loading.
  await act(async () => answers[0]?.('first'));
  expect(result.current.isLoading).toBe(true);
  await act(async () => answers[1]?.('second'));
  expect(result.current.doneLoadingSubtitlePlaceholders[0]).toBe('second');
});
