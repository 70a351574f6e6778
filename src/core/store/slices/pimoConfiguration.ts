/*
 * Follows the request for the chat configuration and keeps its outcome. While a new request runs,
 * the previous response and wasLoaded stay readable; its end then rebuilds the state from the
 * initial one.
 */
import { createSlice, type SerializedError } from '@reduxjs/toolkit';

import { configurationRequest } from '../chatRequests';

interface ConfigurationState {
  response: { data: Record<string, unknown>; status?: number };
  loading: boolean;
  wasLoaded: boolean;
  error: SerializedError | null;
}

const initialState: ConfigurationState = {
  response: { data: {} },
  loading: false,
  wasLoaded: false,
  error: null,
};

const configurationSlice = createSlice({
  name: 'configuration',
  initialState,
  reducers: {
    resetConfigurationState: () => initialState,
  },
  // Success and failure both start from initialState, which also turns loading off. A failure
  // therefore drops a configuration that was loaded before and sets wasLoaded back to false.
  extraReducers: (builder) => {
    builder
      .addCase(configurationRequest.pending, (state) => ({ ...state, loading: true, error: null }))
      .addCase(configurationRequest.fulfilled, (_, { payload: { status, data } }) => ({
        ...initialState,
        response: { status, data },
        wasLoaded: true,
      }))
      .addCase(configurationRequest.rejected, (_, { error }) => ({ ...initialState, error }));
  },
});

export const { resetConfigurationState } = configurationSlice.actions;
export const configurationReducer = configurationSlice.reducer;
