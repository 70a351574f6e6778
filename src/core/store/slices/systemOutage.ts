/*
 * Holds the list of system outages and the names of their types. Each setSystemOutage replaces the
 * whole list, so an outage that is missing from the new one is gone.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export enum OUTAGE_TYPE {
  FULL_OUTAGE = 'FULL_OUTAGE',
  READ_ONLY = 'READ_ONLY',
}

interface SystemOutage {
  id?: string | null;
  /**
   * Typed as plain text, so a value outside OUTAGE_TYPE, or none, has to be expected.
   */
  impact?: string | null;
  validFor?: { startDateTime?: string | null; endDateTime?: string | null } | null;
}

interface SystemOutageState {
  outages: SystemOutage[];
}

const initialState: SystemOutageState = { outages: [] };

const systemOutageSlice = createSlice({
  name: 'systemOutage',
  initialState,
  reducers: {
    setSystemOutage(state, { payload }: PayloadAction<SystemOutage[]>) {
      state.outages = payload;
    },
    resetSystemOutages: () => initialState,
  },
});

export const { setSystemOutage, resetSystemOutages } = systemOutageSlice.actions;
export const systemOutageReducer = systemOutageSlice.reducer;
