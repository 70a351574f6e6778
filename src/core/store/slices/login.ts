/*
 * Holds the token response of the current login, with flags for loading, account linking and
 * signing out. saveUser puts the response in, actualizeContact edits the user inside it, and
 * deleteData or resetState takes it out. The reducers taken from loadingState share the state that
 * getInitialCommonState sets up.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import type { TokenResponse } from '@/core/session/userModel';
import {
  commonFailedReducer,
  commonResetErrorReducer,
  getInitialCommonState,
  updatingObjectFailed,
  updatingObjectStart,
  updatingObjectSuccess,
  type SendingState,
} from '../loadingState';

interface LoginState extends SendingState<TokenResponse | null> {
  selectedAccount: string | null;
  isLinkingAccount: boolean;
  isSigningOut: boolean;
  isOnboardingComplete?: boolean;
}

const initialState: LoginState = {
  ...getInitialCommonState<TokenResponse | null>(null),
  selectedAccount: null,
  isLinkingAccount: false,
  isSigningOut: false,
};

const loginSlice = createSlice({
  name: 'login',
  initialState,
  reducers: {
    // A missing payload is stored as null, so data is never undefined after this. An earlier error
    // is cleared in either case.
    saveUser(state, { payload }: PayloadAction<TokenResponse | undefined>) {
      state.error = null;
      state.data = payload ?? null;
    },
    saveUserFailed: commonFailedReducer,
    resetUserError: commonResetErrorReducer,
    updatingUserStarts: updatingObjectStart,
    updatingUserSuccess: updatingObjectSuccess,
    updatingUserFailed: updatingObjectFailed,
    actualizeContact(
      { data },
      { payload: { email, phoneNumber } }: PayloadAction<{ email?: string; phoneNumber?: string }>,
    ) {
      // Without a user nothing changes. An empty string counts as not given and leaves the old
      // value.
      const user = data?.user_info;
      if (user && phoneNumber) {
        // The user carries the number under two keys; both are written together so that they
        // cannot disagree.
        user.phoneNumber = phoneNumber;
        user.phone_number = phoneNumber;
      }
      if (user && email) {
        user.email = email;
      }
    },
    setSelectedAccount(state, { payload }: PayloadAction<string | null>) {
      state.selectedAccount = payload;
    },
    setOnboardingComplete(state, { payload }: PayloadAction<boolean>) {
      state.isOnboardingComplete = payload;
    },
    setIsLoading(state, { payload = true }: PayloadAction<boolean | undefined>) {
      state.isLoading = payload;
    },
    setIsSigningOut(state, { payload = true }: PayloadAction<boolean | undefined>) {
      state.isSigningOut = payload;
    },
    deleteData(state) {
      state.data = null;
    },
    // Keeps isSigningOut, so a sign-out that is under way stays marked after the user is gone.
    // isOnboardingComplete disappears, as it has no initial value.
    resetState: ({ isSigningOut }) => ({ ...initialState, isSigningOut }),
  },
});

export const {
  saveUser,
  saveUserFailed,
  resetUserError,
  updatingUserStarts,
  updatingUserSuccess,
  updatingUserFailed,
  actualizeContact,
  setSelectedAccount,
  setOnboardingComplete,
  setIsLoading,
  setIsSigningOut,
  deleteData,
  resetState,
} = loginSlice.actions;
export const removeUser = resetState;
export const loginReducer = loginSlice.reducer;
