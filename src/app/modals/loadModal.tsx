import type { ComponentType } from 'react';

import { LoadingSpinner } from '@/packages/foundation/components/LoadingSpinner/LoadingSpinner';
import { loadLater } from '@/packages/foundation/services/loadLater';

/** The body of a modal, for which a spinner stands in the open sheet until its code is there. */
export const loadModal = <Props extends object>(
  load: () => Promise<{ default: ComponentType<Props> }>,
) => loadLater(load, <LoadingSpinner />);
