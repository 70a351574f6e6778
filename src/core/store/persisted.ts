import type { Reducer, UnknownAction } from '@reduxjs/toolkit';
import { persistReducer, type PersistConfig } from 'redux-persist';

type StoredRecord<State> = Pick<PersistConfig<State>, 'key' | 'storage' | 'whitelist'>;
type Parts = Record<string, unknown>;

function parse(text: unknown): unknown {
  try {
    return JSON.parse(String(text));
  } catch {
    return undefined;
  }
}

/** Reads each part on its own, so that a damaged one does not take the others with it. */
async function readParts({ key, storage, whitelist }: StoredRecord<unknown>) {
  const texts = parse(await storage.getItem(`persist:${key}`)) ?? {};
  return Object.fromEntries(
    Object.entries(texts)
      .filter(([name]) => !whitelist || whitelist.includes(name))
      .map(([name, text]) => [name, parse(text)]),
  );
}

const kindOf = (value: unknown) => Object.prototype.toString.call(value);

/** Screens go through lists and records without asking whether there is one, at any depth. */
function isWhole(part: unknown, initial: unknown): boolean {
  // An empty record stands for an answer of any shape.
  if (JSON.stringify(initial) === '{}') return part != null;
  if (kindOf(part) !== kindOf(initial)) return false;
  return (
    Array.isArray(initial) ||
    Object.entries(initial ?? {}).every(
      ([name, value]) =>
        typeof value !== 'object' || value === null || isWhole((part as Parts)[name], value),
    )
  );
}

/** Keeps what a reducer holds in a record on the device, and takes it back at the next start. */
export function persisted<State extends object>(
  record: StoredRecord<State>,
  reducer: Reducer<State>,
) {
  let atStart: Parts | undefined;

  const remembering: Reducer<State> = (state, action) => {
    const next = reducer(state, action);
    atStart ??= next as Parts;
    return next;
  };

  /** What this run has already changed stays as it is. */
  const takeBack = (stored: Parts, _: State, current: State): State => {
    const isWanted = ([name, value]: [string, unknown]) =>
      value !== undefined &&
      (current as Parts)[name] === atStart?.[name] &&
      (atStart?.[name] === undefined || isWhole(value, atStart[name]));
    return { ...current, ...Object.fromEntries(Object.entries(stored).filter(isWanted)) };
  };

  return persistReducer<State, UnknownAction>(
    {
      ...record,
      timeout: 0,
      getStoredState: readParts as PersistConfig<State>['getStoredState'],
      stateReconciler: takeBack,
    },
    remembering,
  );
}
