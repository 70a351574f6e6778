import { createContext, type Dispatch } from 'react';

import { CloseHandlers } from './closeHandlers';
import type { ModalRegister } from './modalRegister';
import { INITAL_MODAL_STATE, type ModalAction } from './modalStack';

export interface ModalManager {
  register: Partial<ModalRegister> & { ''?: undefined };
  dispatch: Dispatch<ModalAction>;
  closeHandlers: CloseHandlers;
}

/** Changes only when a login ends, so whoever only opens modals is not drawn again with them. */
export const ModalManagerContext = createContext<ModalManager>({
  register: {},
  dispatch: () => undefined,
  closeHandlers: new CloseHandlers(),
});

export const ModalStackContext = createContext(INITAL_MODAL_STATE);
