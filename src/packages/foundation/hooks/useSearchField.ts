import { useEffect, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { Keyboard, Platform, type TextInput } from 'react-native';

export interface SearchBarHandle {
  /** Empties the field, and tells no one: the list stays as it is filtered. */
  resetSearchBarText: () => void;
  blurSearchBar: () => void;
}

/** The items whose field holds the text, in any case. */
export function searchIn<Item extends object>(items: Item[], field: string, text: string) {
  const wanted = text.toLowerCase();
  if (!wanted) return items;
  return items.filter((item) =>
    String((item as Record<string, unknown>)[field] ?? '')
      .toLowerCase()
      .includes(wanted),
  );
}

/** The text of a search bar and its owner's handle. `onStartTyping` is told of the first change. */
export function useSearchField(
  ref?: Ref<SearchBarHandle>,
  onStartTyping?: () => void,
  startText = '',
) {
  const field = useRef<TextInput>(null);
  const hasTyped = useRef(false);
  const [text, setText] = useState(startText);

  useImperativeHandle(
    ref,
    () => ({ resetSearchBarText: () => setText(''), blurSearchBar: () => field.current?.blur() }),
    [],
  );

  // Android's back action hides the keyboard and leaves the focus in the field.
  useEffect(() => {
    if (Platform.OS !== 'android') return undefined;
    const subscription = Keyboard.addListener('keyboardDidHide', () => field.current?.blur());
    return () => subscription.remove();
  }, []);

  function changeText(next: string) {
    if (!hasTyped.current && onStartTyping) {
      hasTyped.current = true;
      onStartTyping();
    }
    setText(next);
  }

  return { field, text, changeText };
}
