import { useIsFocused } from '@react-navigation/native';
import { useLayoutEffect } from 'react';

import { useScreenProps } from './ScreenPropsContext';

/** Keeps the tray or bottom bar shown, or hidden, for as long as the screen is the current one. */
export function useShowTray(show = true) {
  const { isTrayVisable, setTrayVisable } = useScreenProps();
  const isFocused = useIsFocused();

  // Before the next picture: what else moves the tray must not make it flash.
  useLayoutEffect(() => {
    if (isFocused && isTrayVisable !== show) setTrayVisable?.(show);
  }, [isFocused, isTrayVisable, setTrayVisable, show]);
}
