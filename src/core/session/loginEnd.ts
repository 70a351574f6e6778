let endedLogins = 0;
const listeners = new Set<() => void>();

export const countEndedLogins = () => endedLogins;

/** For work that takes time: gives what tells, afterwards, whether the login of now still goes on. */
export function watchLogin() {
  const atStart = endedLogins;
  return () => endedLogins === atStart;
}

/** How a call fails, whatever its answer, when the login that it was made for has ended meanwhile. */
export class LoginEndedError extends Error {
  override name = 'LoginEndedError';

  constructor() {
    super('The login has ended.');
  }
}

/** Returns what stops the listening. */
export function onLoginEnd(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export function announceLoginEnd() {
  endedLogins += 1;
  [...listeners].forEach((listener) => listener());
}

/** What came of asking for a new token: `unknown` where nobody who may give one could be asked. */
export type Renewal = 'granted' | 'refused' | 'unknown';

/** The layers below the login feature reach it through this; the shell fills it. */
export const loginHolder = {
  lapse: (): void => undefined,
  renewToken: async (): Promise<Renewal> => 'refused',
};
