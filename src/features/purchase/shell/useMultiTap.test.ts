/*
 * Presses at set intervals on fake timers, which move Date.now along as well.
 */
import { renderHook } from '@testing-library/react-native';

import { useMultiTap } from './useMultiTap';

beforeAll(() => jest.useFakeTimers());
afterAll(() => jest.useRealTimers());

// A pause of 301 starts the count anew; five quick presses act once, since the third resets it.
it.each([
  [[0, 300, 300], 1],
  [[0, 100, 301], 0],
  [[0, 100, 100, 100, 100], 1],
  [[0, 400, 100, 100], 1],
])('after pauses of %j acts %i times', (pauses, times) => {
  const action = jest.fn();
  const { result } = renderHook(() => useMultiTap(action));
  for (const pause of pauses) {
    jest.advanceTimersByTime(pause);
    result.current();
  }
  expect(action).toHaveBeenCalledTimes(times);
});
