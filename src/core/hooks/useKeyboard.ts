/*
 * Tells from the keyboard's height whether it is shown.
 */
import { useKeyboardHeight } from '@/packages/foundation/hooks/useKeyboardHeight';

export function useKeyboard() {
  const keyboardHeight = useKeyboardHeight();
  return { keyboardShown: keyboardHeight > 0, keyboardHeight };
}
