import { Platform, useWindowDimensions } from 'react-native';

import { useKeyboard } from '@/core/hooks/useKeyboard';
import { Metrics } from '@/core/theme';

/** The sheet's header, its room below, and what stays in sight of the screen behind it. */
const AROUND = 190;

/** The usual height of a modal's content, or as much of it as window and keyboard leave room for. */
export function useSheetBodyHeight(wanted = Metrics.modalDefaultHeight) {
  const { height } = useWindowDimensions();
  const { keyboardHeight } = useKeyboard();
  // A browser leaves the keyboard out of the window's height by itself.
  return Math.min(wanted, height - AROUND - (Platform.OS === 'web' ? 0 : keyboardHeight));
}
