/** What the timeline hands to the body of a step. */
export interface StepProps {
  isActive: boolean;
  onNextStep: () => void;
}
