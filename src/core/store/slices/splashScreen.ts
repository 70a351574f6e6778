/*
 * Keeps the splash screen data as a list that starts out empty. The begin and success actions use
 * the shared loading reducers; there is no action for a failure.
 */
import { createSlice } from '@reduxjs/toolkit';

import {
  commonStartedReducer,
  commonSuccessReducer,
  getInitialCommonReadOnlyState,
} from '../loadingState';

const splashScreenSlice = createSlice({
  name: 'splashScreen',
  initialState: getInitialCommonReadOnlyState<unknown[]>([]),
  reducers: {
    fetchSplashDataBegin: commonStartedReducer,
    fetchSplashDataSuccess: commonSuccessReducer<unknown[]>,
  },
});

export const { fetchSplashDataBegin, fetchSplashDataSuccess } = splashScreenSlice.actions;
export const splashScreenReducer = splashScreenSlice.reducer;
