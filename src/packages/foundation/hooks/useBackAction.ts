import { useEffect, useEffectEvent } from 'react';
import { BackHandler, Platform } from 'react-native';

import { addSheet } from '@/platform/browserBack';

/** While something is open, the back action of the device or the browser is spent on closing it. */
export function useBackAction(isOpen: boolean, onBack: () => void) {
  const goBack = useEffectEvent(onBack);
  useEffect(() => {
    if (!isOpen) return undefined;
    if (Platform.OS === 'web') return addSheet(() => goBack());
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      goBack();
      return true;
    });
    return () => subscription.remove();
  }, [isOpen]);
}
