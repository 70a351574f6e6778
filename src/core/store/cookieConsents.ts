/** The kinds of cookies that a user accepts or refuses. */
export enum ICookieConsentType {
  REQUIRED = 'REQUIRED',
  PERFORMANCE_AND_FUNCTIONAL = 'PERFORMANCE_AND_FUNCTIONAL',
  MARKETING = 'MARKETING',
  PERSONALIZED = 'PERSONALIZED',
}

/** What accepting all means: personalised cookies are always a choice of their own. */
export const allCookiesConsents = Object.values(ICookieConsentType).filter(
  (type) => type !== ICookieConsentType.PERSONALIZED,
);
