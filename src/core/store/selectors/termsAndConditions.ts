/*
 * Tells whether terms are accepted; clearing the onboarding cache makes it false.
 */
import type { RootState } from '../store';

export const selectTermsAndConditionsAccepted = ({ termsAndConditions }: RootState) =>
  termsAndConditions.accepted;
