import { useState } from 'react';

import { useIsGone } from '@/core/hooks/useIsGone';
import { modalAdapter } from '@/core/modals/modalAdapter';
import { ModalEnum } from '@/core/modals/modalEnum';
import { useModal } from '@/core/modals/useModal';
import { useOneAtATime } from '@/packages/foundation/hooks/useOneAtATime';

/** Catalogue keys. */
interface Outcomes {
  success: { header: string; description: string };
  failure: { header: string; description: string; buttonTitle: string };
}

/** Makes one change, and puts the message of how it went in place of the modal that asked for it. */
export function useOutcomeModals({ success, failure }: Outcomes) {
  const successModal = useModal(ModalEnum.SUCCESS_MODAL);
  const errorModal = useModal(ModalEnum.ERROR_MODAL);
  const [isRunning, setIsRunning] = useState(false);
  const oneAtATime = useOneAtATime();
  const isGone = useIsGone();

  const succeed = () => successModal.openModal({ ...success, iconName: 'icTickSuccessHifi' });
  const fail = () => errorModal.openModal({ ...failure, onButtonPress: errorModal.closeModal });

  const run = (change: () => Promise<unknown>) =>
    oneAtATime(async () => {
      setIsRunning(true);
      const tell = await change().then(
        () => succeed,
        () => fail,
      );
      if (isGone.current) modalAdapter.sayLater(tell);
      else tell();
    });

  return { isRunning, run, fail };
}
