/*
 * Drives the journey through its handle and its buttons, with fake timers for the sheet's way out.
 * Each test starts with a freshly rendered journey that already has its configuration.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';

import {
  ConfirmationModalJourney,
  type ConfirmationModalJourneyHandle,
  type JourneyConfigs,
} from './ConfirmationModalJourney';

const onDone = jest.fn();
const configs: JourneyConfigs<string> = {
  dataToBeSent: 'Eva',
  confirmationQuickActionConfig: {
    title: 'Remove a user',
    description: 'Remove Eva?',
    confirmButtonTitle: 'Remove',
    cancelButtonTitle: 'Cancel',
  },
  loadingScreenConfig: { subTitle: 'Please wait' },
  successConfigScreen: { title: 'Removed', primaryButtonProps: { title: 'OK', onPress: onDone } },
  failureConfigScreen: {
    title: 'Not removed',
    description: 'Something is wrong',
    primaryButtonProps: { title: 'Try again' },
    secondaryButtonProps: { title: 'Leave' },
  },
};

const remove = jest.fn();
/**
 * The handle is the only way to open the sheet, as there is no prop for it.
 */
const journey = createRef<ConfirmationModalJourneyHandle<string>>();

const open = () => act(() => journey.current?.openQAM());
/**
 * The async `act` also waits for the steps that follow a press once the operation's promise has
 * moved on.
 */
const press = (text: string) => act(async () => void fireEvent.press(screen.getByText(text)));
/** The sheet takes a moment to leave. */
const settle = () => act(() => jest.advanceTimersByTime(500));

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  render(<ConfirmationModalJourney ref={journey} functionToBeExecuted={remove} />);
  // Comes after the render, because the handle exists only from then on.
  act(() => journey.current?.setConfigs(configs));
});

it('does what was confirmed, as often as it takes', async () => {
  // Every run replaces `end` with the functions of its own promise, so the test decides when and
  // how the current run finishes.
  let end = { resolve: () => {}, reject: (_: unknown) => {} };
  remove.mockImplementation(
    () => new Promise<void>((resolve, reject) => (end = { resolve, reject })),
  );
  open();
  await press('Remove');
  expect(remove).toHaveBeenCalledWith('Eva');
  expect(screen.getByText('Please wait')).toBeTruthy();
  // While the operation runs there is nothing to press, so it cannot be started twice.
  expect(screen.queryByRole('button')).toBeNull();

  // An object without a message makes the configured description appear; the next failure has one,
  // which takes its place.
  await act(async () => end.reject({}));
  expect(screen.getByText('Something is wrong')).toBeTruthy();

  await press('Try again');
  await act(async () => end.reject(new Error('Eva is the owner')));
  expect(screen.getByText('Eva is the owner')).toBeTruthy();

  await press('Try again');
  await act(async () => end.resolve());
  expect(screen.getByText('Removed')).toBeTruthy();

  // The button can still be found while the sheet leaves, and the second press must not call
  // `onDone` again.
  await press('OK');
  await press('OK');
  expect(onDone).toHaveBeenCalledTimes(1);
  settle();
  expect(screen.queryByText('Remove a user')).toBeNull();
  // One confirmation and two retries.
  expect(remove).toHaveBeenCalledTimes(3);
});

it('begins with the question again after it was left', async () => {
  // Throws at once instead of returning a rejected promise; the journey has to treat both alike.
  remove.mockImplementation(() => {
    throw new Error('Eva is the owner');
  });
  open();
  await press('Remove');
  await press('Leave');
  settle();
  open();
  // Finding "Cancel" proves that the sheet opened with the question and not with the earlier
  // failure.
  await press('Cancel');
  settle();
  expect(screen.queryByText('Remove a user')).toBeNull();
  expect(remove).toHaveBeenCalledTimes(1);
});

it('can keep the user from confirming', async () => {
  open();
  // Has to follow `open`, since the call reaches a confirmation that is already drawn.
  act(() => journey.current?.setConfirmationButtonDisableState(true));
  await press('Remove');
  expect(remove).not.toHaveBeenCalled();
  act(() => journey.current?.setConfirmationButtonDisableState(false));
  await press('Remove');
  expect(remove).toHaveBeenCalledTimes(1);
});
