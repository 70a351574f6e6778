/*
 * Presses a button wrapped by withAsyncAction and checks that the spinner comes and goes and which
 * callbacks run.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { renderWithProviders } from '@/testing/render';
import { testIds } from '../testIds';
import { withAsyncAction, type AsyncActionProps } from './withAsyncAction';

type Steps = Parameters<AsyncActionProps['onAsyncActionPressed']>;

const Form = withAsyncAction(
  ({ onAsyncActionPressed, steps }: AsyncActionProps & { steps: Steps }) => (
    <Text onPress={() => void onAsyncActionPressed(...steps)}>Save</Text>
  ),
);

const error = new Error('refused');
const succeed = () => 'done';
const fail = () => {
  throw error;
};

// The last two columns are the number of calls of onSuccess and the arguments of each call of
// onError, so [[error]] is one call with one argument. In the third row onSuccess runs and throws,
// so both are called.
it.each([
  ['succeeds', succeed, succeed, 1, []],
  ['fails', async () => fail(), succeed, 0, [[error]]],
  ['succeeds, but what follows fails', succeed, fail, 1, [[error]]],
])('covers the screen until an action %s', async (_, action, next, successes, errors) => {
  const [onSuccess, onError] = [jest.fn(next), jest.fn()];
  renderWithProviders(<Form steps={[action, onSuccess, onError]} />);

  fireEvent.press(screen.getByText('Save'));
  expect(screen.getByTestId(testIds.spinnerOverlayModal)).toBeTruthy();
  // Lets the waiting promises settle, so that `finally` has hidden the spinner.
  await act(async () => undefined);

  expect(screen.queryByTestId(testIds.spinnerOverlayModal)).toBeNull();
  expect(onSuccess).toHaveBeenCalledTimes(successes);
  expect(onError.mock.calls).toEqual(errors);
});
