/*
 * Keeps one flag for the expanded tray. Despite its name, the action stores the boolean it is
 * given instead of flipping it.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

const traySlice = createSlice({
  name: 'tray',
  initialState: { isExpandedTrayEnabled: false },
  reducers: {
    toggleExpandedTray(state, { payload }: PayloadAction<boolean>) {
      state.isExpandedTrayEnabled = payload;
    },
  },
});

export const { toggleExpandedTray } = traySlice.actions;
export const trayReducer = traySlice.reducer;
