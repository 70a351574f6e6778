import { useEffect } from 'react';

import { ModalEnum } from '@/core/modals/modalEnum';
import { useModalOpener } from '@/core/modals/useModal';
import { selectUserId } from '@/core/session/loginSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { readUnfinishedPayment } from '../gateway/unfinishedPayment';

/** Brings back the payment that the customer was in the middle of when the app last ended. */
export function useResumePayment() {
  const userId = useAppSelector(selectUserId);
  const { openModal } = useModalOpener();

  useEffect(() => {
    if (!userId) return;
    let isCurrent = true;
    void readUnfinishedPayment(userId).then((payment) => {
      if (payment && isCurrent) openModal(ModalEnum.UNFINISHED_PAYMENT, payment);
    });
    return () => {
      isCurrent = false;
    };
  }, [userId, openModal]);
}
