/*
 * Checks both ways out of a failed load: a view that offers a retry, and an automatic retry where
 * no such view is given.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { loadLater } from './loadLater';

/**
 * Each call makes a fresh loader that fails the first time and succeeds from then on.
 */
const failingOnce = () =>
  jest
    .fn()
    .mockRejectedValueOnce(new Error('offline'))
    .mockResolvedValue({ default: () => <Text>The part</Text> });

// Runs even after a failed test, so fake timers do not leak into the next.
afterEach(() => jest.useRealTimers());

it('a part that could not be loaded fails in its own place, and can be asked for anew', async () => {
  const Part = loadLater(failingOnce(), { failure: (retry) => <Text onPress={retry}>Retry</Text> });
  render(<Part />);
  fireEvent.press(await screen.findByText('Retry'));
  await screen.findByText('The part');
});

it('one that has nothing to say of a failure tries again by itself', async () => {
  jest.useFakeTimers();
  const Part = loadLater(failingOnce());
  render(<Part />);
  // After one second nothing is shown yet; the part must have come by six seconds in all.
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(screen.toJSON()).toBeNull();
  await act(() => jest.advanceTimersByTimeAsync(5000));
  await screen.findByText('The part');
});
