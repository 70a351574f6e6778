/*
 * Makes samples of the onboarding, each inside a small host that holds the progress in its own
 * state. Pressing start, passing the last step and accepting the terms change that state, which
 * comes back to the onboarding as props. The remaining callbacks are only reported.
 */
import { useState } from 'react';

import { KRButton } from '@/packages/foundation/components/KRButton/KRButton';
import { Images } from '@/packages/foundation/featureTheme/images';
import type { Sample } from '@/packages/foundation/sample';
import { OnBoarding, type OnBoardingProps } from './OnBoarding';

const componentList = {
  Step: ({ onNextStep }: { onNextStep: () => void }) => (
    <KRButton title="button_continue" onPress={onNextStep} style={{ margin: 20 }} />
  ),
};

const steps = [
  { type: 'Step', title: 'onboarding_device_permissions_step_title' },
  { type: 'Step', title: 'onboarding_marketing_consents_step_title' },
];

/**
 * The options are spread after the host's own props and so win over them. An option that replaces
 * a callback such as onStartPress also cuts the link to the host's state.
 */
function inHost(options: Partial<OnBoardingProps>): Sample {
  const Host: Sample = ({ report }) => {
    // Undefined until start is pressed. A finished run still counts as started, which keeps the
    // greeting hidden at the end.
    const [phase, setPhase] = useState<'started' | 'finished'>();
    const [isAgreed, setIsAgreed] = useState(false);
    const [isAccepted, setIsAccepted] = useState(false);
    return (
      <OnBoarding
        steps={steps}
        componentList={componentList}
        userName="Jana"
        greetingIcon={Images.piMo}
        congratsIcon={Images.piMo}
        isStarted={phase !== undefined}
        isFinished={phase === 'finished'}
        onStartPress={() => setPhase('started')}
        onStepUpdate={report('onStepUpdate')}
        onStepsCompleted={() => setPhase('finished')}
        onFinishPress={report('onFinishPress')}
        isTermsAndConditionsAccepted={isAccepted}
        termsAndConditionsProps={{
          isAgreed,
          onAgreeToggleChange: setIsAgreed,
          onAcceptPress: () => setIsAccepted(true),
          onTermsOnConditionPress: report('onTermsOnConditionPress'),
          onPrivacyPolicyPress: report('onPrivacyPolicyPress'),
        }}
        {...options}
      />
    );
  };
  Host.fillsScreen = true;
  return Host;
}

export const Plain = inHost({});
export const WithPimo = inHost({ withPimo: true });
export const WithTerms = inHost({ withTermsAndConditions: true });
export const Loading = inHost({ isLoading: true });
