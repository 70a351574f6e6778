import { useStore } from 'react-redux';

import type { PlainModalName } from '@/core/modals/modalParams';
import { useModalOpener } from '@/core/modals/useModal';
import { selectIsGoldAuthenticated } from '@/core/session/loginSelectors';
import type { RootState } from '@/core/store/store';

/** Opens a modal after a delay, wherever the user has gone by then, unless they have logged out. */
export function useModalAfter() {
  const store = useStore<RootState>();
  const { openModal } = useModalOpener();
  return (delay: number, name: PlainModalName) =>
    void setTimeout(() => {
      if (selectIsGoldAuthenticated(store.getState())) openModal(name);
    }, delay);
}
