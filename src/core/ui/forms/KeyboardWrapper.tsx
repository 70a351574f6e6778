import type { ReactNode } from 'react';
import { Animated } from 'react-native';

import { useKeyboard } from '@/core/hooks/useKeyboard';
import { useGlide } from '@/packages/foundation/hooks/useGlide';

/** Keeps a form above the on-screen keyboard. */
export function KeyboardWrapper({ children }: { children?: ReactNode }) {
  const { keyboardHeight } = useKeyboard();
  const marginBottom = useGlide(keyboardHeight, 100);
  return (
    <Animated.View
      style={{ marginBottom }}
      testID={keyboardHeight === 0 ? 'keyboardWrapperHidden' : 'keyboardWrapperShown'}
    >
      {children}
    </Animated.View>
  );
}
