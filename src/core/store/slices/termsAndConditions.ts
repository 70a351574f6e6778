/*
 * Remembers whether the terms were accepted, starting from false. The reset listens through
 * `extraReducers` because `clearStorage` belongs to another module, so dispatching that one action
 * withdraws the acceptance here too.
 */
import { createSlice } from '@reduxjs/toolkit';

import { clearStorage } from '../onboardingCache';

const termsAndConditionsSlice = createSlice({
  name: 'termsAndConditions',
  initialState: { accepted: false },
  reducers: {
    acceptTermsAndConditions(state) {
      state.accepted = true;
    },
  },
  extraReducers: (builder) => {
    builder.addCase(clearStorage, (state) => {
      state.accepted = false;
    });
  },
});

export const { acceptTermsAndConditions } = termsAndConditionsSlice.actions;
export const termsAndConditionsReducer = termsAndConditionsSlice.reducer;
