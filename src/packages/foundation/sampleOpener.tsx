import { useState, type ReactNode } from 'react';

import { KRButton } from './components/KRButton/KRButton';

interface OpenerProps {
  children: (isVisible: boolean, close: () => void) => ReactNode;
}

/** Hosts the sample of a sheet or an overlay: shown at first, and again by a button. */
export function Opener({ children }: OpenerProps) {
  const [isVisible, setVisible] = useState(true);
  return (
    <>
      <KRButton title="Open" onPress={() => setVisible(true)} />
      {children(isVisible, () => setVisible(false))}
    </>
  );
}
