/*
 * Holds the login e-mail and password with the time they were set. Each change replaces the whole
 * state, so nothing from earlier credentials lingers.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

interface UserCredentialsState {
  email?: string;
  password?: string;
  creationDate?: number;
}

type Credentials = Pick<UserCredentialsState, 'email' | 'password'>;

const initialState: UserCredentialsState = { email: '', password: '' };

const userCredentialsSlice = createSlice({
  name: 'userCredentials',
  initialState,
  reducers: {
    setUserCredentials: {
      reducer: (_, { payload }: PayloadAction<UserCredentialsState>) => payload,
      // The clock is read here because reducers must stay pure; callers pass only the e-mail and
      // password.
      prepare: (credentials: Credentials) => ({
        payload: { ...credentials, creationDate: Date.now() },
      }),
    },
    // The initial state has no `creationDate`, so clearing removes the timestamp as well.
    clearStorage: () => initialState,
  },
});

export const { setUserCredentials, clearStorage } = userCredentialsSlice.actions;
export const userCredentialsReducer = userCredentialsSlice.reducer;
