import { BuildTypes, getBuildType } from '@/core/config/buildType';
import { appVersionValidation } from '@/core/flags/appVersionValidation';
import { now } from '@/core/language/clock';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import {
  CMS_KEY_NAME,
  findSetting,
  type AppConfiguration,
} from '@/core/remoteConfig/appConfiguration';
import { appVersion, buildNumber } from '@/platform/appInfo';

const isNumber = /^\s*\d+\s*$/;
const isoDate = /^\d{4}-\d{2}-\d{2}/;

/**
 * Whether this app is at least as new as a version. Test builds are told apart by their build
 * numbers, so for them the operator may also name one of these.
 */
export function isUserVersionGreaterThan(version = '') {
  if (!version) return true;
  return getBuildType() !== BuildTypes.PROD && isNumber.test(version)
    ? Number(buildNumber) >= Number(version)
    : appVersionValidation(appVersion, version);
}

/** A date that is missing or makes no sense leaves no time. */
const isStillTime = (enforceDate = '') => isoDate.test(enforceDate) && now().isBefore(enforceDate);

/** Stops an app that the operator supports no more, and asks for the update of one that is old. */
export function checkVersionAndUpgrade(configuration?: AppConfiguration) {
  if (!configuration?.content) return;
  const setting = (key: CMS_KEY_NAME) => findSetting(configuration, key);
  const isSupported = isUserVersionGreaterThan(setting(CMS_KEY_NAME.MIN_SUPPORTED_VERSION));
  const isCurrent = isUserVersionGreaterThan(setting(CMS_KEY_NAME.CURRENT_VERSION));
  if (isSupported && isCurrent) return;

  const canSkip = isSupported && isStillTime(setting(CMS_KEY_NAME.CURRENT_VERSION_ENFORCE_DATE));
  navigationAdapter.navigateWithResetAction('ForcedUpgradeScreen', { canSkip });
}
