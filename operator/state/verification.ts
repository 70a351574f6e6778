import { randomInt } from 'node:crypto';

import type { Person } from './customer';
import type { Operator } from './operator';

const TRIES = 5;

/** Starts a check by one-time code. There is no phone here, so whoever asks has to show the code. */
export function sendCode({ tokens }: Operator, person: Person) {
  const code = String(randomInt(1_000_000)).padStart(6, '0');
  return { id: tokens.verification.issue({ person, code, triesLeft: TRIES }), code };
}

/** The person whose code this is. A code works once, and dies after a few wrong guesses. */
export function checkCode({ tokens }: Operator, id: string, code: string): Person | undefined {
  const verification = tokens.verification.find(id);
  if (!verification) return undefined;
  if (verification.code === code.replace(/\s/g, '')) {
    tokens.verification.revoke(id);
    return verification.person;
  }
  verification.triesLeft -= 1;
  if (verification.triesLeft === 0) tokens.verification.revoke(id);
  return undefined;
}
