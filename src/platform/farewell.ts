import { keyValueStorage } from './keyValueStorage';

/** A native part may never answer. */
const TIME_LIMIT = 10_000;

function inTime(work: Promise<unknown>) {
  let timer: ReturnType<typeof setTimeout>;
  const limit = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error('The service is silent.')), TIME_LIMIT);
  });
  return Promise.race([work, limit]).finally(() => clearTimeout(timer));
}

/**
 * What a service must hear once a login has ended. It is written down until the service has heard it,
 * so that neither a lost connection nor a restart leaves the next customer with the last one's things.
 *
 * @param service the name under which it is written down
 */
export function createFarewell(service: string, tell: () => Promise<unknown>) {
  const key = `farewell-${service}`;
  let owed: string | null = null;
  let told: string | null = null;
  let writing: Promise<boolean> | undefined;
  let telling: Promise<void> | undefined;

  /** Another tab may owe it as well, or have told it: only what could not be written down is ours. */
  async function find() {
    const isWritten = await writing;
    const written = await keyValueStorage.getItem(key).catch(() => null);
    return (isWritten === false && owed) || written;
  }

  async function tellAll() {
    const before = owed;
    for (let next = await find(); next && next !== told; next = await find()) {
      await inTime(tell());
      told = next;
      if ((await find()) === next) await keyValueStorage.removeItem(key).catch(() => undefined);
    }
    if (owed === before) owed = null;
  }

  /** Resolves once the service has heard all that it is owed; rejects while it can't be told. */
  async function whenTold() {
    do {
      telling ??= tellAll().finally(() => {
        telling = undefined;
      });
      await telling;
    } while (owed);
  }

  return {
    whenTold,
    /** Something else has done the same. */
    async forget() {
      owed = null;
      await writing;
      await keyValueStorage.removeItem(key).catch(() => undefined);
    },
    /** Tells the service now, or else before anybody gets something from it. */
    say() {
      owed = String(Math.random());
      writing = keyValueStorage.setItem(key, owed).then(
        () => true,
        () => false,
      );
      return whenTold();
    },
  };
}
