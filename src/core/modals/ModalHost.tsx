import { useContext, useEffect, useRef, useState, type ComponentType } from 'react';
import { View } from 'react-native';

import { useCatalogueVersion } from '@/packages/foundation/services/useCatalogueVersion';
import { Modal } from './Modal';
import { ModalManagerContext, ModalStackContext } from './modalManagerContext';
import type { OpenModal } from './modalStack';
import { useModal, type ModalBodyProps } from './useModal';

interface ContentComponentProps {
  modal: OpenModal;
  component: ComponentType<ModalBodyProps>;
}

/** Longer than the pause inside a double press, shorter than anybody reads. */
const DOUBLE_PRESS = 300;

const NO_PARAMS = {};

function ContentComponent({ modal, component: Body }: ContentComponentProps) {
  const controls = useModal(modal.modalName);
  const [isReady, setIsReady] = useState(!modal.followsAnother);
  useEffect(() => {
    const timer = setTimeout(() => setIsReady(true), DOUBLE_PRESS);
    return () => clearTimeout(timer);
  }, []);

  // The second half of a double press must not hit what has just taken the place of its button.
  return (
    <View style={{ flexShrink: 1, pointerEvents: isReady ? 'auto' : 'none' }}>
      <Body {...controls} openModalParams={modal.openModalParams ?? NO_PARAMS} />
    </View>
  );
}

/** The one sheet in which the topmost open modal is shown. */
export function ModalHost() {
  // A link can change the language under an open modal.
  useCatalogueVersion();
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
        <ContentComponent
          key={top.modalName}
          modal={top}
          component={definition.component as ComponentType<ModalBodyProps>}
        />
      )}
    </Modal>
  );
}
