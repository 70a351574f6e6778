/*
 * Holds the list of accepted cookie consents, which can be replaced, extended or toggled.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { allCookiesConsents, type ICookieConsentType } from '../cookieConsents';

interface CookiesState {
  acceptedCookies: ICookieConsentType[];
}

const initialState: CookiesState = { acceptedCookies: [] };

/**
 * One step of the `reduce` in `toggleCookie`: a type that is present goes, a missing one is added
 * at the end.
 */
const toggled = (accepted: ICookieConsentType[], type: ICookieConsentType) =>
  accepted.includes(type) ? accepted.filter((other) => other !== type) : [...accepted, type];

const cookiesSlice = createSlice({
  name: 'cookies',
  initialState,
  reducers: {
    acceptAllCookies(state) {
      // The list leaves out personalised cookies, so accepting all is not the same as holding each
      // type.
      state.acceptedCookies = allCookiesConsents;
    },
    acceptSomeCookies(state, { payload }: PayloadAction<ICookieConsentType[]>) {
      state.acceptedCookies = payload;
    },
    acceptCookie(state, { payload }: PayloadAction<ICookieConsentType>) {
      state.acceptedCookies.push(payload);
    },
    toggleCookie(state, { payload }: PayloadAction<ICookieConsentType[]>) {
      // Types are applied in turn: `[REQUIRED]` toggled with `[REQUIRED, MARKETING]` becomes `[]`,
      // then `[MARKETING]`. A type named twice cancels itself.
      state.acceptedCookies = payload.reduce(toggled, state.acceptedCookies);
    },
  },
});

export const { acceptAllCookies, acceptSomeCookies, acceptCookie, toggleCookie } =
  cookiesSlice.actions;
export const cookiesReducer = cookiesSlice.reducer;
