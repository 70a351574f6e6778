import type { ReactNode } from 'react';

export interface SampleProps {
  /** Makes a callback whose calls the workshop shows under this name. */
  report: (name: string) => (...values: unknown[]) => void;
}

/** One case of a component, as the workshop shows it. Every export of a `.sample.tsx` file is one. */
export interface Sample {
  (props: SampleProps): ReactNode;
  /** Gets the whole window, where other samples stand on a page with margins that scrolls. */
  fillsScreen?: boolean;
}
