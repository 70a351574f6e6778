/*
 * Holds the chosen language. The slice is not on the whitelist of `primaryRecord`, so that record
 * doesn't carry the choice over.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

interface AppLanguageState {
  /** "cs" or "en" once chosen in this run. */
  storedLanguage: string;
}

const initialState: AppLanguageState = { storedLanguage: '' };

const appLanguageSlice = createSlice({
  name: 'appLanguage',
  initialState,
  reducers: {
    // The text is stored as it comes, so callers have to pass one of the two codes.
    storeLanguage(state, { payload }: PayloadAction<string>) {
      state.storedLanguage = payload;
    },
  },
});

export const { storeLanguage } = appLanguageSlice.actions;
export const appLanguageReducer = appLanguageSlice.reducer;
