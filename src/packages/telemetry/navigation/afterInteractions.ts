/** Not every browser tells when it is idle. */
export function afterInteractions(action: () => void) {
  if (typeof requestIdleCallback === 'function') requestIdleCallback(action);
  else setTimeout(action);
}
