/*
 * Gives a recap its last button: with a saved card it sends the order through `useTransaction`,
 * without one it opens the checkout modal. The stage of that transaction comes back as a change
 * notice, as a loading or failed source beside the card query, or, at 'done', as a success modal
 * and a move to the home.
 */
import { useEffect, useEffectEvent } from 'react';

import { ModalEnum } from '@/core/modals/modalEnum';
import { useModal, useModalOpener } from '@/core/modals/useModal';
import { goHome } from '@/core/navigation/goHome';
import { useSavedCard, useTransaction } from '@/features/payments';
import type { Source } from '../shell/useAttempt';
import type { PurchaseCart } from '../shell/usePurchaseCart';
import { useOrderRequest } from './useOrderRequest';

/** The last button of a recap that orders at once where a card is saved. */
export function useCompletion(cart: PurchaseCart, baNumber: string) {
  const { openModal } = useModalOpener();
  const success = useModal(ModalEnum.SUCCESS_MODAL);
  const saved = useSavedCard(baNumber);
  const order = useOrderRequest('tariff', cart, baNumber);
  const { stage, begin, tryAgain } = useTransaction('screen');
  const checkOut = () => openModal(ModalEnum.VERIFICATION_PAYMENT, { baNumber });

  const succeed = useEffectEvent(() => {
    success.openModal({
      header: 'krtv_purchase_order_recap_success_order_completion_title',
      buttonTitle: 'krtv_purchase_order_recap_success_order_completion_btn_content',
      onButtonPress: success.closeModal,
    });
    goHome();
  });
  // Depends on the stage alone, so a render with a new cart or modal does not announce the same
  // success again.
  useEffect(() => {
    if (stage === 'done') succeed();
  }, [stage]);

  const attempt: Source = {
    isLoading: stage === 'busy',
    isError: stage === 'failed',
    refetch: tryAgain,
  };
  return {
    hasCard: Boolean(saved.card),
    hasChanged: stage === 'changed',
    complete: saved.card ? () => begin(order.request()) : checkOut,
    sources: [saved, attempt],
  };
}
