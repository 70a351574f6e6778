interface Entry {
  value: unknown;
  expiresAt: number;
}

/** In memory only: requests and answers hold what must not lie about on the device. */
const entries = new Map<string, Entry>();

/** Gives nothing for a key that is unknown or expired. */
export async function getCash(key: string) {
  const entry = entries.get(key);
  if (!entry || entry.expiresAt > Date.now()) return entry?.value;
  entries.delete(key);
  return undefined;
}

/** @param expiration milliseconds from now */
export async function setCash(key: string, value: unknown, expiration: number) {
  entries.set(key, { value, expiresAt: Date.now() + expiration });
}

export async function removeCash(key: string) {
  entries.delete(key);
}
