/*
 * Renders the player against a faked expo-video and replays app-state changes by hand, counting
 * calls of one shared play mock. The count runs on through the test: 1 after mounting, 2 after the
 * first return, still 2 once paused.
 */
import { act, render, waitFor } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';

import { Video } from './Video';

const mockPlayer = { play: jest.fn(), pause: jest.fn(), addListener: () => ({ remove() {} }) };
jest.mock('expo-video', () => ({ useVideoPlayer: () => mockPlayer, VideoView: () => null }));

it('plays on when the app comes back, unless it is paused', async () => {
  const listeners = new Set<(state: AppStateStatus) => void>();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    listeners.add(listener);
    // Removal has to work here: the paused rerender runs the effect's cleanup, and a listener left
    // in the set would raise the count to 3.
    return { remove: () => void listeners.delete(listener) };
  });
  const comeBack = () => act(() => listeners.forEach((listener) => listener('active')));

  const { rerender } = render(<Video uri="clip.mp4" />);
  await waitFor(() => expect(mockPlayer.play).toHaveBeenCalledTimes(1));
  comeBack();
  expect(mockPlayer.play).toHaveBeenCalledTimes(2);

  rerender(<Video uri="clip.mp4" paused />);
  comeBack();
  expect(mockPlayer.play).toHaveBeenCalledTimes(2);
});
