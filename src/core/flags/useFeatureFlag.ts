import { useSyncExternalStore } from 'react';

import { useCmsConfig } from '@/core/remoteConfig/cmsConfig';
import { useAppSelector } from '@/core/store/hooks';
import { localFeatureConfig } from '@/core/store/selectors/developerSettings';
import type { FeatureFlag } from './featureFlags';
import { isFeatureAllowed } from './isFeatureAllowed';
import { readRemoteFlag } from './remoteFlags';
import { getServedFlag, subscribeToFlags } from './unleashClient';

/** Whether a feature is on, for as long as the screen is shown. */
export function useFeatureFlag(flag: FeatureFlag) {
  // These three only say when to decide again.
  useCmsConfig((configuration) => readRemoteFlag(configuration, flag));
  useAppSelector(localFeatureConfig(flag));
  useSyncExternalStore(subscribeToFlags, () => getServedFlag(flag));

  return isFeatureAllowed(flag);
}
