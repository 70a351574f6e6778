/*
 * Keeps the stack of open modals and shares it through two contexts, one for the means to change
 * it and one for the stack itself, so that a change of the stack leaves the first untouched. The
 * host drawn after the children reads both. Code outside React reaches the same stack through
 * modalAdapter.
 */
import {
  useCallback,
  useEffect,
  useMemo,
  useReducer,
  useState,
  useSyncExternalStore,
  type ReactNode,
} from 'react';

import { countEndedLogins, onLoginEnd } from '@/core/session/loginEnd';
import { CloseHandlers } from './closeHandlers';
import type { ModalRegister } from './modalRegister';
import { modalAdapter } from './modalAdapter';
import { ModalHost } from './ModalHost';
import { ModalManagerContext, ModalStackContext, type ModalManager } from './modalManagerContext';
import { getLasting, INITAL_MODAL_STATE, modalReducer, type ModalAction } from './modalStack';
import { useLateWords } from './useLateWords';

interface ModalManagerProviderProps {
  register: Partial<ModalRegister>;
  children: ReactNode;
}

/** Modals end with the login, and what still runs of it, a timer or a late answer, opens no more. */
function useModalStack(register: ModalManager['register']) {
  const [stack, change] = useReducer(modalReducer, INITAL_MODAL_STATE);
  const endedLogins = useSyncExternalStore(onLoginEnd, countEndedLogins);
  useEffect(() => onLoginEnd(() => change({ type: 'closeAllModals' })), []);
  // Runs again after each change of the stack, as getLasting would otherwise answer from an older
  // one.
  useEffect(() => {
    modalAdapter.getLasting = () => getLasting(stack, register);
    modalAdapter.reopen = (modals) => change({ type: 'reopenModals', modals });
  }, [stack, register]);
  const dispatch = useCallback(
    (action: ModalAction) => {
      // A dispatch kept from an earlier login still holds the count of its own render, say 2, and
      // does nothing once the count is 3.
      if (endedLogins === countEndedLogins()) change(action);
    },
    [endedLogins],
  );
  return [stack, dispatch] as const;
}

/** Lets everything inside open modals, and shows them. */
export function ModalManagerProvider({ register, children }: ModalManagerProviderProps) {
  const [stack, dispatch] = useModalStack(register);
  useLateWords(stack.length === 0);
  // One instance for the provider's whole life; a new one would lose the handlers already added
  // and change the manager.
  const [closeHandlers] = useState(() => new CloseHandlers());
  const manager = useMemo(
    () => ({ register, dispatch, closeHandlers }),
    [register, dispatch, closeHandlers],
  );
  return (
    <ModalManagerContext.Provider value={manager}>
      <ModalStackContext.Provider value={stack}>
        {children}
        <ModalHost />
      </ModalStackContext.Provider>
    </ModalManagerContext.Provider>
  );
}
