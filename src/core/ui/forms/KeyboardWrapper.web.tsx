import type { ReactNode } from 'react';

/** A browser moves the page for its keyboard by itself. */
export const KeyboardWrapper = ({ children }: { children?: ReactNode }) => <>{children}</>;
