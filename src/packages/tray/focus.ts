import { Platform, type View } from 'react-native';

type Focusable = { focus: (options: { preventScroll: boolean }) => void };

/** Moves a browser's focus, also to what has yet to slide into view. */
export function focusOn(view: View | null) {
  if (Platform.OS === 'web') (view as Focusable | null)?.focus({ preventScroll: true });
}

/** Properties that take a view out of the reach of keyboards and screen readers. */
export const outOfReach = (isOut: boolean): object =>
  Platform.OS === 'web' ? { inert: isOut } : { 'aria-hidden': isOut };
