/**
 * The settings that are compiled into a build. Each key is read from the environment under its name
 * in upper case with the prefix KORIMO_ (bgwUrl from KORIMO_BGW_URL). The values below serve a build
 * that talks to the operator's stand-in on this machine; an address that begins with "/" belongs to
 * the host that serves the app.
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

  /** The second gateway and the rewards platform to which it leads. */
  bgw2Url: '/gateway2',
  orvix2Token: 'bG9jYWwtcmV3YXJkczpsb2NhbA==',
  rewardsUrl: '/rewards',
  rewardsPreUrl: '/rewards',

  wscBaseUrl: '/web',
  webProductionUrl: '/web',
  webIntUrl: '/web',
  webSysUrl: '/web',
  /** Hosts of the website, separated by blanks, whose links open the app on a phone. */
  websiteHosts: '',
  /** The player of the video service; the id of a video is added to it. */
  videoPlayerUrl: '/web/video',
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

  airshipAppKey: '',
  airshipAppSecret: '',
};

export type BuildConfiguration = typeof localBuild;
export type BuildConfigurationKey = keyof BuildConfiguration;

const variable = (key: string) =>
  `KORIMO_${key.replace(/([a-z0-9])([A-Z])/g, '$1_$2').toUpperCase()}`;

export function buildConfiguration(env: Record<string, string | undefined>): BuildConfiguration {
  return Object.fromEntries(
    Object.entries(localBuild).map(([key, value]) => [key, env[variable(key)] ?? value]),
  ) as BuildConfiguration;
}
