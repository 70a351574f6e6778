/*
 * Tests what the sheet leaves to its owner: hiding it, answering the cross and the back action,
 * and overruling its settings. `sheet` builds an open one from the few props a test cares about.
 * Timers are fake, so the way out ends when a test moves the clock.
 */
import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { Modal, Text } from 'react-native';

import { testIds } from '@/packages/foundation/testIds';
import { QuickActionMenu, type QuickActionMenuProps } from './QuickActionMenu';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * User events wait between their steps; on a faked clock they would hang unless they move it
 * themselves.
 */
const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
const sheet = (props: Partial<QuickActionMenuProps>, content = 'Sure?') => (
  <QuickActionMenu isVisible title="Log out" {...props}>
    <Text>{content}</Text>
  </QuickActionMenu>
);
/**
 * The back action reaches a modal as an event, with nothing on the screen to press.
 */
const pressBack = () => fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');

it('never hides itself, and keeps what it showed until it has left', async () => {
  const closeModal = jest.fn();
  const toggleModal = jest.fn();
  const onModalHide = jest.fn();
  const props = { closeModal, toggleModal, onModalHide };
  render(sheet(props));
  await user.press(screen.getByTestId(testIds.quickActionMenuCloseIcon));
  expect(closeModal).toHaveBeenCalledTimes(1);
  // `toggleModal` steps in for a missing `closeModal`; calling both could open the sheet again.
  expect(toggleModal).not.toHaveBeenCalled();
  expect(screen.getByText('Sure?')).toBeTruthy();

  // The owner hides the sheet and clears its text in one go, yet the old text has to stay for the
  // way out.
  screen.rerender(sheet({ ...props, isVisible: false }, ''));
  expect(screen.getByText('Sure?')).toBeTruthy();
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(screen.queryByText('Log out')).toBeNull();
  expect(onModalHide).toHaveBeenCalledTimes(1);
});

// The last column tells which callback answers. A row's props are spread last, so an explicit
// `undefined` takes away the `back` that the test passes to the others.
it.each<[string, Partial<QuickActionMenuProps>, 'back' | 'toggle' | 'nothing']>([
  ['its own callback', { isBackButton: true }, 'back'],
  ['the cross', { onBackButtonPress: undefined }, 'toggle'],
  ['nothing', { onBackButtonPress: undefined, withCloseButton: false }, 'nothing'],
])("answers the device's back action with %s", (_, props, expected) => {
  const back = jest.fn();
  const toggle = jest.fn();
  render(sheet({ onBackButtonPress: back, toggleModal: toggle, ...props }));
  pressBack();
  expect(back).toHaveBeenCalledTimes(expected === 'back' ? 1 : 0);
  expect(toggle).toHaveBeenCalledTimes(expected === 'toggle' ? 1 : 0);
});

it('draws no title while it has none to show', () => {
  // `withTitle` outranks the loading state, so not even the shimmer appears.
  render(sheet({ withTitle: false, isTitleLoading: true }));
  expect(screen.queryByTestId(testIds.QAMTitleShimmerContainer)).toBeNull();
  expect(screen.queryByText('Log out')).toBeNull();
});

it('takes its owner’s name for the cross and settings for the modal view and the scroll area', () => {
  render(
    sheet({
      closeIconAccessibilityLabel: 'Stay',
      statusBarTranslucent: false,
      notScrollable: true,
      scrollViewProps: { bounces: false },
    }),
  );
  expect(screen.getByRole('button', { name: 'Stay' })).toBeOnTheScreen();
  expect(screen.UNSAFE_getByType(Modal).props.statusBarTranslucent).toBe(false);
  // With `scrollViewProps` given, a sheet that is not scrollable still draws a `ScrollView`, with
  // scrolling switched off, rather than a plain view. Both settings must therefore arrive at it.
  expect(screen.getByTestId(testIds.QAScrollView).props).toMatchObject({
    bounces: false,
    scrollEnabled: false,
  });
});
