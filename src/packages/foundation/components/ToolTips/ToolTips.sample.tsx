/*
 * Starts a tour of two cards from a button, with fixed boxes instead of measured ones. The keys
 * handed to `updatePositions` have to match the `id` of each step, or the step has no target and
 * shows no card.
 */
import { useRef } from 'react';

import type { Sample } from '@/packages/foundation/sample';
import { KRButton } from '../KRButton/KRButton';
import { ToolTips, type ToolTipsHandle } from './ToolTips';

const steps = [
  { id: 'top', content: 'Your credit and data are up here.', horizontalPercentage: 0.25 },
  { id: 'bottom', content: 'Everything else is one tap away.' },
];

function Tour() {
  const tour = useRef<ToolTipsHandle>(null);
  function start() {
    // `isLoading: false` is needed: a box without it counts as not ready.
    tour.current?.updatePositions({
      top: { x: 16, y: 80, width: 288, height: 44, isLoading: false },
      bottom: { x: 16, y: 520, width: 288, height: 44, isLoading: false },
    });
    tour.current?.toggleModal();
  }
  return (
    <>
      <KRButton title="Start the tour" onPress={start} />
      <ToolTips
        ref={tour}
        steps={steps}
        title="What is new"
        buttonTitle="Next"
        finishButtonTitle="Done"
      />
    </>
  );
}

export const TwoSteps: Sample = () => <Tour />;
