/*
 * Tracks how far the customer has come in the onboarding and which answers are still to be sent.
 * updateStep records an answer, setIsStepUnsent marks it as pending or delivered, and reopenSteps
 * withdraws the pending ones so that they can be asked again. The remaining flags cover the first
 * login, the second factor and biometrics, and are set independently.
 */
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
  /** Those whose answer has yet to reach every service; it counts only then. */
  unsentSteps: number[];
  /** Whose answers they are. */
  unsentBy?: string;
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
    // Appends without looking for an earlier entry, so one id can occur more than once;
    // reopenSteps removes every entry of an id.
    updateStep(state, { payload }: PayloadAction<OnboardingStep>) {
      state.checkedSteps.push(payload);
    },
    setIsStepUnsent(
      state,
      { payload }: PayloadAction<{ id: number; isUnsent: boolean; by?: string }>,
    ) {
      // The id is taken out first and then added again if needed, so it is listed at most once.
      // With [2, 3] and id 2, an unsent answer gives [3, 2] and a sent one gives [3].
      const others = state.unsentSteps.filter((id) => id !== payload.id);
      state.unsentSteps = payload.isUnsent ? [...others, payload.id] : others;
      // Overwritten by each call, also by one that reports a delivery, so the owner is that of the
      // latest call for the whole list.
      state.unsentBy = payload.by;
    },
    /** What had not been sent by the end of a login was given up, so its owner is asked again. */
    reopenSteps(state, { payload: owner }: PayloadAction<string | undefined>) {
      // Another customer's pending answers must not reopen steps for this one. Two undefined
      // owners count as equal.
      if (state.unsentSteps.length === 0 || owner !== state.unsentBy) return;
      state.checkedSteps = state.checkedSteps.filter(({ id }) => !state.unsentSteps.includes(id));
      state.isDone = false;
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
    // The answer is given through the tariff purchase slice and copied here, so clearing that
    // purchase leaves this copy in place.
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
  setIsStepUnsent,
  reopenSteps,
  finishOnBoarding,
  clearStorage,
  setIsNotFirstLogin,
  setMFAinProgress,
  set2FADone,
  setBiometricsModalHidden,
  setIsBiometryHandled,
} = OnBoardingActions;
export const onboardingReducer = onboardingSlice.reducer;
