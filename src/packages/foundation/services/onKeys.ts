import { Platform } from 'react-native';

interface KeyEvent {
  key: string;
  preventDefault(): void;
}

/** Properties that make a view answer these keys in a browser. */
export function onKeys(actions: Record<string, () => void>): object | undefined {
  if (Platform.OS !== 'web') return undefined;
  return {
    onKeyDown(event: KeyEvent) {
      const action = actions[event.key];
      if (!action) return;
      event.preventDefault();
      action();
    },
  };
}
