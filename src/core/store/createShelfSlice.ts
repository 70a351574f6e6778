/*
 * Builds slices that track the loading of many things by key. A start opens the box and queues its
 * key; a success or a failure fills the box, takes the key off the queue and notes the time.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { now, toDateText } from '@/core/language/clock';

interface Box {
  key: string;
  isLoading?: boolean;
  isLoaded?: boolean;
  error?: unknown;
  data?: unknown;
}

interface ShelfState {
  /** Keys whose loading has started and not ended. */
  fetchingQueue: string[];
  boxes: Record<string, Box>;
  lastUpdateTimestamp?: string;
}

type Result<Value> = PayloadAction<{ key: string } & Value, string, { finishedAt: string }>;

const initialState: ShelfState = { fetchingQueue: [], boxes: {} };

/**
 * Reads the clock while the action is made, so the reducers stay pure and replaying an action
 * gives the same state.
 */
const withTime = <Payload>(payload: Payload) => ({
  payload,
  meta: { finishedAt: toDateText(now()) },
});

/**
 * Creates the box at first use, so an end without a start before it works too.
 */
const openBox = ({ boxes }: ShelfState, key: string) => (boxes[key] ??= { key });

function finish(state: ShelfState, key: string, finishedAt: string) {
  state.lastUpdateTimestamp = finishedAt;
  // Drops every entry of the key, even if it was queued twice.
  state.fetchingQueue = state.fetchingQueue.filter((fetching) => fetching !== key);
}

/** A slice that keeps the loading state of many things of one kind, each in a box of its own. */
export const createShelfSlice = ({ name }: { name: string }) =>
  createSlice({
    name,
    initialState,
    reducers: {
      fetchDataStart(state, { payload: { key } }: PayloadAction<{ key: string }>) {
        const box = openBox(state, key);
        box.isLoading = true;
        // An old error goes at once, while old data stays readable during the new loading.
        delete box.error;
        state.fetchingQueue.push(key);
      },
      fetchDataSuccess: {
        prepare: withTime<{ key: string; data: unknown }>,
        reducer(state, { payload: { key, data }, meta }: Result<{ data: unknown }>) {
          const box = openBox(state, key);
          Object.assign(box, { isLoading: false, isLoaded: true, data });
          delete box.error;
          finish(state, key, meta.finishedAt);
        },
      },
      fetchDataFailed: {
        prepare: withTime<{ key: string; error: unknown }>,
        reducer(state, { payload: { key, error }, meta }: Result<{ error: unknown }>) {
          // `data` is left alone, so what an earlier success brought remains beside the error.
          Object.assign(openBox(state, key), { isLoading: false, isLoaded: false, error });
          finish(state, key, meta.finishedAt);
        },
      },
      reset: () => initialState,
    },
  });
