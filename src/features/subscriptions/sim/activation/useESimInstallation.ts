import { useRef, useState } from 'react';

import type { SimCard } from '@/graphql/model/simCard/simCards';
import { useActivateESim, type UserJournies } from '@/graphql/sim/useActivateESim';

/** Puts an eSIM on this phone, one at a time. `onEnd` runs whatever came of it. */
export function useESimInstallation(journey: UserJournies, onEnd?: () => void) {
  const { activateESim } = useActivateESim(journey);
  const isRunning = useRef(false);
  const [isInstalling, setIsInstalling] = useState(false);

  function install(card: SimCard) {
    if (isRunning.current) return;
    isRunning.current = true;
    setIsInstalling(true);
    void activateESim(card).finally(() => {
      isRunning.current = false;
      setIsInstalling(false);
      onEnd?.();
    });
  }

  return { isInstalling, install };
}
