import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { setIsSelfEmployed } from './tariffPurchase';

interface OnboardingStep {
  /** The place of the step in the onboarding. */
  id: number;
  status: 'NEW' | 'SKIPPED' | 'COMPLETED';
}

interface OnboardingState {
  onBoardingSteps: unknown[];
  checkedSteps: OnboardingStep[];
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
    builder.addCase(setIsSelfEmployed, (state, { payload }) => {
      state.isSelfEmployed = payload;
    });
  },
});

export const OnBoardingActions = onboardingSlice.actions;
export const {
  startOnBoarding,
  fetchOnBoardingStepSuccess,
  updateStep,
  finishOnBoarding,
  clearStorage,
  setIsNotFirstLogin,
  setMFAinProgress,
  set2FADone,
  setBiometricsModalHidden,
  setIsBiometryHandled,
} = OnBoardingActions;
export const onboardingReducer = onboardingSlice.reducer;
