import type { Theme } from '@/packages/foundation/themes';

export const StepStatuses = Object.freeze({
  NEW: 'NEW',
  SKIPPED: 'SKIPPED',
  COMPLETED: 'COMPLETED',
});

export type StepStatus = keyof typeof StepStatuses;

/** A step without a status counts as new. */
export interface TimelineStep {
  title?: string;
  status?: StepStatus;
}

/** What the body of a step is told. */
export interface StepBodyProps<Step extends TimelineStep = TimelineStep> {
  step: Step;
  steps: Step[];
  index: number;
  isActive: boolean;
  isLastStep: boolean;
  onNextStep: () => void;
  onSkipStep: () => void;
  onPreviousStep: () => void;
  additionalProps: object;
  stepsImages?: object;
  theme: Theme;
}

type Listener = (position: number) => void;

const listeners = new Set<Listener>();

/** Tells the bodies of steps how far down its timeline the open step stands. */
export const TimelineEvents = {
  emit: (position: number) => listeners.forEach((listener) => listener(position)),
  /** Returns the function that ends the subscription. */
  subscribe(listener: Listener) {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  },
};
