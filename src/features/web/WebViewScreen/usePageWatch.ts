import { useEffect, useRef, useState } from 'react';

import type { WebViewProps } from '@/platform/webView';

/** Milliseconds for which the first page is waited for. */
const PATIENCE = 20_000;
/** A page that has come this far shows something, whatever it still waits for. */
const MOSTLY_LOADED = 0.7;
/** Nobody follows so many links in so few milliseconds. */
const LOOP = { pages: 15, time: 5000 };

/** Tells when a page fails, never comes or leads from one address to the next without end. */
export function usePageWatch(onFailure: () => void) {
  const [hasArrived, setHasArrived] = useState(false);
  const starts = useRef<number[]>([]);

  useEffect(() => {
    if (hasArrived) return;
    const timer = setTimeout(onFailure, PATIENCE);
    return () => clearTimeout(timer);
  }, [hasArrived, onFailure]);

  const handlers = {
    onLoadStart() {
      const now = Date.now();
      starts.current = [...starts.current.filter((time) => now - time < LOOP.time), now];
      if (starts.current.length > LOOP.pages) onFailure();
    },
    onLoadProgress({ nativeEvent }) {
      if (nativeEvent.progress >= MOSTLY_LOADED) setHasArrived(true);
    },
    onLoadEnd: () => setHasArrived(true),
    onError: onFailure,
    onHttpError: onFailure,
  } satisfies Partial<WebViewProps>;

  return { hasArrived, handlers };
}
