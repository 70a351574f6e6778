import { ModalEnum } from '@/core/modals/modalEnum';
import { useModal, useModalOpener } from '@/core/modals/useModal';
import { useSavedCard } from '@/features/payments';
import { goHome } from '../shell/leave';
import { useAttempt } from '../shell/useAttempt';
import { useOrder } from './useOrder';

/** The last button of a recap that orders at once where a card is saved. */
export function useCompletion(cartId: string, baNumber: string) {
  const { openModal } = useModalOpener();
  const success = useModal(ModalEnum.SUCCESS_MODAL);
  const saved = useSavedCard(baNumber);
  const order = useOrder('tariff', cartId, baNumber);
  const attempt = useAttempt();
  const checkOut = () => openModal(ModalEnum.VERIFICATION_PAYMENT, { baNumber });

  const orderAtOnce = () =>
    attempt.run(async () => {
      if (await order.place()) return checkOut();
      success.openModal({
        header: 'krtv_purchase_order_recap_success_order_completion_title',
        buttonTitle: 'krtv_purchase_order_recap_success_order_completion_btn_content',
        onButtonPress: success.closeModal,
      });
      goHome();
      order.end();
    });

  return {
    hasCard: Boolean(saved.card),
    complete: saved.card ? orderAtOnce : checkOut,
    sources: [saved, attempt],
  };
}
