/*
 * Supplies initial states and case reducers for data that is fetched and, in the wider form, also
 * sent. The common started, success and failed reducers drive `isLoading`, the updatingObject ones
 * drive `isSending`. Both groups share one `error`, so a start or success of either clears the
 * other's failure. The reducers assign to the state and return nothing, so they have to run under
 * Immer, as `createSlice` does.
 */
import type { PayloadAction } from '@reduxjs/toolkit';

interface LoadingState<Data> {
  isLoading: boolean;
  error: unknown;
  data: Data;
}

export interface SendingState<Data> extends LoadingState<Data> {
  isSending: boolean;
}

export const getInitialCommonReadOnlyState = <Data>(data: Data): LoadingState<Data> => ({
  isLoading: false,
  error: null,
  data,
});

export const getInitialCommonState = <Data>(data: Data): SendingState<Data> => ({
  isSending: false,
  ...getInitialCommonReadOnlyState(data),
});

export function commonStartedReducer(state: LoadingState<unknown>) {
  state.isLoading = true;
  state.error = null;
}

export function commonSuccessReducer<Data>(
  state: LoadingState<Data>,
  { payload }: PayloadAction<Data>,
) {
  state.isLoading = false;
  state.error = null;
  state.data = payload;
}

export function commonFailedReducer(
  state: LoadingState<unknown>,
  { payload }: PayloadAction<unknown>,
) {
  // `data` is left alone, so what an earlier fetch brought stays readable beside the error.
  state.isLoading = false;
  state.error = payload;
}

export function commonResetErrorReducer(state: LoadingState<unknown>) {
  state.error = null;
}

export function updatingObjectStart(state: SendingState<unknown>) {
  state.isSending = true;
  state.error = null;
}

export function updatingObjectSuccess(state: SendingState<unknown>) {
  state.isSending = false;
  state.error = null;
}

export function updatingObjectFailed(
  state: SendingState<unknown>,
  { payload }: PayloadAction<unknown>,
) {
  state.isSending = false;
  state.error = payload;
}
