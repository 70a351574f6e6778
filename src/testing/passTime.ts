import { act } from '@testing-library/react-native';

/** Moves the fake timers on, and lets all that waited for them be drawn. */
export const passTime = (milliseconds = 0) =>
  act(() => jest.advanceTimersByTimeAsync(milliseconds));
