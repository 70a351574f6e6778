import { useEffect } from 'react';

import type { ModalControls } from '@/core/modals/useModal';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';

/** Who closes the modal of an order also leaves the screen from which it could be placed again. */
export function useHomeAfterClosing(setOnCloseHandler: ModalControls['setOnCloseHandler']) {
  useEffect(
    () => setOnCloseHandler(() => navigationAdapter.navigateWithResetAction('Dashboard')),
    [setOnCloseHandler],
  );
}
