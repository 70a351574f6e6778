/*
 * Keeps values in memory under random keys that expire a fixed number of seconds after issue.
 * Lookups check the expiry themselves, since an outdated entry can stay in the map until the next
 * issue sweeps it out.
 */
import { randomBytes } from 'node:crypto';

/** Random, expiring keys to something: access tokens, remembered logins, share codes. */
export class Tokens<T> {
  private readonly entries = new Map<string, { value: T; expiresAt: number }>();

  constructor(readonly lifetimeSeconds: number) {}

  issue(value: T): string {
    const now = Date.now();
    for (const [token, entry] of this.entries)
      if (entry.expiresAt <= now) this.entries.delete(token);

    const token = randomBytes(32).toString('base64url');
    this.entries.set(token, { value, expiresAt: now + this.lifetimeSeconds * 1000 });
    return token;
  }

  find(token: string | null | undefined): T | undefined {
    const entry = token ? this.entries.get(token) : undefined;
    // Hands out the stored object itself, so a caller's change to it lasts, as when checkCode
    // lowers triesLeft.
    return entry && entry.expiresAt > Date.now() ? entry.value : undefined;
  }

  /** Finds and uses up. */
  take(token: string | null | undefined): T | undefined {
    // Read before revoking, or there would be nothing left to find.
    const value = this.find(token);
    this.revoke(token);
    return value;
  }

  revoke(token: string | null | undefined): void {
    if (token) this.entries.delete(token);
  }

  revokeAll(matches: (value: T) => boolean = () => true): void {
    for (const [token, { value }] of this.entries) if (matches(value)) this.entries.delete(token);
  }
}
