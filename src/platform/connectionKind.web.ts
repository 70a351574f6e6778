/*
 * Combines the browser's online flag with its optional connection object into one of the shared
 * connection kinds, and lets components follow changes from either source.
 */
import { useSyncExternalStore } from 'react';

import type { ConnectionKind } from './connectionKind';
import { onNetworkChange } from './networkState';

export type { ConnectionKind } from './connectionKind';

const { connection } = navigator as { connection?: EventTarget & { type?: string } };

const named = ['wifi', 'ethernet', 'cellular'] as const;

/**
 * Being offline outweighs whatever the connection says. Online with a type outside the three, or
 * with no connection object, gives "unknown".
 */
const read = (): ConnectionKind =>
  navigator.onLine ? (named.find((kind) => kind === connection?.type) ?? 'unknown') : 'none';

function subscribe(onChange: () => void) {
  const stop = onNetworkChange(onChange);
  connection?.addEventListener('change', onChange);
  return () => {
    stop();
    connection?.removeEventListener('change', onChange);
  };
}

/** Follows every change. Only the browsers of Android tell the kind; the others say "unknown". */
export const useConnectionKind = () => useSyncExternalStore(subscribe, read);
