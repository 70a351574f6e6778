import { useContext, useMemo } from 'react';

import type { CloseHandler } from './closeHandlers';
import type { ModalConfig } from './modalDefinition';
import type { ModalName } from './modalEnum';
import { ModalManagerContext, ModalStackContext } from './modalManagerContext';
import type { ModalArguments, ModalParams } from './modalParams';
import { getModalIndex } from './modalStack';

export interface ModalControls<Name extends ModalName = ModalName> {
  /** Also true while another modal covers it. */
  isModalOpen: boolean;
  openModal: (...params: ModalArguments<Name>) => void;
  closeModal: () => void;
  closeAllModals: () => void;
  /** For when the user closes the modal, not when the app does. Returns the handler's remover. */
  setOnCloseHandler: (handler: CloseHandler) => () => void;
  /** @param title a catalogue key */
  setTitle: (title: string) => void;
  /** @param merge keep what was set before; true by default */
  setConfig: (config: ModalConfig, merge?: boolean) => void;
}

interface BodyProps<Params> extends Omit<ModalControls, 'openModal'> {
  /** Empty when the modal was opened without any. */
  openModalParams: Params;
}

/** What the host hands to the component of a modal. */
export type ModalBodyProps<Name extends ModalName = ''> = BodyProps<ModalParams<Name>>;

/** Opens any modal by its name. */
export function useModalOpener() {
  const { register, dispatch } = useContext(ModalManagerContext);
  return useMemo(
    () => ({
      openModal<Name extends ModalName>(
        modalName: Name,
        ...[openModalParams]: ModalArguments<Name>
      ) {
        const definition = register[modalName];
        if (definition) dispatch({ type: 'openModal', modalName, openModalParams, definition });
      },
    }),
    [register, dispatch],
  );
}

/**
 * Controls one modal.
 *
 * The operations are new ones after every change of the open modals, so that an effect that
 * configures a modal runs again when that modal is opened again.
 */
export function useModal<Name extends ModalName>(modalName: Name): ModalControls<Name> {
  const { dispatch, closeHandlers } = useContext(ModalManagerContext);
  const stack = useContext(ModalStackContext);
  const { openModal } = useModalOpener();

  return useMemo(
    () => ({
      isModalOpen: getModalIndex(stack, modalName) !== -1,
      openModal: (...params) => openModal(modalName, ...params),
      closeModal: () => dispatch({ type: 'closeModal', modalName }),
      closeAllModals: () => dispatch({ type: 'closeAllModals' }),
      setOnCloseHandler: (handler) => closeHandlers.add(modalName, handler),
      setTitle: (title) => dispatch({ type: 'setTitle', modalName, title }),
      setConfig: (config, merge = true) =>
        dispatch({ type: 'setConfig', modalName, config, merge }),
    }),
    [modalName, stack, dispatch, closeHandlers, openModal],
  );
}
