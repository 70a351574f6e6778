import { useEffect, useRef } from 'react';

import { PimoConversationView } from '../pending/PimoConversationView';
import { PimoModal, type PimoModalHandle } from '../pending/PimoModal';

const ignore = () => undefined;

/** The chat above whatever is on screen. It shows itself again whenever `opening` changes. */
export default function ChatWindow({ opening }: { opening: number }) {
  const window = useRef<PimoModalHandle>(null);

  useEffect(() => window.current?.showModal(true), [opening]);

  return (
    <PimoModal ref={window} onHideModal={ignore}>
      <PimoConversationView />
    </PimoModal>
  );
}
