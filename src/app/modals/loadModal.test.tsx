/*
 * Opens a modal whose code fails to load and checks what stands in its place. Both tests go
 * through `openOffline`, which registers the modal, opens it and waits for the retry button. They
 * differ only in `withCloseButton`.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { ModalEnum } from '@/core/modals/modalEnum';
import { useModal } from '@/core/modals/useModal';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { renderHookWithProviders } from '@/testing/render';
import { loadModal } from './loadModal';

/**
 * The import rejects on each attempt, so the failure view stays. `result` is returned rather than
 * `result.current`, because a later render replaces `current` and a copy would still show the
 * modal open after the press.
 */
async function openOffline(withCloseButton?: boolean) {
  jest.spyOn(LoggerManager, 'warn').mockImplementation();
  const component = loadModal<object>(() => Promise.reject(new Error('Offline')));
  const { result } = renderHookWithProviders(() => useModal(ModalEnum.COOKIES), {
    modals: { [ModalEnum.COOKIES]: { component, config: { withCloseButton } } },
  });
  act(() => result.current.openModal());
  await screen.findByTestId('retryButton');
  return result;
}

test('a modal whose code cannot be loaded is closed by a button with words on it', async () => {
  const modal = await openOffline();
  fireEvent.press(screen.getByText('spoken_close'));
  expect(modal.current.isModalOpen).toBe(false);
});

test('one that must be answered gets no such way round it', async () => {
  await openOffline(false);
  expect(screen.queryByText('spoken_close')).toBeNull();
});
