import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { removeUser } from './login';
import { setIsSelfEmployed } from './tariffPurchase';

interface OnboardingStep {
  /** The place of the step in the onboarding. */
  id: number;
  status: 'NEW' | 'SKIPPED' | 'COMPLETED';
}

interface OnboardingState {
  onBoardingSteps: unknown[];
  checkedSteps: OnboardingStep[];
  /** Those whose answer has yet to reach every service; it counts only then. */
  unsentSteps: number[];
  isDone: boolean;
  isStarted: boolean;
  /** True until a login has succeeded on this installation. */
  isFirstLogin: boolean;
  is2FAdone: boolean;
  isSelfEmployed?: boolean;
  isBiometricsModalHidden: boolean;
  isBiometryHandled: boolean;
  isMFAinProgress?: boolean;
}

const initialState: OnboardingState = {
  onBoardingSteps: [],
  checkedSteps: [],
  unsentSteps: [],
  isDone: false,
  isStarted: false,
  isFirstLogin: true,
  is2FAdone: false,
  isBiometricsModalHidden: false,
  isBiometryHandled: false,
};

const onboardingSlice = createSlice({
  name: 'onboarding',
  initialState,
  reducers: {
    startOnBoarding(state) {
      state.isStarted = true;
    },
    fetchOnBoardingStepSuccess(state, { payload }: PayloadAction<unknown[]>) {
      state.onBoardingSteps = payload;
    },
    updateStep(state, { payload }: PayloadAction<OnboardingStep>) {
      state.checkedSteps.push(payload);
    },
    setIsStepUnsent(state, { payload }: PayloadAction<{ id: number; isUnsent: boolean }>) {
      const others = state.unsentSteps.filter((id) => id !== payload.id);
      state.unsentSteps = payload.isUnsent ? [...others, payload.id] : others;
    },
    finishOnBoarding(state) {
      state.isDone = true;
    },
    clearStorage: () => initialState,
    setIsNotFirstLogin(state, { payload = false }: PayloadAction<boolean | undefined>) {
      state.isFirstLogin = payload;
    },
    setMFAinProgress(state, { payload }: PayloadAction<boolean>) {
      state.isMFAinProgress = payload;
    },
    set2FADone(state, { payload }: PayloadAction<boolean>) {
      state.is2FAdone = payload;
    },
    setBiometricsModalHidden(state, { payload = true }: PayloadAction<boolean | undefined>) {
      state.isBiometricsModalHidden = payload;
    },
    setIsBiometryHandled(state, { payload }: PayloadAction<boolean>) {
      state.isBiometryHandled = payload;
    },
  },
  extraReducers: (builder) => {
    builder
      .addCase(setIsSelfEmployed, (state, { payload }) => {
        state.isSelfEmployed = payload;
      })
      // What has not been sent by the end of a login is given up, so the next one asks again.
      .addCase(removeUser, (state) => {
        const sent = state.checkedSteps.filter(({ id }) => !state.unsentSteps.includes(id));
        if (sent.length < state.checkedSteps.length) state.isDone = false;
        state.checkedSteps = sent;
      });
  },
});

export const OnBoardingActions = onboardingSlice.actions;
export const {
  startOnBoarding,
  fetchOnBoardingStepSuccess,
  updateStep,
  setIsStepUnsent,
  finishOnBoarding,
  clearStorage,
  setIsNotFirstLogin,
  setMFAinProgress,
  set2FADone,
  setBiometricsModalHidden,
  setIsBiometryHandled,
} = OnBoardingActions;
export const onboardingReducer = onboardingSlice.reducer;
