/**
 * Returns the given address, or an empty text without one.
 */
export const hostUrl = (localHostUrl = '') => localHostUrl;
