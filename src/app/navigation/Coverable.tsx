import type { ReactNode } from 'react';

/** Holds one screen of the stack. A phone's own stack keeps what is covered out of reach. */
export const Coverable = ({ children }: { children: ReactNode }) => <>{children}</>;
