/*
 * Stores one identifier for this installation. It is absent until setCrashlyticsId has run and
 * again after resetState, so readers must be ready for undefined.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

interface PrivacyManagementState {
  /** Names this installation to crash reporting, the flag service and the gateway. */
  crashlyticsId?: string;
}

const initialState: PrivacyManagementState = {};

const privacyManagementSlice = createSlice({
  name: 'privacyManagement',
  initialState,
  reducers: {
    setCrashlyticsId(state, { payload }: PayloadAction<string>) {
      state.crashlyticsId = payload;
    },
    resetState: () => initialState,
  },
});

export const { setCrashlyticsId, resetState } = privacyManagementSlice.actions;
export const privacyManagementReducer = privacyManagementSlice.reducer;
