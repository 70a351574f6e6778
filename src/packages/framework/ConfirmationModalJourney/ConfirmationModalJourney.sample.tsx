/*
 * Runs the journey with a pretended order that succeeds or fails after 800 ms.
 */
import { useRef } from 'react';

import { KRButton } from '@/packages/foundation/components/KRButton/KRButton';
import type { Sample } from '@/packages/foundation/sample';
import {
  ConfirmationModalJourney,
  type ConfirmationModalJourneyHandle,
} from './ConfirmationModalJourney';

const configs = {
  confirmationQuickActionConfig: {
    title: 'Video pass',
    description: 'Add the pass to your plan?',
    confirmButtonTitle: 'Add',
    cancelButtonTitle: 'Cancel',
  },
  loadingScreenConfig: { subTitle: 'Adding the pass…' },
  successConfigScreen: { title: 'The pass is yours', primaryButtonProps: { title: 'Done' } },
  failureConfigScreen: {
    title: 'That did not work',
    primaryButtonProps: { title: 'Try again' },
    secondaryButtonProps: { title: 'Close' },
  },
};

/**
 * One component serves both samples; `fails` decides how the order ends.
 */
function Journey({ fails = false }) {
  const journey = useRef<ConfirmationModalJourneyHandle<undefined>>(null);
  // The configuration has to be set for anything to be drawn, as the journey renders nothing
  // without it.
  function open() {
    journey.current?.setConfigs(configs);
    journey.current?.openQAM();
  }
  // The timer calls `reject` without an error, so there is no message to show and the failure step
  // has only its title. "Try again" starts another 800 ms.
  const order = () => new Promise((resolve, reject) => setTimeout(fails ? reject : resolve, 800));
  return (
    <>
      <KRButton title="Open" onPress={open} />
      <ConfirmationModalJourney ref={journey} functionToBeExecuted={order} />
    </>
  );
}

export const Succeeding: Sample = () => <Journey />;

export const Failing: Sample = () => <Journey fails />;
