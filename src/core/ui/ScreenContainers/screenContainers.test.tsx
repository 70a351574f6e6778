/*
 * Checks who decides on the tray: a focused screen enforces its own wish, an unfocused one leaves
 * the tray alone, and a loader gives back the state it found. `Shell` holds the state and provides
 * it through the context, and `tray` lets the tests read and change it from outside.
 */
import { useIsFocused } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { useEffect, useMemo, useState, type ReactNode } from 'react';

import { ScreenPropsContext } from '@/core/navigation/ScreenPropsContext';
import { LoadingScreen } from '@/core/ui/LoadingScreen/LoadingScreen';
import { AppScreenContainer } from './AppScreenContainer';

jest.mock('@react-navigation/native', () => ({ useIsFocused: jest.fn() }));

let tray: { isTrayVisable: boolean; setTrayVisable: (visible: boolean) => void };

function Shell({ children }: { children: ReactNode }) {
  const [isTrayVisable, setTrayVisable] = useState(true);
  const screenProps = useMemo(() => ({ isTrayVisable, setTrayVisable }), [isTrayVisable]);
  // Runs after each render of `Shell`, so `tray` holds the current value and not the one of the
  // first render.
  useEffect(() => {
    tray = screenProps;
  });
  return (
    <ScreenPropsContext.Provider value={{ screenProps }}>{children}</ScreenPropsContext.Provider>
  );
}

beforeEach(() => jest.mocked(useIsFocused).mockReturnValue(true));

it('keeps the tray as the current screen wants it', () => {
  render(<AppScreenContainer />, { wrapper: Shell });
  expect(tray.isTrayVisable).toBe(false);
  // Something else shows the tray; the container has hidden it again by the time `act` returns.
  act(() => tray.setTrayVisable(true));
  expect(tray.isTrayVisable).toBe(false);

  screen.rerender(<AppScreenContainer withBottomBar />);
  expect(tray.isTrayVisable).toBe(true);
});

it('leaves the tray to the screen that took over', () => {
  jest.mocked(useIsFocused).mockReturnValue(false);
  render(<AppScreenContainer />, { wrapper: Shell });
  expect(tray.isTrayVisable).toBe(true);
});

it('hides the tray for a loader and puts it back as it was', () => {
  render(<LoadingScreen testID="loader" />, { wrapper: Shell });
  expect(screen.getByTestId('loader')).toBeTruthy();
  expect(tray.isTrayVisable).toBe(false);
  // Only the loader unmounts; `Shell` stays as the wrapper, so its state can still be read.
  screen.rerender(<></>);
  expect(tray.isTrayVisable).toBe(true);

  // Now the tray starts hidden: a loader that is not visible shows it, and unmounting hides it
  // again.
  act(() => tray.setTrayVisable(false));
  screen.rerender(<LoadingScreen testID="loader" isVisible={false} />);
  expect(screen.queryByTestId('loader')).toBeNull();
  expect(tray.isTrayVisable).toBe(true);
  screen.rerender(<></>);
  expect(tray.isTrayVisable).toBe(false);
});
