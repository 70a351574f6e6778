import Constants from 'expo-constants';

import type { BuildConfiguration, BuildConfigurationKey } from '../../buildConfiguration';
import { hostUrl } from './hostUrl';

const values: Partial<BuildConfiguration> = Constants.expoConfig?.extra?.build ?? {};

/** Whether this build is one for customers, in which no stand-in may make anything up. */
export const isProductionBuild: boolean = Constants.expoConfig?.extra?.isProduction === true;

/** A setting of this build; nothing when the build leaves it out. */
export function getBuildValue(key: BuildConfigurationKey): string | undefined {
  return values[key] || undefined;
}

/** A setting that holds an address; one that begins with "/" belongs to the host that serves the app. */
export function getBuildUrl(key: BuildConfigurationKey): string | undefined {
  const value = getBuildValue(key);
  return value?.startsWith('/') ? hostUrl(values.localHostUrl) + value : value;
}
