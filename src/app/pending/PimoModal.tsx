/*
 * Opens a modal through a ref instead of a prop: the parent calls the handle, and hears through a
 * callback when the window closes. The flag given on opening is kept while the window is shown and
 * handed back on closing.
 */
import { useImperativeHandle, useState, type ReactNode, type Ref } from 'react';

import { Modal } from '@/core/modals/Modal';

export interface PimoModalHandle {
  showModal: (withAvatar: boolean) => void;
}

interface PimoModalProps {
  ref?: Ref<PimoModalHandle>;
  onHideModal: (withAvatar: boolean) => void;
  children?: ReactNode;
}

/** Stands for the window of the chat, which is still to come. */
export function PimoModal({ ref, onHideModal, children }: PimoModalProps) {
  // Undefined means hidden. The flag is wrapped in an object because a bare false would read as
  // hidden too: `{ withAvatar: false }` is truthy and opens the window.
  const [shown, setShown] = useState<{ withAvatar: boolean }>();
  useImperativeHandle(ref, () => ({ showModal: (withAvatar) => setShown({ withAvatar }) }), []);

  const hide = () => {
    setShown(undefined);
    // The state set above changes only with the next render, so `shown` still holds the flag of
    // the window being closed.
    onHideModal(shown?.withAvatar ?? false);
  };
  return (
    <Modal isVisible={Boolean(shown)} toggleModal={hide}>
      {children}
    </Modal>
  );
}
