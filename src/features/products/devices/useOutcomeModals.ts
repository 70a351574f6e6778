import { useState } from 'react';

import { isGraphQLError } from '@/api/gateway/errorReasons';
import { useIsGone } from '@/core/hooks/useIsGone';
import { modalAdapter } from '@/core/modals/modalAdapter';
import { ModalEnum } from '@/core/modals/modalEnum';
import { useModal } from '@/core/modals/useModal';
import { useOneAtATime } from '@/packages/foundation/hooks/useOneAtATime';
import { isOffline } from '@/platform/networkState';

interface Failure {
  header: string;
  description: string;
  buttonTitle: string;
}

/** Catalogue keys. */
interface Outcomes {
  success: { header: string; description: string };
  failure: Failure;
  /** Says that nobody knows, where the operator has not refused and tells nobody what it holds. */
  doubt?: Failure;
}

/** Makes one change, and puts the message of how it went in place of the modal that asked for it. */
export function useOutcomeModals({ success, failure, doubt = failure }: Outcomes) {
  const successModal = useModal(ModalEnum.SUCCESS_MODAL);
  const errorModal = useModal(ModalEnum.ERROR_MODAL);
  const [isRunning, setIsRunning] = useState(false);
  const oneAtATime = useOneAtATime();
  const isGone = useIsGone();

  const succeed = () => successModal.openModal({ ...success, iconName: 'icTickSuccessHifi' });
  const regret = (message: Failure) =>
    errorModal.openModal({ ...message, onButtonPress: errorModal.closeModal });
  const fail = () => regret(failure);

  const run = (change: () => Promise<unknown>) =>
    oneAtATime(async () => {
      setIsRunning(true);
      const wasSent = !isOffline();
      const tell = await change().then(
        () => succeed,
        (error: unknown) => () => regret(wasSent && !isGraphQLError(error) ? doubt : failure),
      );
      if (isGone.current) modalAdapter.sayLater(tell);
      else tell();
    });

  return { isRunning, run, fail };
}
