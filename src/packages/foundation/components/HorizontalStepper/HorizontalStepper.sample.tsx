/*
 * Shows the stepper at its middle step with presses reported, and in edit mode at the first step
 * without presses.
 */
import type { Sample } from '@/packages/foundation/sample';
import { HorizontalStepper } from './HorizontalStepper';

const steps = ['Tariff', 'Delivery', 'Summary'].map((i18nKey) => ({ i18nKey }));

export const Midway: Sample = ({ report }) => (
  <HorizontalStepper steps={steps} activeStepIndex={1} onStepPress={report('onStepPress')} />
);

export const Editing: Sample = () => (
  <HorizontalStepper steps={steps} activeStepIndex={0} isEditMode />
);
