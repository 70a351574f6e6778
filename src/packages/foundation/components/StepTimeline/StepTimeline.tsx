/*
 * Runs an accordion as a sequence of steps. `useSteps` owns the steps with their statuses and the
 * list of open indexes, and each body gets actions that close its own step, set its status and
 * open a neighbour. The parent starts the run or swaps the steps through the ref and hears of
 * progress through callbacks. Layout events record where the open step stands and pass that on to
 * the parent and to `TimelineEvents`.
 */
import {
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
  type ReactNode,
  type Ref,
} from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { testIds } from '@/packages/foundation/testIds';
import { useTheme } from '@/packages/foundation/themes';
import { SectionAccordion, type SectionAccordionProps } from '../SectionAccordion/SectionAccordion';
import { StepHeader, type StepHeaderOptions } from './StepHeader';
import {
  StepStatuses,
  TimelineEvents,
  type StepBodyProps,
  type StepStatus,
  type TimelineStep,
} from './steps';
import { timelineStyles } from './styles';

export interface StepTimelineHandle<Step extends TimelineStep = TimelineStep> {
  /** Opens the first step alone. */
  startTimeLine(): void;
  /**
   * Replaces all steps but leaves the open indexes as they are; steps without a status become new.
   */
  updateSteps(steps: Step[]): void;
}

export interface StepTimelineProps<Step extends TimelineStep>
  extends StepHeaderOptions<Step>, Pick<SectionAccordionProps<Step>, 'renderSectionTitle'> {
  ref?: Ref<StepTimelineHandle<Step>>;
  /** Read when the timeline is mounted, as `initialActiveSections` is. */
  steps: Step[];
  /**
   * When left out, no step is open until `startTimeLine` is called.
   */
  initialActiveSections?: number[];
  renderStepBody?: (body: StepBodyProps<Step>) => ReactNode;
  /**
   * Called by `startTimeLine` only, so not for a timeline opened through `initialActiveSections`.
   */
  onStart?: () => void;
  /** Is given the step as it was before the change. */
  onStepUpdate?: (step: Step, index: number, status: StepStatus) => void;
  /**
   * Called when the last step is completed or skipped, before that step's `onStepUpdate`.
   */
  onTimeLineFinish?: () => void;
  /** Told how far down the open step stands, at first and after each move. */
  getActiveSectionYPosition?: (position: number) => void;
  containerStyle?: StyleProp<ViewStyle>;
  /** Handed to every body as `additionalProps`. */
  stepBodyProps?: object;
  stepsImages?: object;
}

/**
 * Makes shallow copies, so the caller's step objects are not written to. A status already there is
 * kept, which lets a timeline begin half done.
 */
const withStatuses = <Step extends TimelineStep>(steps: Step[]): Step[] =>
  steps.map((step) => ({ ...step, status: step.status ?? StepStatuses.NEW }));

function useSteps<Step extends TimelineStep>(props: StepTimelineProps<Step>) {
  const [state, setState] = useState(() => ({
    steps: withStatuses(props.steps),
    open: props.initialActiveSections ?? [],
  }));
  // A body often moves on after waiting for something, with the action of an earlier draw.
  const latestState = useRef(state);
  // Lets an action from an earlier draw call the callbacks of the latest one.
  const latestProps = useRef(props);
  useLayoutEffect(() => {
    latestProps.current = props;
  });

  // The ref is written before the state is set, so a second call before the next draw already sees
  // the first one's result. Changes have to go through here, or the ref and the drawn state would
  // drift apart.
  function change(next: Partial<typeof state>) {
    latestState.current = { ...latestState.current, ...next };
    setState(latestState.current);
  }

  // Moves from one step to another. With three steps, leaving 1 for 2 turns `open` from [1] into
  // [2] and gives step 1 the new status. Leaving 2 for 3 puts an index without a section into
  // `open`, so no step is open any more.
  function leave(index: number, status: StepStatus, nextIndex: number) {
    const { steps, open } = latestState.current;
    const { onTimeLineFinish, onStepUpdate } = latestProps.current;
    const step = steps[index];
    // A step that is not open cannot be left. This makes a double press count once and also drops
    // an action whose step has gone.
    if (!step || !open.includes(index)) return;
    change({
      open: [...open.filter((other) => other !== index), nextIndex],
      steps: steps.map((other, at) => (at === index ? { ...step, status } : other)),
    });
    // The list's length as next index is reached only by going forward from the last step. Both
    // callbacks run after the change, so the state is already up to date if they call back into
    // the timeline.
    if (nextIndex === steps.length) onTimeLineFinish?.();
    onStepUpdate?.(step, index, status);
  }

  // Without a dependency list the handle is renewed with each draw, so `props.onStart` is the
  // current one.
  useImperativeHandle(props.ref, () => ({
    startTimeLine() {
      change({ open: [0] });
      props.onStart?.();
    },
    updateSteps: (steps) => change({ steps: withStatuses(steps) }),
  }));

  return { ...state, leave };
}

/** Steps on a line that the user goes through in turn; only a step's body moves on. */
export function StepTimeline<Step extends TimelineStep>(props: StepTimelineProps<Step>) {
  const { getActiveSectionYPosition, stepBodyProps = {}, stepsImages } = props;
  const theme = useTheme();
  const styles = timelineStyles(theme);
  const { steps, open, leave } = useSteps(props);
  // Undefined until an open section has been laid out. A ref is enough, since nothing drawn
  // depends on it.
  const position = useRef<number>(undefined);

  return (
    <View style={[styles.timeline, props.containerStyle]} testID={testIds.timelineView}>
      <SectionAccordion
        sections={steps}
        activeSections={open}
        containerStyle={styles.sections}
        renderSectionTitle={props.renderSectionTitle}
        renderSectionContainerStyle={({ status }, index, isActive) => [
          styles.section,
          status === StepStatuses.COMPLETED && styles.completedSection,
          isActive && styles.openSection,
          index === steps.length - 1 && styles.lastSection,
        ]}
        renderHeader={(step, index, isActive) => (
          <StepHeader {...props} step={step} index={index} isActive={isActive} />
        )}
        renderContent={(step, index, isActive) =>
          props.renderStepBody?.({
            step,
            steps,
            index,
            isActive,
            isLastStep: index === steps.length - 1,
            onNextStep: () => leave(index, StepStatuses.COMPLETED, index + 1),
            onSkipStep: () => leave(index, StepStatuses.SKIPPED, index + 1),
            onPreviousStep: () => leave(index, StepStatuses.NEW, index - 1),
            additionalProps: stepBodyProps,
            stepsImages,
            theme,
          })
        }
        onSectionContainerLayout={({ nativeEvent: { layout } }, _step, _index, isActive) => {
          // Closed sections are laid out too; their places must not overwrite that of the open
          // step.
          if (!isActive) return;
          // Only the first layout is reported to the parent from here. Later ones may come in the
          // midst of a move, so the parent hears of them when the animation ends.
          if (position.current === undefined) getActiveSectionYPosition?.(layout.y);
          position.current = layout.y;
          // The emitter is shared by the whole module, so its listeners hear every mounted
          // timeline.
          TimelineEvents.emit(layout.y);
        }}
        onAnimationEnd={(_step, index) => {
          TimelineEvents.emit(position.current ?? 0);
          // Passes over a section that has just closed: after going from 0 to 1 `open` is [1], and
          // only index 1 reports.
          if (open.includes(index)) getActiveSectionYPosition?.(position.current ?? 0);
        }}
      />
    </View>
  );
}
