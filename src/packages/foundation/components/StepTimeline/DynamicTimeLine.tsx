import type { ComponentType } from 'react';

import type { StepBodyProps, TimelineStep } from './steps';
import { StepTimeline, type StepTimelineProps } from './StepTimeline';

export { StepStatuses, TimelineEvents } from './steps';

export interface StepDescription extends TimelineStep {
  id?: string | number;
  /** The name of the step's body in `componentList`. */
  type?: string;
  /** Properties of that body. */
  extraData?: object;
}

export interface DynamicTimeLineProps<Step extends StepDescription> extends Omit<
  StepTimelineProps<Step>,
  'steps'
> {
  stepsJSON: Step[];
  /** A body gets `stepBodyProps`, its step's `extraData` and `StepBodyProps`, the later over the earlier. */
  componentList?: Partial<Record<string, ComponentType<StepBodyProps<Step>>>>;
}

/** A timeline built from descriptions of its steps and a table of their bodies. */
export function DynamicTimeLine<Step extends StepDescription>({
  stepsJSON,
  componentList,
  renderStepBody,
  ...rest
}: DynamicTimeLineProps<Step>) {
  const listedBody = (body: StepBodyProps<Step>) => {
    const Body = componentList?.[body.step.type ?? ''];
    return Body && <Body {...body.additionalProps} {...body.step.extraData} {...body} />;
  };
  return (
    <StepTimeline
      {...rest}
      steps={stepsJSON}
      renderStepBody={componentList ? listedBody : renderStepBody}
    />
  );
}
