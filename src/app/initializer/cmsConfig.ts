/*
 * Fetches the remote configuration, passes it to the version check and then copies the numeric
 * limits into the developer settings. A failure on the way becomes a warning, so the caller can
 * let the promise go.
 */
import { fetchCMSConfig } from '@/api/remoteConfig/fetchCMSConfig';
import { ErrorTypesEnum } from '@/core/logger/errorTypes';
import {
  CMS_KEY_NAME,
  findSetting,
  type AppConfiguration,
} from '@/core/remoteConfig/appConfiguration';
import { changeData } from '@/core/store/slices/developerSettings';
import { dispatch } from '@/core/store/store';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { checkVersionAndUpgrade } from './versionGate';

const limits = [
  [CMS_KEY_NAME.MIN_USAGE_LIMITS, 'Error parsing min usage limits cms.'],
  [CMS_KEY_NAME.LOW_CREDIT_LIMITS, 'Error parsing low credit limits cms.'],
] as const;

/** Takes over from where on usage and credit count as low. */
function storeLimits(configuration: AppConfiguration) {
  for (const [key, problem] of limits) {
    const value = findSetting(configuration, key);
    // A limit that is not set keeps its stored value, without a warning.
    if (value === undefined) continue;
    // Number('') would be 0, so an empty text is made NaN first. ' 12 ' gives 12, and '0' is a
    // valid limit.
    const limit = Number(value || NaN);
    if (Number.isNaN(limit)) LoggerManager.warn(ErrorTypesEnum.APP_ERROR, problem);
    else dispatch(changeData({ key, value: limit }));
  }
}

/** Loads what the operator has set for the app, and applies it. */
export async function cmsConfig() {
  try {
    const { data } = await fetchCMSConfig();
    // If this throws, the limits are not stored either.
    checkVersionAndUpgrade(data);
    storeLimits(data);
  } catch (error) {
    LoggerManager.warn(ErrorTypesEnum.APP_ERROR, 'Error when configuring app from cms.', error);
  }
}
