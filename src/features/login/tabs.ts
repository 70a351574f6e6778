import { otherTabs } from '@/platform/otherTabs';

/** How the login stands that all tabs of a browser share. */
interface SharedLogin {
  user?: string;
  /** How the last one has ended, while nobody is logged in. */
  ending?: 'logout' | 'lapse';
  /** Somebody is logging in, so the identity service may remember another customer by now. */
  isInDoubt?: boolean;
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

function readStanding() {
  const { user, ending } = readTabs() ?? {};
  return user ?? ending;
}

/**
 * For a login that is still on its way: gives what tells, once its user is known, whether it still
 * counts. A logout in another tab calls it off, and so does a login of somebody else.
 */
export function watchTabs() {
  const atStart = readStanding();
  // Where nothing can be stored, nothing is known of other tabs.
  return (user?: string) => [undefined, atStart, 'lapse', user].includes(readStanding());
}
