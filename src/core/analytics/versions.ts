/*
 * Builds the version texts once, when the module loads.
 */
import { appVersion as version, buildNumber } from '@/platform/appInfo';
import { sdkVersions } from '@/platform/sdkVersions';

/** Names this build in analytics. */
export const appVersion = `Zelto ${version} (${buildNumber})`;

/**
 * An SDK without a known version is left out, separator included.
 */
export const versionStringFromPackages = ['crashlytics', 'tealium', 'quilix']
  .filter((sdk) => sdkVersions[sdk])
  .map((sdk) => `${sdk}:${sdkVersions[sdk]}`)
  .join(';');
