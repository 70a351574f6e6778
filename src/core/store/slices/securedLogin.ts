/*
 * Mirrors the login stored in the keychain and tells how reading it ended. loadFromKeychain fills
 * the state, while the exported saveCredentials and resetState are thunks that touch the keychain
 * first and then dispatch the slice action of the same name.
 */
import { createAsyncThunk, createSlice, type Dispatch, type PayloadAction } from '@reduxjs/toolkit';

import { ErrorTypesEnum } from '@/core/logger/errorTypes';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import type { Credentials } from '@/platform/credentialStorage';
import { readFromKeychain, removeFromKeychain, saveToKeychain } from '../keychainLogin';

export enum ISecuredLoginStatusEnum {
  NOT_LOADED = 'NOT_LOADED',
  CANCELLED = 'CANCELLED',
  LOADED = 'LOADED',
}

interface SecuredLoginState extends Partial<Credentials> {
  status: ISecuredLoginStatusEnum;
}

const initialState: SecuredLoginState = { status: ISecuredLoginStatusEnum.NOT_LOADED };

/** Gives nothing when no entry is stored, and null when it cannot be read or the user declines. */
export const loadFromKeychain = createAsyncThunk('securedLogin/loadKeychain', async () => {
  try {
    return await readFromKeychain();
  } catch (error) {
    // Caught here so that the thunk still fulfils; the slice handles no rejected action.
    LoggerManager.warn(ErrorTypesEnum.APP_ERROR, 'Failed to get saved credentials.', error);
    return null;
  }
});

const securedLoginSlice = createSlice({
  name: 'securedLogin',
  initialState,
  reducers: {
    saveCredentials(state, { payload }: PayloadAction<Credentials>) {
      Object.assign(state, payload);
    },
    resetState: () => initialState,
  },
  extraReducers: (builder) => {
    // Spreading null or undefined adds nothing, so credentials already in the state stay. Only
    // null means CANCELLED; a missing entry still counts as LOADED, just without credentials.
    builder.addCase(loadFromKeychain.fulfilled, (state, { payload }) => ({
      ...state,
      ...payload,
      status: payload === null ? ISecuredLoginStatusEnum.CANCELLED : ISecuredLoginStatusEnum.LOADED,
    }));
  },
});

const { actions } = securedLoginSlice;

/**
 * The state receives what saveToKeychain returns. The status is not touched, so it still describes
 * the last load.
 */
export const saveCredentials = (credentials: Credentials) => (dispatch: Dispatch) => {
  dispatch(actions.saveCredentials(saveToKeychain(credentials)));
};

/** Also deletes the entry in the keychain. */
export const resetState = () => (dispatch: Dispatch) => {
  // The result is not waited for, so the state is reset even if the deletion fails.
  removeFromKeychain();
  dispatch(actions.resetState());
};

export const securedLoginReducer = securedLoginSlice.reducer;
