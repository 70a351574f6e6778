const open = new Set<object>();
const listeners = new Set<() => void>();

const announce = () => listeners.forEach((listener) => listener());

/** Whether a message box lies over the app. */
export const hasOpenAlert = () => open.size > 0;

/** Calls back whenever a message box has opened or closed. Returns what ends the subscription. */
export function onAlertChange(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Returns what takes note that the box has closed. */
export function noteAlert() {
  const alert = {};
  open.add(alert);
  announce();
  return () => {
    if (open.delete(alert)) announce();
  };
}

/** For boxes of which nobody will tell that they have closed. */
export function forgetAlerts() {
  open.clear();
  announce();
}
