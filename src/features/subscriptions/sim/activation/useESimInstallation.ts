import { useState } from 'react';

import type { SimCard } from '@/graphql/model/simCard/simCards';
import { useActivateESim, type UserJournies } from '@/graphql/sim/useActivateESim';
import { useOneAtATime } from '@/packages/foundation/hooks/useOneAtATime';

/** Puts an eSIM on this phone, one at a time. `onEnd` runs whatever came of it. */
export function useESimInstallation(journey: UserJournies, onEnd?: () => void) {
  const { activateESim } = useActivateESim(journey);
  const oneAtATime = useOneAtATime();
  const [isInstalling, setIsInstalling] = useState(false);

  const install = (card: SimCard) =>
    void oneAtATime(() => {
      setIsInstalling(true);
      return activateESim(card).finally(() => {
        setIsInstalling(false);
        onEnd?.();
      });
    });

  return { isInstalling, install };
}
