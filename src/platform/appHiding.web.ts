/** Calls back when the page is left, reloaded or put in the background. */
export function onAppHidden(callback: () => void) {
  window.addEventListener('pagehide', callback);
  document.addEventListener('visibilitychange', () => {
    if (document.visibilityState === 'hidden') {
      callback();
    }
  });
}
