/** What the timeline hands to the body of a step. */
export interface StepProps {
  isActive: boolean;
  onNextStep: () => void;
}

export interface ConsentStepProps extends StepProps {
  /** The place of the step in the onboarding. */
  index: number;
  /** It was answered in an earlier login, which has left another step open. */
  isAnswered?: boolean;
  /** The answer of an earlier login has not reached every service. */
  isAskedAgain?: boolean;
}
