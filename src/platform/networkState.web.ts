export const isOffline = () => !navigator.onLine;

export const isNetworkConnected = async () => navigator.onLine;

/** Calls back at once, and after every change. Returns what ends the subscription. */
export function onNetworkChange(callback: (isConnected: boolean) => void) {
  const tell = () => callback(navigator.onLine);
  tell();
  window.addEventListener('online', tell);
  window.addEventListener('offline', tell);
  return () => {
    window.removeEventListener('online', tell);
    window.removeEventListener('offline', tell);
  };
}
