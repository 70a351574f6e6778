import { ModalEnum } from '@/core/modals/modalEnum';
import { useModalOpener } from '@/core/modals/useModal';
import { useSavedCard } from '@/features/payments';
import { goHome } from '../shell/leave';
import { useAttempt } from '../shell/useAttempt';
import { useOrder } from './useOrder';

/** The last button of a recap that orders at once where a card is saved. */
export function useCompletion(cartId: string, baNumber: string) {
  const { openModal } = useModalOpener();
  const saved = useSavedCard(baNumber);
  const order = useOrder('tariff', cartId, baNumber);
  const attempt = useAttempt();
  const checkOut = () => openModal(ModalEnum.VERIFICATION_PAYMENT, { baNumber });

  const orderAtOnce = () =>
    attempt.run(async () => {
      if (await order.place()) return checkOut();
      goHome();
      order.end();
    });

  return {
    hasCard: Boolean(saved.card),
    complete: saved.card ? orderAtOnce : checkOut,
    sources: [saved, attempt],
  };
}
