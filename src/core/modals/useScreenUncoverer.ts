import { useContext } from 'react';

import { ModalManagerContext, ModalStackContext } from './modalManagerContext';

/** Closes the modals above the screens, but for those that the customer has to answer. */
export function useScreenUncoverer() {
  const { register, dispatch } = useContext(ModalManagerContext);
  const stack = useContext(ModalStackContext);
  return () => {
    for (const { modalName, runtimeParams } of stack) {
      const { withCloseButton = true } = {
        ...register[modalName]?.config,
        ...runtimeParams.config,
      };
      if (withCloseButton) dispatch({ type: 'closeModal', modalName });
    }
  };
}
