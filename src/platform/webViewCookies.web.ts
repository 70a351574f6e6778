/**
 * A page cannot reach the cookies of the pages in its frames. In a browser their visits end with
 * the remembered login that they came of, at the identity service.
 */
export const removeWebViewCookies = async (_services: string[]) => {};

export const whenCookiesAreBack = async () => {};
