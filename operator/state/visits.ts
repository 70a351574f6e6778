import { type Request, readCookie } from '../http/messages';
import type { Person } from './customer';
import type { Operator } from './operator';

const cookieName = (clientId: string) => `visit-${clientId}`;

/** Lets the holder of a share code in, once; the answer must carry the header. */
export function beginVisit({ tokens }: Operator, shareCode: string | null, clientId: string) {
  const found = tokens.shareCode.take(shareCode);
  if (found?.clientId !== clientId) return undefined;
  const visit = tokens.visit.issue(found);
  const cookie = `${cookieName(clientId)}=${visit}; Path=/; HttpOnly; SameSite=Lax`;
  return { person: found.person, headers: { 'Set-Cookie': cookie } };
}

export function findVisitor(
  { tokens }: Operator,
  request: Request,
  clientId: string,
): Person | undefined {
  const visit = tokens.visit.find(readCookie(request, cookieName(clientId)));
  return visit?.clientId === clientId ? visit.person : undefined;
}

/** Ends the visits of the caller's device, to whichever pages. */
export function endVisits({ tokens }: Operator, { headers }: Request) {
  for (const [, visit] of (headers.cookie ?? '').matchAll(/\bvisit-[^=]+=([^;]+)/g)) {
    tokens.visit.revoke(visit);
  }
}
