import { Suspense, useContext, useRef } from 'react';

import { LoadingSpinner } from '@/packages/foundation/components/LoadingSpinner/LoadingSpinner';
import { Modal } from './Modal';
import type { ModalDefinition } from './modalDefinition';
import { ModalManagerContext, ModalStackContext } from './modalManagerContext';
import type { OpenModal } from './modalStack';
import { useModal } from './useModal';

interface ModalContentProps {
  modal: OpenModal;
  component: ModalDefinition['component'];
}

function ModalContent({ modal, component: Body }: ModalContentProps) {
  const controls = useModal(modal.modalName);
  return (
    <Suspense fallback={<LoadingSpinner />}>
      <Body {...controls} openModalParams={modal.openModalParams} />
    </Suspense>
  );
}

/** The one sheet in which the topmost open modal is shown. */
export function ModalHost() {
  const { register, dispatch, closeHandlers } = useContext(ModalManagerContext);
  const [top] = useContext(ModalStackContext);
  const closed = useRef<OpenModal>(undefined);

  const definition = top && register[top.modalName];
  const config = { ...definition?.config, ...top?.runtimeParams.config };

  const close = () => {
    // The sheet can still be pressed while it leaves.
    if (!top || closed.current === top) return;
    closed.current = top;
    dispatch({ type: 'closeModal', modalName: top.modalName });
    closeHandlers.run(top.modalName);
  };

  return (
    <Modal
      {...config}
      title={top?.runtimeParams.title || config.title}
      isVisible={Boolean(top)}
      toggleModal={close}
    >
      {top && definition && (
        <ModalContent key={top.modalName} modal={top} component={definition.component} />
      )}
    </Modal>
  );
}
