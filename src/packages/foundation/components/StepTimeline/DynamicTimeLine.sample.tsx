/*
 * Shows a timeline of three steps that share one body with buttons for going on, skipping and
 * going back. The first step is open from the start, so nothing has to call `startTimeLine`.
 */
import { View } from 'react-native';

import type { Sample } from '@/packages/foundation/sample';
import { KRButton } from '../KRButton/KRButton';
import { DynamicTimeLine } from './DynamicTimeLine';
import type { StepBodyProps } from './steps';

/**
 * Back is left out at index 0, as no step comes before the first.
 */
const Body = ({ index, onNextStep, onSkipStep, onPreviousStep }: StepBodyProps) => (
  <View style={{ gap: 12, padding: 14, paddingBottom: 32 }}>
    <KRButton title="Continue" onPress={onNextStep} />
    <KRButton type="secondary" title="Skip" onPress={onSkipStep} />
    {index > 0 && <KRButton type="quaternary" title="Back" onPress={onPreviousStep} />}
  </View>
);

/**
 * The `type` has to equal a key of `componentList`, or the step has no body.
 */
const steps = ['Permissions', 'Usage data', 'Offers'].map((title) => ({ title, type: 'Body' }));

export const ThreeSteps: Sample = ({ report }) => (
  <DynamicTimeLine
    stepsJSON={steps}
    componentList={{ Body }}
    initialActiveSections={[0]}
    onStepUpdate={report('onStepUpdate')}
    onTimeLineFinish={report('onTimeLineFinish')}
    getActiveSectionYPosition={report('getActiveSectionYPosition')}
  />
);
