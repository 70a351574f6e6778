import { otherTabs } from '@/platform/otherTabs';

/** How the login stands that all tabs of a browser share. */
interface SharedLogin {
  user?: string;
  /** How the last one has ended, while nobody is logged in. */
  ending?: 'logout' | 'lapse';
}

export function tellTabs(login: SharedLogin) {
  const note = JSON.stringify(login);
  if (note !== otherTabs.read()) otherTabs.write(note);
}

export function readTabs(): SharedLogin | null {
  try {
    return JSON.parse(otherTabs.read() ?? 'null');
  } catch {
    return null;
  }
}

/** Like `watchLogin`, for a login that is still on its way: a logout in another tab calls it off. */
export function watchTabs() {
  const atStart = otherTabs.read();
  return () => otherTabs.read() === atStart || readTabs()?.ending !== 'logout';
}
