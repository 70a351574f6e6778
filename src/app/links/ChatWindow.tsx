import { useCallback, useEffect, useRef } from 'react';

import { PimoConversationView, PimoModal, type PimoModalHandle } from '@/features/chat';

/** The chat above whatever is on screen. It shows itself again whenever `opening` changes. */
export default function ChatWindow({ opening }: { opening: number }) {
  const chat = useRef<PimoModalHandle>(null);
  const hide = useCallback(() => chat.current?.hideModal(), []);

  useEffect(() => chat.current?.showModal(true), [opening]);

  return (
    <PimoModal ref={chat}>
      <PimoConversationView hidePimoModal={hide} />
    </PimoModal>
  );
}
