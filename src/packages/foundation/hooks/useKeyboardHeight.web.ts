import { useSyncExternalStore } from 'react';

function subscribe(onChange: () => void) {
  window.visualViewport?.addEventListener('resize', onChange);
  return () => window.visualViewport?.removeEventListener('resize', onChange);
}

/** A touch keyboard makes the visible part of the page lower; so does zooming in, which isn't one. */
function coveredHeight() {
  const visible = window.visualViewport;
  return visible?.scale === 1 ? Math.max(0, Math.round(window.innerHeight - visible.height)) : 0;
}

export const useKeyboardHeight = () => useSyncExternalStore(subscribe, coveredHeight);
