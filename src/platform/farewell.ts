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
  /** The last end that the service has yet to hear of. Until it has been read, nobody knows. */
  let owed: object | null | undefined;
  let telling: Promise<void> | undefined;

  async function tellAll() {
    const written = owed === undefined && (await keyValueStorage.getItem(key).catch(() => null));
    if (written) owed ??= {};
    for (let next = owed; next; next = owed) {
      await inTime(tell());
      if (owed !== next) continue;
      owed = null;
      await keyValueStorage.removeItem(key).catch(() => undefined);
    }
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
      await keyValueStorage.removeItem(key).catch(() => undefined);
    },
    /** Tells the service now, or else before anybody gets something from it. */
    say() {
      owed = {};
      keyValueStorage.setItem(key, 'owed').catch(() => undefined);
      return whenTold();
    },
  };
}
