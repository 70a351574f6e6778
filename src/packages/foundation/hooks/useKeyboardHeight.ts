import { useEffect, useState } from 'react';
import { Dimensions, Keyboard, Platform, type KeyboardEvent } from 'react-native';

const heightOf = ({ endCoordinates }: KeyboardEvent) =>
  endCoordinates.screenY >= Dimensions.get('screen').height ? 0 : endCoordinates.height;

/** How much of the screen the keyboard covers. */
export function useKeyboardHeight() {
  const [height, setHeight] = useState(0);

  useEffect(() => {
    const follow = (event: KeyboardEvent) => {
      Keyboard.scheduleLayoutAnimation(event);
      setHeight(heightOf(event));
    };
    const subscriptions =
      Platform.OS === 'ios'
        ? [Keyboard.addListener('keyboardWillChangeFrame', follow)]
        : [
            Keyboard.addListener('keyboardDidShow', follow),
            Keyboard.addListener('keyboardDidHide', () => setHeight(0)),
          ];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  }, []);

  return height;
}
