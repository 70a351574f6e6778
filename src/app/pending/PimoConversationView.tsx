import type { ComponentType } from 'react';

import { pendingModal } from './pendingModal';

/** Stands for the conversation with the assistant. */
export const PimoConversationView: ComponentType<{ hidePimoModal?: () => void }> =
  pendingModal('PimoConversationView');
