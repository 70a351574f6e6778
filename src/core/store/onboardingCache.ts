/*
 * Declares one action without payload, on which accepted terms are forgotten.
 */
import { createAction } from '@reduxjs/toolkit';

export const ActionTypes = {
  CLEAR_ONBOARDING_CACHE: 'CLEAR_ONBOARDING_CACHE',
} as const;

export const clearStorage = createAction(ActionTypes.CLEAR_ONBOARDING_CACHE);
