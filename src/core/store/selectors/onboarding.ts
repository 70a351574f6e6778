/*
 * Reads the `onboarding` slice, whole or by field, without deriving anything. The self-employed
 * answer is this slice's own copy, which remains when the `tariffPurchase` slice is cleared.
 */
import type { RootState } from '../store';

export const onboardingSelector = ({ onboarding }: RootState) => onboarding;
export const selectOnboardingIsDone = ({ onboarding }: RootState) => onboarding.isDone;
export const selectOnboardingStarted = ({ onboarding }: RootState) => onboarding.isStarted;
/**
 * Turns false through `setIsNotFirstLogin`; clearing the onboarding cache does not bring it back.
 */
export const selectIsFirstLogin = ({ onboarding }: RootState) => onboarding.isFirstLogin;
export const selectIs2FADone = ({ onboarding }: RootState) => onboarding.is2FAdone;
/** Nothing until the user has answered. */
export const selectPersistedIsSelfEmployed = ({ onboarding }: RootState) =>
  onboarding.isSelfEmployed;
export const selectIsBiometricsModalHidden = ({ onboarding }: RootState) =>
  onboarding.isBiometricsModalHidden;
export const selectIsBiometryHandled = ({ onboarding }: RootState) => onboarding.isBiometryHandled;
