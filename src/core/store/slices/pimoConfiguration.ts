import { createSlice, type SerializedError } from '@reduxjs/toolkit';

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
});

export const { resetConfigurationState } = configurationSlice.actions;
export const configurationReducer = configurationSlice.reducer;
