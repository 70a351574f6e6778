import type { Reducer, UnknownAction } from '@reduxjs/toolkit';
import { persistReducer, type PersistConfig } from 'redux-persist';

import { mend } from './shape';

type StoredRecord<State> = Pick<PersistConfig<State>, 'key' | 'storage' | 'whitelist'>;
type Parts = Record<string, unknown>;

export function parse(text: unknown): unknown {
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

/**
 * Keeps what a reducer holds in a record on the device, and takes it back at the next start.
 *
 * @param shapes what its parts must look like, where their initial values don't tell
 */
export function persisted<State extends object>(
  record: StoredRecord<State>,
  reducer: Reducer<State>,
  shapes: Parts,
) {
  let atStart: Parts | undefined;

  const remembering: Reducer<State> = (state, action) => {
    const next = reducer(state, action);
    atStart ??= next as Parts;
    return next;
  };

  /** What this run has already changed stays as it is. */
  const takeBack = (stored: Parts, _: State, current: State): State => {
    const parts = Object.entries(stored)
      .filter(([name]) => (current as Parts)[name] === atStart?.[name])
      .map(([name, value]) => [name, mend(value, shapes[name] ?? atStart?.[name])]);
    return { ...current, ...Object.fromEntries(parts) };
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
