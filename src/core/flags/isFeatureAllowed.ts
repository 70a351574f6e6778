import { calculateHourDifference, parseDate } from '@/core/language/clock';
import { store } from '@/core/store/store';
import { isFeatureAllowedByDefault, type DeveloperFlag } from './featureFlagDefaults';
import { isUnleashFlag, type FeatureFlag } from './featureFlags';
import { getFixFeatureFlags } from './fixedFlags';
import { selectCMSCachedFeatureFlag, validateCMSFeatureFlag } from './remoteFlags';
import { getUnleashClient } from './unleashClient';

export function selectDevSettingsFeatureFlag(flag: FeatureFlag) {
  const setting: DeveloperFlag | undefined = store.getState().developerSettings[flag];
  const changed = setting?.lastUpdateAt;
  return {
    devSettingsFlag: setting?.flag,
    devSettingsLastUpdateInHours: changed ? calculateHourDifference(parseDate(changed)) : undefined,
  };
}

/** A developer's own choice counts for an hour after it was made. */
function getDeveloperChoice(flag: FeatureFlag) {
  const { devSettingsFlag, devSettingsLastUpdateInHours: age } = selectDevSettingsFeatureFlag(flag);
  return age !== undefined && age < 1 ? devSettingsFlag : undefined;
}

function getRemoteValue(flag: FeatureFlag) {
  const value = selectCMSCachedFeatureFlag(flag);
  return Array.isArray(value) ? validateCMSFeatureFlag(value) : value;
}

const getServedValue = (flag: FeatureFlag) =>
  isUnleashFlag(flag) ? getUnleashClient()?.isEnabled(flag) : getRemoteValue(flag);

/** Whether a feature is on right now: the one decision behind every way to ask. */
export const isFeatureAllowed = (flag: FeatureFlag): boolean =>
  getFixFeatureFlags()[flag] ??
  getDeveloperChoice(flag) ??
  getServedValue(flag) ??
  isFeatureAllowedByDefault(flag);

/** The same decision: it ends at the flag's default, so it always has an answer. */
export const isFeatureAllowedStrict = isFeatureAllowed;
