/*
 * Reads the cookie consents as a slice, a list, a yes or no, or a website parameter, the last
 * being memoized on the list.
 */
import { createSelector } from '@reduxjs/toolkit';

import { acceptedConsentsToParam } from '@/core/website/consentParameter';
import { ICookieConsentType } from '../cookieConsents';
import type { RootState } from '../store';

export const selectCookiesState = ({ cookies }: RootState) => cookies;
export const selectAcceptedCookies = ({ cookies }: RootState) => cookies.acceptedCookies;

/**
 * Other consents don't count alone: `[MARKETING]` gives false, `[MARKETING, REQUIRED]` true.
 */
export const selectIsCookiesAccepted = (state: RootState) =>
  selectAcceptedCookies(state).includes(ICookieConsentType.REQUIRED);

/** The accepted consents as the website reads them. */
export const selectAcceptedInParamsForm = createSelector(
  [selectAcceptedCookies],
  acceptedConsentsToParam,
);
