/*
 * Checks AnimationView under fake timers by changing its props and reading the flattened style
 * that results. A run lasts 100 and each wait is 200, so values are read after the motion has
 * ended.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { passTime } from '@/testing/passTime';
import { AnimationView, type AnimationViewProps } from './AnimationView';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const styleOf = (id: string) => StyleSheet.flatten(screen.getByTestId(id).props.style);

/**
 * The label doubles as the test id, which is how styleOf finds the box.
 */
const fade: AnimationViewProps = {
  from: 0.2,
  to: 0.8,
  duration: 100,
  effect: 'opacity',
  accessibilityLabel: 'box',
};

it('goes to the end while it runs and the whole way back once it stops', async () => {
  render(<AnimationView {...fade} run={false} />);
  await passTime(200);
  expect(styleOf('box').opacity).toBeCloseTo(0.2);

  screen.rerender(<AnimationView {...fade} run />);
  await passTime(200);
  expect(styleOf('box').opacity).toBeCloseTo(0.8);

  screen.rerender(<AnimationView {...fade} run={false} />);
  await passTime(200);
  expect(styleOf('box').opacity).toBeCloseTo(0.2);

  screen.rerender(<AnimationView {...fade} run />);
  // With oneWay the stop sets the value back to 0.2 and plays towards 0.8 again, so it does not
  // end at 0.2.
  screen.rerender(<AnimationView {...fade} run={false} oneWay />);
  await passTime(200);
  expect(styleOf('box').opacity).toBeCloseTo(0.8);
});

it('holds the place of content that has not appeared yet or has gone', async () => {
  const content = (run: boolean) => (
    <AnimationView {...fade} type="text" scroll run={run}>
      Hello
    </AnimationView>
  );
  render(content(false));
  expect(screen.queryByText('Hello')).toBeNull();
  screen.rerender(content(true));
  expect(screen.getByText('Hello')).toBeTruthy();
  // The text is taken away only when the way back has finished, hence the wait before it is looked
  // for.
  screen.rerender(content(false));
  await passTime(200);
  expect(screen.queryByText('Hello')).toBeNull();
});

it("replaces the caller's transform by the interpolated one", async () => {
  render(
    <AnimationView
      {...fade}
      style={{ width: 5, transform: [{ scale: 2 }] }}
      interpolateValues={[
        { effect: 'translateY', type: 'transform', inputRange: [0, 1], outputRange: [45, -55] },
      ]}
    />,
  );
  // Nothing runs, so the value stays at 0.2 and translateY is 45 - 0.2 × 100 = 25. The later
  // transform replaces the whole array, so the scale is gone.
  expect(styleOf('box')).toEqual({ width: 5, opacity: 0.2, transform: [{ translateY: 25 }] });
});
