/*
 * Takes the window through one full showing, opened by its handle and closed by the back button,
 * with fake timers in place of the real waiting.
 */
import { act, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { BackHandler, Text } from 'react-native';

import { renderWithProviders } from '@/testing/render';
import { PimoModal, type PimoModalHandle } from './PimoModal';

it('takes the back button only while it shows, and tells its host when it has gone', () => {
  jest.useFakeTimers();
  const remove = jest.fn();
  const listen = jest.spyOn(BackHandler, 'addEventListener').mockReturnValue({ remove });
  const chat = createRef<PimoModalHandle>();
  const after = jest.fn();
  // The host answers the closing with `hideModal`, and only that call schedules `after`.
  renderWithProviders(
    <PimoModal ref={chat} onHideModal={(withAvatar) => chat.current?.hideModal(withAvatar, after)}>
      <Text>Conversation</Text>
    </PimoModal>,
  );
  expect(listen).not.toHaveBeenCalled();

  act(() => chat.current?.showModal(true));
  expect(screen.getByText('Conversation')).toBeTruthy();
  // Calls the listener that the window registered last, as a press of the back button would.
  act(() => void (listen.mock.lastCall?.[1] as () => boolean)());
  expect(remove).toHaveBeenCalled();
  expect(after).not.toHaveBeenCalled();

  // Long enough for both the avatar's delay and the 1000 ms after which the content is removed.
  act(() => jest.advanceTimersByTime(1000));
  expect(after).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Conversation')).toBeNull();
});
