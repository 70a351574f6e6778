/**
 * Prefers the page's own origin; the argument counts only without a window.
 */
export const hostUrl = (localHostUrl = '') =>
  typeof window === 'undefined' ? localHostUrl : window.location.origin;
