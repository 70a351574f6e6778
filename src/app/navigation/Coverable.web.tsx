import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, type ReactNode } from 'react';
import { View, type ViewStyle } from 'react-native';

const appName = document.title;

/** Nothing has it, something around the screen, or something that another screen covers. */
const isFree = (focused: Element | null, screen: Element) =>
  !focused || focused.contains(screen) || Boolean(focused.closest('[inert]'));

interface Place {
  element: HTMLElement;
  hasRing: boolean;
}

/** Without this a script's focus gets a ring, though somebody uses a mouse. */
function focus({ element, hasRing }: Place) {
  if (!hasRing) {
    element.style.outline = 'none';
    element.addEventListener('blur', () => (element.style.outline = ''), { once: true });
  }
  element.focus({ preventScroll: true });
}

/**
 * Names the page after a screen while it is in front, and leads the focus into it: to where it was
 * when another screen covered this one, else to its beginning.
 */
function follow(screen: HTMLElement, last?: Place) {
  let hasEntered = false;

  function keepUp() {
    // Until its texts are there, a screen reader would have nothing to say about it.
    if (!screen.querySelector('h1, h2')) return;
    const title = screen.querySelector('h1')?.textContent;
    screen.setAttribute('aria-label', title || appName);
    document.title = title ? `${title} – ${appName}` : appName;
    hasEntered ||= screen.contains(document.activeElement);
    // A dialog or the bottom bar may hold the focus.
    if (hasEntered || !isFree(document.activeElement, screen)) return;
    hasEntered = true;
    focus(last?.element.isConnected ? last : { element: screen, hasRing: false });
  }

  const observer = new MutationObserver(keepUp);
  observer.observe(document.body, { childList: true, subtree: true, characterData: true });
  keepUp();
  return () => observer.disconnect();
}

/** A covered screen stays in the page, where the Tab key would otherwise still reach it. */
export function Coverable({ children }: { children: ReactNode }) {
  const isInFront = useIsFocused();
  const screen = useRef<View>(null);
  const last = useRef<Place>(undefined);
  useEffect(
    () => (isInFront ? follow(screen.current as never, last.current) : undefined),
    [isInFront],
  );

  return (
    <View
      ref={screen}
      role="main"
      tabIndex={-1}
      onFocus={({ target }) => {
        const element = target as unknown as HTMLElement;
        const hasRing = element.matches(':focus-visible') && element.style.outline !== 'none';
        last.current = { element, hasRing };
      }}
      style={fill}
      {...{ inert: !isInFront }}
    >
      {children}
    </View>
  );
}

const fill: ViewStyle = { flex: 1 };
