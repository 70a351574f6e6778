import { BuildTypes, getBuildType } from '@/core/config/buildType';
import { appVersionValidation } from '@/core/flags/appVersionValidation';
import { now } from '@/core/language/clock';
import { ErrorTypesEnum } from '@/core/logger/errorTypes';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import {
  CMS_KEY_NAME,
  findSetting,
  type AppConfiguration,
} from '@/core/remoteConfig/appConfiguration';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { appVersion, buildNumber } from '@/platform/appInfo';

const isNumber = /^\s*\d+\s*$/;
const isVersion = /^\s*(\d+)(?:\.(\d+))?(?:\.(\d+)|\s*$)/;
const isoDate = /^\d{4}-\d{2}-\d{2}/;

/**
 * Whether this app is at least as new as a version; "2.1" stands for 2.1.0. Test builds are told
 * apart by their build numbers, so for them a number alone is one of these.
 */
export function isUserVersionGreaterThan(version = '') {
  if (!version) return true;
  if (getBuildType() !== BuildTypes.PROD && isNumber.test(version)) {
    return Number(buildNumber) >= Number(version);
  }
  const [, major, minor = 0, patch = 0] = isVersion.exec(version) ?? [];
  if (major) return appVersionValidation(appVersion, `${major}.${minor}.${patch}`);
  // A slip in the configuration must not shut everybody out.
  LoggerManager.warn(ErrorTypesEnum.APP_ERROR, 'Unreadable version of the app', version);
  return true;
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
