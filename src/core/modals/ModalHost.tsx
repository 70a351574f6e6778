import { useContext, useRef, type ComponentType } from 'react';
import { View } from 'react-native';

import { useIsAwake } from '@/core/hooks/useIsAwake';
import { DraftContext } from '@/core/session/draft';
import { countEndedLogins } from '@/core/session/loginEnd';
import { useCatalogueVersion } from '@/packages/foundation/services/useCatalogueVersion';
import { Modal } from './Modal';
import { ModalManagerContext, ModalStackContext } from './modalManagerContext';
import type { OpenModal } from './modalStack';
import { useModal, type ModalBodyProps } from './useModal';

interface ContentComponentProps {
  modal: OpenModal;
  component: ComponentType<ModalBodyProps>;
}

const NO_PARAMS = {};

function ContentComponent({ modal, component: Body }: ContentComponentProps) {
  const controls = useModal(modal.modalName);
  const isAwake = useIsAwake(!modal.followsAnother);
  return (
    <View style={{ flexShrink: 1, pointerEvents: isAwake ? 'auto' : 'none' }}>
      <DraftContext value={modal.draft}>
        <Body {...controls} openModalParams={modal.openModalParams ?? NO_PARAMS} />
      </DraftContext>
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
          // A sheet that slides away holds what was typed, which is not for the next login.
          key={`${countEndedLogins()} ${top.modalName}`}
          modal={top}
          component={definition.component as ComponentType<ModalBodyProps>}
        />
      )}
    </Modal>
  );
}
