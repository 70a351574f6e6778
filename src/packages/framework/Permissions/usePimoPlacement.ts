import { useEffect, useEffectEvent } from 'react';

import { TimelineEvents } from '@/packages/foundation/components/StepTimeline/steps';

export interface PimoPlacement {
  /** The step is the open one of its timeline. */
  isActive?: boolean;
  /** The assistant's bubble takes the place of the step's picture. */
  withPimo?: boolean;
  initPimo?: (x: number, y: number, size: number) => void;
  setPimoSize?: (size: number) => void;
  setPimoX?: (x: number) => void;
  setPimoY?: (y: number) => void;
}

const OFFSET = 50;
const SIZE = 140;

/** Keeps the assistant's bubble beside the open step. */
export function usePimoPlacement(step: PimoPlacement) {
  const place = useEffectEvent((y: number) => {
    if (!step.isActive || !step.withPimo) return;
    step.initPimo?.(OFFSET, y, SIZE);
    step.setPimoSize?.(SIZE);
    step.setPimoX?.(OFFSET);
    step.setPimoY?.(y + OFFSET);
  });

  useEffect(() => TimelineEvents.subscribe((y) => place(y)), []);
}
