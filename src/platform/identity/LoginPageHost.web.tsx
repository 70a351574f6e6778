/** A browser opens the login page by itself. */
export const LoginPageHost = () => null;
