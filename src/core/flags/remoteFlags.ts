/*
 * Reads flags from a JSON text in the remote configuration and decides those that carry rules. The
 * parsed document is remembered for the latest text, so asking for many flags parses it once. A
 * flag that is absent or unreadable comes out undefined, which lets isFeatureAllowed go on to its
 * default. Rule lists go to validateCMSFeatureFlag, which reads the login from the store at each
 * call.
 */
import { lruMemoize, weakMapMemoize } from '@reduxjs/toolkit';

import { ErrorTypesEnum } from '@/core/logger/errorTypes';
import {
  CMS_KEY_NAME,
  findSetting,
  type AppConfiguration,
} from '@/core/remoteConfig/appConfiguration';
import { cachedCMSResponse } from '@/core/remoteConfig/cmsConfig';
import { selectCILoginEmail } from '@/core/session/loginSelectors';
import { store } from '@/core/store/store';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { appVersion } from '@/platform/appInfo';
import { appVersionValidation } from './appVersionValidation';
import type { FeatureFlag } from './featureFlags';

/** Asks for a version of the app, or for users whose e-mail address matches a regular expression. */
interface FlagRule {
  minAppVersion?: string | null;
  userName?: string | null;
}

type FlagValue = boolean | FlagRule[];

const isOptionalText = (value: unknown) => value == null || typeof value === 'string';

/**
 * An object with neither field passes too, and sets no condition.
 */
const isRule = (rule: unknown): rule is FlagRule =>
  typeof rule === 'object' &&
  rule !== null &&
  isOptionalText((rule as FlagRule).minAppVersion) &&
  isOptionalText((rule as FlagRule).userName);

const isFlagValue = (value: unknown): value is FlagValue =>
  typeof value === 'boolean' || (Array.isArray(value) && value.every(isRule));

const logProblem = (...values: unknown[]) =>
  LoggerManager.warn(ErrorTypesEnum.APP_ERROR, ...values);

/** Flags whose value cannot be read are left out. Remembered, so that each problem is logged once. */
const readFlagDocument = lruMemoize((text: string): Record<string, FlagValue | undefined> => {
  try {
    // A null value means not set: it is dropped before the check and causes no warning.
    const entries = Object.entries<unknown>(JSON.parse(text)).filter(([, value]) => value !== null);
    const unreadable = entries.filter(([, value]) => !isFlagValue(value));
    if (unreadable.length > 0) logProblem('Unreadable remote flags', unreadable);
    return Object.fromEntries(
      entries.filter((entry): entry is [string, FlagValue] => isFlagValue(entry[1])),
    );
  } catch (error) {
    logProblem('Unreadable document of remote flags', error);
    return {};
  }
});

export const readRemoteFlag = (configuration: AppConfiguration | undefined, flag: FeatureFlag) =>
  readFlagDocument(findSetting(configuration, CMS_KEY_NAME.FEATURE_FLAGS) ?? '{}')[flag];

export const selectCMSCachedFeatureFlag = (flag: FeatureFlag) =>
  readRemoteFlag(cachedCMSResponse(), flag);

/** A pattern that cannot be read matches nobody: a mistake in it must not open a feature to all. */
const isMeant = weakMapMemoize((userName: string, email: string) => {
  try {
    return new RegExp(userName).test(email);
  } catch (error) {
    // The false is remembered for this pattern and address, so repeated checks do not log again.
    logProblem('Unreadable pattern in the rules of a remote flag', userName, error);
    return false;
  }
});

export function validateCMSFeatureFlag(rules: FlagRule[]) {
  const email = selectCILoginEmail(store.getState());
  // A null or empty userName becomes an empty list, which flatMap drops, so it adds no pattern.
  const userNames = rules.flatMap(({ userName }) => userName || []);
  // Conditions are pooled over all rules, not judged rule by rule: if one rule asks for 1.1.7 and
  // another names a matching user, version 1.1.6 still gets false. Without an e-mail address only
  // the versions count.
  return (
    rules.every(
      ({ minAppVersion }) => !minAppVersion || appVersionValidation(appVersion, minAppVersion),
    ) &&
    (!email || userNames.length === 0 || userNames.some((userName) => isMeant(userName, email)))
  );
}
