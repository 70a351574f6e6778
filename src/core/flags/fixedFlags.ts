import { getBuildValue } from '@/platform/buildConfiguration';
import { UnleashFF, type FeatureFlag } from './featureFlags';

type FixedFlags = Partial<Record<FeatureFlag, boolean>>;

const DEFAULT_CONFIG: FixedFlags = { [UnleashFF.BPU_230_QMA12]: true };
const FRIENDS_AND_FAMILY_CONFIG: FixedFlags = { [UnleashFF.BPU_230_QMA12]: true };

/** Flags that this build fixes, whatever a service or a developer says. */
export const getFixFeatureFlags = () =>
  getBuildValue('featureFlagConfig') === 'fnf' ? FRIENDS_AND_FAMILY_CONFIG : DEFAULT_CONFIG;
