/** The service's path on the gateway. It has credentials of its own. */
export const CMS_ENDPOINT = '/configurationManagement/v1';

/** The settings that the operator keeps for the app. */
export enum CMS_KEY_NAME {
  FEATURE_FLAGS = 'featureFlags',
  CURRENT_VERSION = 'currentVersion',
  MIN_USAGE_LIMITS = 'minUsageLimits',
  LOW_CREDIT_LIMITS = 'lowCreditLimits',
  MIN_SUPPORTED_VERSION = 'minSupportedVersion',
  CURRENT_VERSION_ENFORCE_DATE = 'currentVersionEnforceDate',
}

export interface AppConfiguration {
  id: string;
  name: string;
  createdAt: string;
  updatedAt: string;
  content: { keyId: string; keyName: string; value: string }[];
}

export const isAppConfiguration = (answer: unknown): answer is AppConfiguration =>
  typeof answer === 'object' &&
  answer !== null &&
  'content' in answer &&
  Array.isArray(answer.content) &&
  answer.content.every((entry) => typeof entry?.keyName === 'string');

/** Always a text, whatever the setting holds; the first one counts. */
export const findSetting = (configuration: AppConfiguration | undefined, key: CMS_KEY_NAME) =>
  configuration?.content.find(({ keyName }) => keyName === key)?.value;
