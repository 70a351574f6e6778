import { getEnumLocale, LanguageEnum } from '@/core/language/languageEnum';
import { ICookieConsentType } from '@/core/store/cookieConsents';
import { getBuildValue } from '@/platform/buildConfiguration';
import { isEnvironmentValid, KRIDEnvironments } from '@/platform/identity/environments';

const environment = getBuildValue('kridsdkEnvironment');

export const ENVIRONMENT = isEnvironmentValid(environment) ? environment : KRIDEnvironments.STAGING;
export const CLIENT_ID_PRODUCER = getBuildValue('kridsdkClientIdProducer');
export const CLIENT_ID_SELFCARE = getBuildValue('kridsdkClientIdSelfcare');
export const CLIENT_ID_WSC = getBuildValue('kridsdkClientIdWSC');
export const CLIENT_ID_PIMO = getBuildValue('kridsdkClientIdPIMO');
export const CLIENT_ID_TARVO_NUMBER = getBuildValue('kridsdkClientIdTarvoNumber');
export const CLIENT_ID_REWARDS = getBuildValue('kridsdkClientIdRewards');
/** Against the development gateway. */
export const CLIENT_ID_DEV = 'di_ziz';
export const MARKET = getBuildValue('kridsdkMarket');
export const SCOPES = [
  'openid',
  'email',
  'phone',
  'profile',
  'offline_access',
  'OPENID_TOKEN_SHARING_PRODUCER',
];
/** The identity service raises what it is asked for to gold by itself. */
export const ACR_VALUES_GOLD = ['urn:korimo:loa:silver'];
export const COOKIE_EXTRA_DETAILS = JSON.stringify({ GoogleRecaptcha: true });
export const FIREBASE_PROJECT_NUMBER = getBuildValue('firebaseProjectNumber');

/** The names of the user's cookie consents at the identity service. */
export const cookiesToKRIDNamesMap: Partial<Record<ICookieConsentType, string[]>> = {
  [ICookieConsentType.REQUIRED]: ['visitor_permission_strictly_necessary'],
  [ICookieConsentType.MARKETING]: ['visitor_permission_targeting'],
  [ICookieConsentType.PERFORMANCE_AND_FUNCTIONAL]: [
    'visitor_permission_functional',
    'visitor_permission_performance',
  ],
};

/** The services that let a user in with a share code instead of a second login. */
export enum ShareCodeConsumer {
  KRID_SELFCARE = 'KRID_SELFCARE',
  WSC = 'WSC',
  PIMO = 'PIMO',
  TARVO_NUMBER = 'TARVO_NUMBER',
  REWARDS_PLATFORM = 'REWARDS_PLATFORM',
}

export const consumerToClientIdMap: Record<ShareCodeConsumer, string | undefined> = {
  [ShareCodeConsumer.KRID_SELFCARE]: CLIENT_ID_SELFCARE,
  [ShareCodeConsumer.WSC]: CLIENT_ID_WSC,
  [ShareCodeConsumer.PIMO]: CLIENT_ID_PIMO,
  [ShareCodeConsumer.TARVO_NUMBER]: CLIENT_ID_TARVO_NUMBER,
  [ShareCodeConsumer.REWARDS_PLATFORM]: CLIENT_ID_REWARDS,
};

const locales = { [LanguageEnum.cs]: 'cs_CZ', [LanguageEnum.en]: 'en_GB' };

/** The app's language as the identity pages take it. */
export const getLocaleForCzechRepublic = () => locales[getEnumLocale()];
