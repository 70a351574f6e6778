import { useRef } from 'react';

import { ModalEnum } from '@/core/modals/modalEnum';
import { useModal } from '@/core/modals/useModal';

/** Catalogue keys. */
interface Outcomes {
  success: { header: string; description: string };
  failure: { header: string; description: string; buttonTitle: string };
}

/** Makes one change at a time, and puts the message of how it went in place of the open modal. */
export function useOutcomeModals({ success, failure }: Outcomes) {
  const successModal = useModal(ModalEnum.SUCCESS_MODAL);
  const errorModal = useModal(ModalEnum.ERROR_MODAL);
  const isRunning = useRef(false);

  const fail = () => errorModal.openModal({ ...failure, onButtonPress: errorModal.closeModal });

  async function run(change: () => Promise<unknown>) {
    if (isRunning.current) return;
    isRunning.current = true;
    try {
      await change();
      successModal.openModal({ ...success, iconName: 'icTickSuccessHifi' });
    } catch {
      fail();
    }
  }

  return { run, fail };
}
