import type { ReactNode } from 'react';
import { KeyboardAvoidingView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { useKeyboard } from '@/core/hooks/useKeyboard';
import { useTheme } from '@/core/theme';
import { useInsets } from '@/packages/foundation/hooks/useInsets';
import { revealFocusedField } from '@/platform/focusedField';

/**
 * Keeps the screens above the keyboard, for which no phone makes the window smaller, and their
 * focused field in view. It stands once, around all of them: a screen only has to scroll.
 */
export function KeyboardWrapper({ children }: { children?: ReactNode }) {
  const { keyboardShown, keyboardHeight } = useKeyboard();
  const { backgroundColor } = useTheme().colors;
  const systemBar = useInsets().bottom;
  const { height } = useWindowDimensions();
  const reveal = () => keyboardShown && revealFocusedField(height - keyboardHeight);

  return (
    <KeyboardAvoidingView
      behavior="padding"
      // The room that screens leave for the system's bar may lie under the keyboard.
      keyboardVerticalOffset={-systemBar}
      style={[styles.whole, keyboardShown && { backgroundColor }]}
    >
      <View
        style={styles.whole}
        onLayout={reveal}
        onFocus={reveal}
        testID={keyboardShown ? 'keyboardWrapperShown' : 'keyboardWrapperHidden'}
      >
        {children}
      </View>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({ whole: { flex: 1 } });
