/*
 * Reads the developer settings. `localFeatureConfig` takes a flag first and the state second, and
 * a flag that is null or was removed yields `DEFAULT`.
 */
import type { FeatureFlag } from '@/core/flags/featureFlags';
import type { RootState } from '../store';

export const selectDeveloperSettingsState = ({ developerSettings }: RootState) => developerSettings;
export const selectCurrentBGWEnv = ({ developerSettings }: RootState) =>
  developerSettings.selectedBGWEnv;

/** What a developer has set for a flag. */
export const localFeatureConfig =
  (flag: FeatureFlag) =>
  ({ developerSettings }: RootState) =>
    developerSettings[flag] ?? developerSettings.DEFAULT;
