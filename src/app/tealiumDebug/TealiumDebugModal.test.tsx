/*
 * Follows reported texts from the store into the debug modal. With debugging off they are gathered
 * silently and show once the modal is opened by hand; with debugging on, a new text opens it. Fake
 * timers stand in for the wait before the modal opens.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useContext } from 'react';
import { Text } from 'react-native';

import { changeModalData, debug } from '@/core/store/slices/tealium';
import { store } from '@/core/store/store';
import { testIds } from '@/packages/foundation/testIds';
import { renderWithProviders } from '@/testing/render';
import { TealiumDebugModalContext, TealiumDebugModalProvider } from './tealiumDebugModalContext';

function Opener() {
  const { openModal } = useContext(TealiumDebugModalContext);
  return <Text onPress={() => openModal()}>open</Text>;
}

const report = (text: string) => act(() => void store.dispatch(changeModalData(text)));
/**
 * Longer than the 2000 ms that the modal waits on iOS, so after it a modal that was going to open
 * by itself has done so.
 */
const later = () => act(() => jest.advanceTimersByTimeAsync(2500));

it('collects what is reported, and shows it by itself only to developers who want that', async () => {
  jest.useFakeTimers();
  renderWithProviders(
    <TealiumDebugModalProvider>
      <Opener />
    </TealiumDebugModalProvider>,
  );
  report('first');
  report('second');
  await later();
  expect(screen.queryByText('first')).toBeNull();
  fireEvent.press(screen.getByText('open'));
  expect(screen.getByText('first')).toBeTruthy();
  expect(screen.getByText('second')).toBeTruthy();

  // Closing also empties the list, which is why the first text must be missing when the third one
  // shows.
  fireEvent.press(screen.getByTestId(testIds.quickActionMenuCloseIcon));
  await later();
  // Switched on before the next report, because only a new text opens the modal, not the switch
  // itself.
  act(() => void store.dispatch(debug(true)));
  report('third');
  await later();
  expect(screen.getByText('third')).toBeTruthy();
  expect(screen.queryByText('first')).toBeNull();
});
