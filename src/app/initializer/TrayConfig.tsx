/*
 * Hides the tray and hands the same chat assistant to the main and the second-level tray, the
 * latter with two break times of its own. The chat feature is imported dynamically, through the
 * modal loader.
 */
import type { ScreenProps } from '@/core/navigation/ScreenPropsContext';
import { loadModal } from '../modals/loadModal';

const PimoConversationView = loadModal(async () => ({
  default: (await import('@/features/chat')).PimoConversationView,
}));

const assistant = {
  trayIcon: null,
  renderPimoModal: ({ hidePimoModal }: { hidePimoModal: () => void }) => (
    <PimoConversationView hidePimoModal={hidePimoModal} />
  ),
};

/** Prepares the assistant of both kinds of tray. The bottom bar has none. */
export async function TrayConfig({ setTrayVisable, setTrayConfig }: Partial<ScreenProps>) {
  // Each setter is optional, so a caller may pass only some.
  setTrayVisable?.(false);
  setTrayConfig?.('main', assistant);
  setTrayConfig?.('secondLevel', {
    ...assistant,
    welcomeMessageBreakTime: 3000,
    notificationsBreakTime: 5000,
  });
}
