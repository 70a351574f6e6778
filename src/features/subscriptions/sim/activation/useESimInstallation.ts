/*
 * Runs the installation of an eSIM and reports whether one is in progress. A successful run calls
 * onInstalled, if given, and an unsuccessful one opens an error dialog whose button starts over
 * with the same card.
 */
import { useState } from 'react';

import { ModalEnum } from '@/core/modals/modalEnum';
import { useModal } from '@/core/modals/useModal';
import type { SimCard } from '@/graphql/model/simCard/simCards';
import { useActivateESim, type UserJournies } from '@/graphql/sim/useActivateESim';
import { useOneAtATime } from '@/packages/foundation/hooks/useOneAtATime';

const failure = {
  header: 'activate_sim_failed_modal_title',
  description: 'esim_activation_failed_description',
  buttonTitle: 'button_try_again',
};

/** Puts an eSIM on this phone, one at a time. Where that fails, the customer may try again. */
export function useESimInstallation(journey: UserJournies, onInstalled?: () => void) {
  const { activateESim } = useActivateESim(journey);
  const { openModal, closeModal } = useModal(ModalEnum.ERROR_MODAL);
  const oneAtATime = useOneAtATime();
  const [isInstalling, setIsInstalling] = useState(false);

  const install = (card: SimCard) =>
    void oneAtATime(async () => {
      setIsInstalling(true);
      // finally clears the flag on rejection too, so the pending view cannot remain after the
      // attempt has ended.
      const isInstalled = await activateESim(card).finally(() => setIsInstalling(false));
      if (isInstalled) return onInstalled?.();
      openModal({
        ...failure,
        // The error dialog is closed before the retry, which goes through oneAtATime like any
        // first attempt.
        onButtonPress() {
          closeModal();
          install(card);
        },
      });
    });

  return { isInstalling, install };
}
