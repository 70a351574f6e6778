/*
 * Keeps the accepted permissions and whether biometrics are enabled. acceptPermission and
 * togglePermission both keep a permission from being listed twice.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

interface SettingsState {
  /** In order of acceptance. */
  acceptedPermissions: string[];
  biometricsEnabled: boolean;
}

const initialState: SettingsState = { acceptedPermissions: [], biometricsEnabled: false };

const settingsSlice = createSlice({
  name: 'settings',
  initialState,
  reducers: {
    // Accepting again changes nothing, so the permission keeps its first place.
    acceptPermission({ acceptedPermissions }, { payload }: PayloadAction<string>) {
      if (!acceptedPermissions.includes(payload)) {
        acceptedPermissions.push(payload);
      }
    },
    // A permission that is withdrawn and accepted again moves to the end: toggling a in [a, b]
    // gives [b], and once more [b, a].
    togglePermission(state, { payload }: PayloadAction<string>) {
      state.acceptedPermissions = state.acceptedPermissions.includes(payload)
        ? state.acceptedPermissions.filter((permission) => permission !== payload)
        : [...state.acceptedPermissions, payload];
    },
    // Dispatched without an argument, it enables biometrics.
    setBiometricsEnabled(state, { payload = true }: PayloadAction<boolean | undefined>) {
      state.biometricsEnabled = payload;
    },
  },
});

export const { acceptPermission, togglePermission, setBiometricsEnabled } = settingsSlice.actions;
export const settingsReducer = settingsSlice.reducer;
