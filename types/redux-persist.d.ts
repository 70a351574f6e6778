/**
 * Declares `PersistGate` as a function component that requires nothing but its `persistor`.
 */
declare module 'redux-persist/integration/react' {
  import type { ReactNode } from 'react';
  import type { Persistor } from 'redux-persist';

  export function PersistGate(props: {
    persistor: Persistor;
    loading?: ReactNode;
    children?: ReactNode;
  }): ReactNode;
}
