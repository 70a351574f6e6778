/*
 * Decides through a polled query whether a flag is on, and answers with the flag's default until
 * the first result is in.
 */
import { useQuery } from '@tanstack/react-query';

import { isFeatureAllowedByDefault } from './featureFlagDefaults';
import type { FeatureFlag } from './featureFlags';
import { getFixFeatureFlags } from './fixedFlags';
import { isFeatureAllowed } from './isFeatureAllowed';

const POLL_INTERVAL = 2000;

/** Asks for a flag every two seconds, without loading the remote configuration. */
export function useUnleashFlag(flag: FeatureFlag) {
  // A flag fixed to on needs no query; with any other fixed value isFeatureAllowed still decides.
  const isFixedOn = getFixFeatureFlags()[flag] === true;
  const { data = isFeatureAllowedByDefault(flag) } = useQuery({
    queryKey: [flag],
    queryFn: () => isFeatureAllowed(flag),
    enabled: !isFixedOn,
    staleTime: POLL_INTERVAL,
    refetchInterval: POLL_INTERVAL,
    refetchOnMount: true,
  });
  return isFixedOn || data;
}
