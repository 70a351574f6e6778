// A browser has no files: each one is a small database that holds its text in pieces.
const PIECES = 'pieces';
/**
 * Limits the number of pieces that appending leaves, not their size.
 */
const MAX_PIECES = 500;

/**
 * Holds promises, so that calls that come while a database is still opening share that one
 * opening.
 */
const databases = new Map<string, Promise<IDBDatabase>>();

function open(path: string) {
  return new Promise<IDBDatabase>((resolve, reject) => {
    const request = indexedDB.open(`file:${path}`, 1);
    // Runs before success, and only where the browser has no such database yet. The keys count up
    // from 1, in the order of writing.
    request.onupgradeneeded = () =>
      request.result.createObjectStore(PIECES, { autoIncrement: true });
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
}

function database(path: string) {
  const known = databases.get(path) ?? open(path);
  databases.set(path, known);
  return known;
}

async function inPieces<Result>(
  path: string,
  mode: IDBTransactionMode,
  work: (pieces: IDBObjectStore) => IDBRequest<Result>,
) {
  const transaction = (await database(path)).transaction(PIECES, mode);
  const request = work(transaction.objectStore(PIECES));
  return new Promise<Result>((resolve, reject) => {
    // The request's own success would be too early: the transaction can still abort after it, and
    // then nothing is kept.
    transaction.oncomplete = () => resolve(request.result);
    transaction.onabort = () => reject(transaction.error);
  });
}

export const documentPath = (name: string) => name;

export const externalPath = (name: string, _folder?: 'files' | 'cache') => name;

/** Drops the oldest pieces of a file that has grown long. */
export async function appendText(path: string, text: string) {
  await inPieces(path, 'readwrite', (pieces) => {
    const added = pieces.add(text);
    // Deletes within the same transaction. After key 501 the bound is 1, so the first piece goes;
    // up to key 500 it is 0 or less and nothing goes.
    added.onsuccess = () =>
      pieces.delete(IDBKeyRange.upperBound(Number(added.result) - MAX_PIECES));
    return added;
  });
}

/**
 * The pieces come sorted by key, so the oldest text is first. An empty store gives an empty text.
 */
export const readText = async (path: string) =>
  (await inPieces<string[]>(path, 'readonly', (pieces) => pieces.getAll())).join('');

export async function writeText(path: string, text: string) {
  await inPieces(path, 'readwrite', (pieces) => {
    // Shares a transaction with the new piece, so a failure leaves the old text in place.
    pieces.clear();
    return pieces.add(text);
  });
}
