import type { JSX } from 'react';

/** A browser opens the login page by itself. */
export const LoginPageHost = (): JSX.Element | null => null;
