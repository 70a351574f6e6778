import { Suspense } from 'react';

import type { ScreenProps } from '@/core/navigation/ScreenPropsContext';
import { loadLater } from '../loadLater';

const PimoConversationView = loadLater(async () => ({
  default: (await import('../pending/PimoConversationView')).PimoConversationView,
}));

const assistant = {
  trayIcon: null,
  renderPimoModal: ({ hidePimoModal }: { hidePimoModal: () => void }) => (
    <Suspense fallback={null}>
      <PimoConversationView hidePimoModal={hidePimoModal} />
    </Suspense>
  ),
};

/** Prepares the assistant of both kinds of tray. The bottom bar has none. */
export async function TrayConfig({ setTrayVisable, setTrayConfig }: Partial<ScreenProps>) {
  setTrayVisable?.(false);
  setTrayConfig?.('main', assistant);
  setTrayConfig?.('secondLevel', {
    ...assistant,
    welcomeMessageBreakTime: 3000,
    notificationsBreakTime: 5000,
  });
}
