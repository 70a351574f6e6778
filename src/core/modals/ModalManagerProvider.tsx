import { useMemo, useReducer, useState, type ReactNode } from 'react';

import { CloseHandlers } from './closeHandlers';
import type { ModalRegister } from './modalRegister';
import { ModalHost } from './ModalHost';
import { ModalManagerContext, ModalStackContext } from './modalManagerContext';
import { INITAL_MODAL_STATE, modalReducer } from './modalStack';

interface ModalManagerProviderProps {
  register: ModalRegister;
  children: ReactNode;
}

/** Lets everything inside open modals, and shows them. */
export function ModalManagerProvider({ register, children }: ModalManagerProviderProps) {
  const [stack, dispatch] = useReducer(modalReducer, INITAL_MODAL_STATE);
  const [closeHandlers] = useState(() => new CloseHandlers());
  const manager = useMemo(() => ({ register, dispatch, closeHandlers }), [register, closeHandlers]);
  return (
    <ModalManagerContext.Provider value={manager}>
      <ModalStackContext.Provider value={stack}>
        {children}
        <ModalHost />
      </ModalStackContext.Provider>
    </ModalManagerContext.Provider>
  );
}
