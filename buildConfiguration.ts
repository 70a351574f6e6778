/**
 * The settings that are compiled into a build. Each key is read from the environment under its name
 * in upper case with the prefix KORIMO_ (bgwUrl from KORIMO_BGW_URL). The values below serve a build
 * that talks to the operator's stand-in on this machine; an address that begins with "/" belongs to
 * the host that serves the app. A production build takes none of them.
 */
const localBuild = {
  buildType: 'develop',
  localHostUrl: 'http://localhost:3210',

  bgwUrl: '/gateway',
  bgwEnv: 'dev',
  cmsToken: 'local-app-configuration',
  orvixToken: 'bG9jYWwtYXBwOmxvY2Fs',
  orvixLogoutToken: 'bG9jYWwtbG9nb3V0OmxvY2Fs',
  partnerId: '00000000-0000-4000-8000-000000000001',
  /** These follow the address of a gateway. */
  oauthClientCredentialsPath: '/oauth2/clientCredentials',
  oauthTokenExchangePath: '/oauth2/tokenExchange',
  oauthSharedCodePath: '/oauth2/sharedCode',
  oauthRevocationPath: '/oauth2/revoke',

  /** The second gateway and the rewards platform to which it leads. */
  bgw2Url: '/gateway2',
  orvix2Token: 'bG9jYWwtcmV3YXJkczpsb2NhbA==',
  rewardsUrl: '/rewards',
  rewardsPreUrl: '/rewards',

  addressRegisterUrl: '/addresses',

  wscBaseUrl: '/web',
  webProductionUrl: '/web',
  webIntUrl: '/web',
  webSysUrl: '/web',
  /** Hosts of the website, separated by blanks, whose links open the app on a phone. */
  websiteHosts: '',
  marketplaceUrl: '/web/marketplace',
  /** The player of the video service; the id of a video is added to it. */
  videoPlayerUrl: '/video',
  /** Where the payment gateway sends the customer back to, on any host of that domain. */
  paymentReturnUrl: '/web/online-platba/',
  /** The websites of the TV's partners, and the coupons that are entered there. */
  hboUrl: '/web/hbo',
  hboActivationCode: 'KORIMO-HBO',
  voyoUrl: '/web/voyo',
  voyoActivationCode: 'KORIMO-VOYO',
  /** What a phone may ask for while it installs an eSIM; the same for every new profile. */
  eSimPinCode: '1234',
  kridUrl: '/identity',
  kridStagingUrl: '/identity',
  kridStagingRefUrl: '/identity',

  kridsdkEnvironment: 'staging',
  kridsdkMarket: 'CZ',
  kridsdkClientIdProducer: 'my-korimo',
  kridsdkClientIdSelfcare: 'identity-selfcare',
  kridsdkClientIdWSC: 'web-selfcare',
  kridsdkClientIdPIMO: 'pimo',
  kridsdkClientIdTarvoNumber: 'tarvo-number',
  kridsdkClientIdRewards: 'rewards',

  featureFlagConfig: '',
  unleashUrl: '/flags/proxy',
  unleashToken: 'local-flags',
  unleashTokens: '',
  unleashRefreshInterval: '15',

  /** What the app dials to reach customer care. */
  customerHotline: '+420800000000',
  /** The one login to which builds for customers show the developer settings. */
  developerAccessEmail: '',

  /** The eSIM that the developer settings install. */
  testEsimAddress: '/esim',
  testEsimMatchingId: 'Q4KX2RW7PD9LMC5N',
  testEsimIccid: '8942000000000000018',

  airshipAppKey: '',
  airshipAppSecret: '',
  firebaseProjectNumber: '100000000001',

  /** This app: its bundle identifier and package name, and its number in the App Store. */
  applicationId: 'cz.korimo.app',
  appStoreId: '1000000002',
  /** The apps to which it leads: the operator's other self-care app, its TV, and emergency calls. */
  selfCareAppStoreId: '1000000001',
  selfCareAppGalleryId: 'C100000001',
  tvAppStoreId: '1000000003',
  tvGooglePlayId: 'cz.korimo.tv',
  tvAppGalleryId: 'C100000003',
  emergencyAppStoreId: '1000000004',
  emergencyGooglePlayId: 'example.emergencycalls',
  emergencyAppScheme: 'emergencycalls',
};

export type BuildConfiguration = typeof localBuild;
export type BuildConfigurationKey = keyof BuildConfiguration;

const variable = (key: string) =>
  `KORIMO_${key.replace(/([a-z0-9])([A-Z])/g, '$1_$2').toUpperCase()}`;

/** What a production build can do without: the test environments, and what is a mere choice. */
const optional: string[] = [
  'localHostUrl',
  'bgwEnv',
  'rewardsPreUrl',
  'webIntUrl',
  'webSysUrl',
  'websiteHosts',
  'kridStagingUrl',
  'kridStagingRefUrl',
  'featureFlagConfig',
  'unleashTokens',
  'unleashRefreshInterval',
  'testEsimAddress',
  'testEsimMatchingId',
  'testEsimIccid',
  'developerAccessEmail',
] satisfies BuildConfigurationKey[];

/** The app takes a type that it does not know for production, and so does its build. */
export const isProductionType = (buildType: string) =>
  !['develop', 'stage', 'stageff'].includes(buildType);

/** Throws when a production build lacks a setting. */
export function buildConfiguration(env: Record<string, string | undefined>): BuildConfiguration {
  const isProduction = isProductionType(env[variable('buildType')] ?? localBuild.buildType);
  const settings = Object.entries(localBuild).map(
    ([key, local]) => [key, env[variable(key)] ?? (isProduction ? '' : local)] as const,
  );
  const missing = settings.filter(([key, value]) => !value.trim() && !optional.includes(key));
  if (isProduction && missing.length) {
    const names = missing.map(([key]) => variable(key)).join(', ');
    throw new Error(`A production build needs ${names} in its environment.`);
  }
  return Object.fromEntries(settings) as BuildConfiguration;
}
