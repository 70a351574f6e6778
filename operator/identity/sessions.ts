import { type Request, readCookie } from '../http/messages';
import type { Person } from '../state/customer';
import type { Operator } from '../state/operator';

const COOKIE = 'identity';

/** A login that this device remembers; `state` is the operator's own record of it. */
type Session = { token: string; state: { person: Person; biometrics: boolean } };

const cookie = (value: string, seconds: number) => ({
  'Set-Cookie': `${COOKIE}=${value}; Path=/identity; Max-Age=${seconds}; HttpOnly; SameSite=Lax`,
});

export function findSession({ tokens }: Operator, request: Request): Session | undefined {
  const token = readCookie(request, COOKIE);
  const state = tokens.session.find(token);
  return token && state ? { token, state } : undefined;
}

/** Remembers a login on the caller's device; the same person keeps the session they have. */
export function remember(operator: Operator, request: Request, person: Person): string {
  const current = findSession(operator, request);
  if (current?.state.person === person) return current.token;
  operator.tokens.session.revoke(current?.token);
  return operator.tokens.session.issue({ person, biometrics: false });
}

export const sessionCookie = ({ tokens }: Operator, session: string) =>
  cookie(session, tokens.session.lifetimeSeconds);

export const forget = (operator: Operator, session: Session) => {
  operator.tokens.session.revoke(session.token);
  return cookie('', 0);
};

/** A logout also ends the visits to web pages that came of the login. */
export function logOut(operator: Operator, session: Session) {
  const isTheirs = ({ person }: { person: Person }) => person === session.state.person;
  operator.tokens.shareCode.revokeAll(isTheirs);
  operator.tokens.visit.revokeAll(isTheirs);
  return forget(operator, session);
}
