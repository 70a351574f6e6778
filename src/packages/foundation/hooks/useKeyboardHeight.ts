import { useEffect, useState } from 'react';
import { Dimensions, Keyboard, Platform, type KeyboardMetrics } from 'react-native';

import { useInsets } from './useInsets';

function heightOf(keyboard: KeyboardMetrics | undefined, systemBar: number) {
  if (!keyboard) return 0;
  // Android reports what the keyboard covers above the system's bar; the app draws behind that too.
  if (Platform.OS === 'android') return keyboard.height + systemBar;
  return keyboard.screenY >= Dimensions.get('screen').height ? 0 : keyboard.height;
}

/** How much of the screen the keyboard covers, from its lower edge. */
export function useKeyboardHeight() {
  const [keyboard, setKeyboard] = useState(() => Keyboard.metrics());

  useEffect(() => {
    const subscriptions = [
      // Only iOS tells in advance.
      Keyboard.addListener('keyboardWillChangeFrame', (event) => {
        Keyboard.scheduleLayoutAnimation(event);
        setKeyboard(event.endCoordinates);
      }),
      Keyboard.addListener('keyboardDidShow', (event) => setKeyboard(event.endCoordinates)),
      Keyboard.addListener('keyboardDidHide', () => setKeyboard(undefined)),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, []);

  return heightOf(keyboard, useInsets().bottom);
}
