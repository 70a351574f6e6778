import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

const hidden = { keyboardShown: false, keyboardHeight: 0 };

export function useKeyboard() {
  const [keyboard, setKeyboard] = useState(hidden);

  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) =>
        setKeyboard({ keyboardShown: true, keyboardHeight: endCoordinates.height }),
      ),
      Keyboard.addListener('keyboardDidHide', () => setKeyboard(hidden)),
    ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, []);

  return keyboard;
}
