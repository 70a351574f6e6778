/*
 * Works out the wizard's step from the SIM cards of the number and the step shown before. While
 * the order step is up, the cards are read every 15 seconds, and a new status of the eSIM moves
 * the wizard on without a press. A failed read opens the error modal, except in the order step,
 * where the read is quietly repeated.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { ModalEnum } from '@/core/modals/modalEnum';
import { useModal } from '@/core/modals/useModal';
import { SimCardStatus } from '@/graphql/model/simCard/simCardStatus';
import {
  getNewESimCardFromSimToESimSwapOperation,
  type SimCard,
} from '@/graphql/model/simCard/simCards';
import { useSimCard } from '@/graphql/sim/useSimCard';

/**
 * The numbers carry meaning: the screen subtracts one to get the index in its stepper.
 */
export enum StepTypes {
  INTRO = 1,
  CREATE_ORDER = 2,
  ACTIVATE_ESIM = 3,
  LOADING = 4,
}

export const CHECK_ESIM_ACTIVE_INTERVAL = 15_000;

/**
 * Passed to both reads behind useSimCard, and only in the order step. The other steps do not poll.
 */
const again = { refetchInterval: CHECK_ESIM_ACTIVE_INTERVAL };
const polling = { simResourceCustomParams: again, subscriberOrdersCustomParams: again };

const failure = {
  header: 'change_email_modal_error_title',
  description: 'esim_swap_wizard_step_2_error_message',
  buttonTitle: 'button_try_again',
};

/**
 * The status of the new card decides first, whatever step is shown. With no new card the order
 * step is kept, because an order just placed may not be listed yet, and other steps become the
 * intro. A card with any other status leads to the intro too.
 */
function getTargetStep(newCard: SimCard | undefined, step: StepTypes) {
  switch (newCard?.status) {
    case SimCardStatus.ESIM_SWAP_NOT_READY_FOR_ACTIVATION:
      return StepTypes.CREATE_ORDER;
    case SimCardStatus.ESIM_SWAP_READY_FOR_ACTIVATION:
      return StepTypes.ACTIVATE_ESIM;
    default:
      return !newCard && step === StepTypes.CREATE_ORDER ? step : StepTypes.INTRO;
  }
}

/** The step follows the new eSIM, so a swap that was left is taken up where it stands. */
export function useESimSwapWizard(serviceNumber: string, leave: () => void) {
  const [step, setStep] = useState(StepTypes.LOADING);
  const isWaiting = step === StepTypes.CREATE_ORDER;
  const sims = useSimCard({
    customServiceNumber: serviceNumber,
    customQueryParams: isWaiting ? polling : undefined,
  });
  const newCard = getNewESimCardFromSimToESimSwapOperation(sims.simCardData);

  // The order step is kept even while the cards are loading. Switching to LOADING would unmount
  // its component, which places the order and runs the deadline.
  const whileUnknown = sims.isLoading && !isWaiting ? StepTypes.LOADING : step;
  const next = sims.isSuccess ? getTargetStep(newCard, step) : whileUnknown;
  // Setting state during rendering makes React render again at once, without first showing the
  // outdated step. The comparison ends the loop, as the same cards lead to the same step the
  // second time.
  if (next !== step) setStep(next);

  const { openModal, closeModal, setOnCloseHandler } = useModal(ModalEnum.ERROR_MODAL);
  // The button only reads the cards again. The modal is closed by the cleanup of the effect below,
  // once isError or isWaiting changes.
  const showFailure = useEffectEvent(() =>
    openModal({ ...failure, onButtonPress: () => void sims.refetch() }),
  );
  const hideFailure = useEffectEvent(closeModal);
  const readAgain = useEffectEvent(() => void sims.refetch());
  useEffect(() => {
    if (!sims.isError) return;
    if (isWaiting) {
      // It says nothing of the order that is under way.
      const timer = setInterval(() => readAgain(), CHECK_ESIM_ACTIVE_INTERVAL);
      return () => clearInterval(timer);
    }
    showFailure();
    return () => hideFailure();
  }, [sims.isError, isWaiting]);

  // Decides what closing the error modal means: once a swap has begun it leads to the intro,
  // before that it leaves the wizard.
  const hasBegun = isWaiting || step === StepTypes.ACTIVATE_ESIM;
  // The intro lasts only if no new card is listed. With a card that is not ready for activation,
  // getTargetStep brings the order step back straight away.
  const startOver = () => setStep(StepTypes.INTRO);
  useEffect(
    () => setOnCloseHandler(hasBegun ? () => setStep(StepTypes.INTRO) : leave),
    [hasBegun, leave, setOnCloseHandler],
  );

  return {
    step,
    newCard,
    /** Only a list that has been read tells that there is no such eSIM yet. */
    needsOrder: sims.isSuccess && !newCard,
    begin: () => setStep(StepTypes.CREATE_ORDER),
    startOver,
    // Trying again does not repeat the order from here. It leads to the intro, and continuing from
    // there mounts the order step afresh.
    reportFailedOrder: () =>
      openModal({
        ...failure,
        onButtonPress() {
          closeModal();
          startOver();
        },
      }),
  };
}
