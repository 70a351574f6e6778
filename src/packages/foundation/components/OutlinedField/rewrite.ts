import { Platform } from 'react-native';

/**
 * Puts a formatted text into a field in place of the typed one. A browser would move the caret to
 * the end of it, and the next digit of a corrected number would land there.
 */
export function rewrite(field: unknown, format: (text: string) => string) {
  if (Platform.OS !== 'web') return;
  const input = field as HTMLInputElement;
  const { selectionEnd, value } = input;
  input.value = format(value);
  // An e-mail field knows no caret.
  if (selectionEnd === null) return;
  const caret = format(value.slice(0, selectionEnd)).length;
  input.setSelectionRange(caret, caret);
}
