import { useEffect, useState, type ReactNode } from 'react';

import { useAppSelector } from '@/core/store/hooks';
import { selectCurrentBGWEnv } from '@/core/store/selectors/developerSettings';
import { connectToFlagService } from './unleashClient';

/** Holds the app back until its first flags are there, and keeps them up to date from then on. */
export function UnleashProvider({ children }: { children?: ReactNode }) {
  const environment = useAppSelector(selectCurrentBGWEnv);
  const [isReady, setIsReady] = useState(false);

  // Each environment of the gateway has flags of its own.
  useEffect(() => connectToFlagService(() => setIsReady(true)), [environment]);

  return isReady ? children : null;
}
