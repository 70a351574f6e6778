/**
 * A page cannot reach the cookies of the pages in its frames. In a browser it is the identity
 * service that ends their visits: at a logout, and whenever it shows its login page.
 */
export const removeWebViewCookies = async (_services: string[]) => {};

export const whenCookiesAreBack = async () => {};
