import { Platform, StatusBar } from 'react-native';

interface StatusBarEntry {
  barStyle?: unknown;
  backgroundColor?: unknown;
  translucent?: boolean | null;
}

/** The requests of all mounted status bars, oldest first, and what their merge last applied. */
function readStatusBar() {
  const { _propsStack: stack = [], _currentValues: current } = StatusBar as unknown as {
    _propsStack?: StatusBarEntry[];
    _currentValues?: StatusBarEntry | null;
  };
  const lookOf = (entry?: StatusBarEntry | null) =>
    JSON.stringify([entry?.barStyle, entry?.backgroundColor, entry?.translucent]);
  const isCurrent = (entry: StatusBarEntry) => lookOf(entry) === lookOf(current);
  return { stack, isCurrent };
}

/** The platform forgets that the screen below was translucent: it is told again after the change. */
function restoreTranslucency(entryBelow?: StatusBarEntry) {
  if (!entryBelow?.translucent) return;
  setTimeout(() => {
    if (Platform.OS === 'android') StatusBar.setTranslucent(true);
  }, 0);
}

/** For the hardware back button, which the navigation handles afterwards. */
export async function handleStatusBar(withStatusBar: boolean, clearStatusBarEntries: boolean) {
  if (!withStatusBar || !clearStatusBarEntries) return;
  const { stack, isCurrent } = readStatusBar();
  if (stack.filter(isCurrent).length === 1) {
    restoreTranslucency(stack[stack.findIndex(isCurrent) - 1]);
  }
}

/** The close action of a screen's header. */
export const onClosePress =
  (onClose: (() => void) | undefined, withStatusBar: boolean, clearStatusBarEntries: boolean) =>
  () => {
    if (withStatusBar && clearStatusBarEntries) {
      const { stack, isCurrent } = readStatusBar();
      restoreTranslucency(stack[stack.findIndex(isCurrent) - 1]);
    }
    onClose?.();
  };
