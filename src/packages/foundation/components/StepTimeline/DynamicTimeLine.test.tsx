/*
 * Drives a timeline of two steps through the actions its bodies receive, and compares the order of
 * the callbacks with an expected log. The actions are kept from each body's first draw and called
 * later, which is how a body that waits for something would use them.
 */
import { act, screen } from '@testing-library/react-native';
import { createRef, useEffect } from 'react';
import { Text } from 'react-native';

import { renderWithProviders } from '@/testing/render';
import { DynamicTimeLine, type StepDescription } from './DynamicTimeLine';
import type { StepBodyProps } from './steps';
import type { StepTimelineHandle } from './StepTimeline';

jest.useFakeTimers();

/** Each body's first properties, as one that acts after a wait holds them. */
let bodies: StepBodyProps[] = [];

function Body(props: StepBodyProps & { text?: string }) {
  useEffect(() => {
    // Runs after each render, but `??=` lets only the first one write for an index.
    bodies[props.index] ??= props;
  });
  return <Text>body {props.text}</Text>;
}

/**
 * Mounts the timeline with no step open, checks that no body shows, then starts it through the
 * handle. The returned array is still written to by the callbacks afterwards.
 */
function start() {
  bodies = [];
  const calls: unknown[] = [];
  const ref = createRef<StepTimelineHandle<StepDescription>>();
  const steps: StepDescription[] = ['a', 'b'].map((text) => ({
    title: text,
    type: 'Body',
    extraData: { text },
  }));
  renderWithProviders(
    <DynamicTimeLine
      ref={ref}
      stepsJSON={steps}
      componentList={{ Body }}
      onStart={() => calls.push('start')}
      onStepUpdate={({ status }, index, next) => calls.push(`${index}: ${status} to ${next}`)}
      onTimeLineFinish={() => calls.push('finish')}
    />,
  );
  expect(screen.queryByText(/body/)).toBeNull();
  act(() => ref.current?.startTimeLine());
  return calls;
}

it('goes forth and back, and finishes before it tells of the last step', () => {
  const calls = start();
  act(() => bodies[0]?.onSkipStep());
  expect(screen.getByText(/body/)).toHaveTextContent('body b');
  act(() => bodies[1]?.onPreviousStep());
  expect(screen.getByText(/body/)).toHaveTextContent('body a');
  // This action dates from when step 0 was new, yet the log must show SKIPPED, the status at the
  // time of the call.
  act(() => bodies[0]?.onNextStep());
  act(() => bodies[1]?.onNextStep());
  expect(screen.queryByText(/body/)).toBeNull();
  // Each entry pairs the status before the move with the one after it.
  expect(calls).toEqual([
    'start',
    '0: NEW to SKIPPED',
    '1: NEW to NEW',
    '0: SKIPPED to COMPLETED',
    'finish',
    '1: NEW to COMPLETED',
  ]);
});

it('leaves a step once, however often its action is called', () => {
  const calls = start();
  for (const index of [0, 1]) {
    // Both calls fall into one `act`, before a redraw, so the second must be turned away by the
    // state already changed, not by the one last drawn.
    act(() => {
      bodies[index]?.onNextStep();
      bodies[index]?.onNextStep();
    });
  }
  expect(calls).toEqual(['start', '0: NEW to COMPLETED', 'finish', '1: NEW to COMPLETED']);
});
