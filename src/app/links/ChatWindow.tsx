/*
 * Keeps the conversation in a modal that is shown and hidden through a ref, and tells the parent
 * through `onToggle` whether it is open.
 */
import { useCallback, useEffect, useRef } from 'react';

import { PimoConversationView, PimoModal, type PimoModalHandle } from '@/features/chat';

interface ChatWindowProps {
  opening: number;
  onToggle: (isOpen: boolean) => void;
}

/** The chat above whatever is on screen. It shows itself again whenever `opening` changes. */
export default function ChatWindow({ opening, onToggle }: ChatWindowProps) {
  const chat = useRef<PimoModalHandle>(null);
  const hide = useCallback(() => {
    chat.current?.hideModal();
    onToggle(false);
  }, [onToggle]);

  useEffect(() => {
    chat.current?.showModal(true);
    onToggle(true);
    // Runs before a new showing and on unmount, so the parent is not left believing that a removed
    // chat is still open.
    return () => onToggle(false);
  }, [opening, onToggle]);

  return (
    <PimoModal ref={chat} onHideModal={() => onToggle(false)}>
      <PimoConversationView hidePimoModal={hide} />
    </PimoModal>
  );
}
