/*
 * Runs the real initialization against a fake navigator, with the remote configuration, the
 * feature flags, the build type and the opening link replaced by mocks. Each test sets these,
 * calls the start helper and looks at the route on top of the stack, or at the store and the push
 * record. The module state and the store outlive a single test, so some tests start twice and
 * compare before with after.
 */
import { fetchCMSConfig } from '@/api/remoteConfig/fetchCMSConfig';
import { BuildTypes, getBuildType } from '@/core/config/buildType';
import { isFeatureAllowed } from '@/core/flags/isFeatureAllowed';
import { nowConfig } from '@/core/language/clock';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { store } from '@/core/store/store';
import { dayjs } from '@/packages/foundation/services/dateLibrary';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { getOpeningLink } from '@/platform/appLinks';
import { keyValueStorage } from '@/platform/keyValueStorage';
import { pushRecord, pushService } from '@/platform/pushService';
import { simManager } from '@/platform/simManager';
import { appInitialization } from './appInitialization';

jest.mock('@/api/chat/chatCall');
jest.mock('@/platform/appLinks', () => ({ getOpeningLink: jest.fn() }));
// The version table below is measured against this version and build number.
jest.mock('@/platform/appInfo', () => ({ appVersion: '1.2.3', buildNumber: '40' }));
jest.mock('@/api/remoteConfig/fetchCMSConfig', () => ({ fetchCMSConfig: jest.fn() }));
jest.mock('@/core/flags/isFeatureAllowed', () => ({ isFeatureAllowed: jest.fn() }));
// The enum stays real, as the tests and the code compare its members; only the lookup is replaced.
jest.mock('@/core/config/buildType', () => ({
  ...jest.requireActual('@/core/config/buildType'),
  getBuildType: jest.fn(),
}));

type Route = { name: string; params?: object };

/**
 * The fake navigator's history, with the current route last.
 */
let stack: Route[];
const warn = jest.spyOn(LoggerManager, 'warn').mockImplementation();
const splash = { startSplashEndingAnimation: jest.fn(), dismissSplash: jest.fn() };
const setTrayVisable = jest.fn();

/**
 * Turns a plain record into the list the fetch delivers: { currentVersion: '1.3.0' } becomes one
 * entry with that keyName and value.
 */
const configure = (settings: Record<string, string>) =>
  jest.mocked(fetchCMSConfig).mockResolvedValue({
    data: { content: Object.entries(settings).map(([keyName, value]) => ({ keyName, value })) },
  } as never);

async function start({ link = null as string | null, hasUserLoggedInBefore = false } = {}) {
  jest.mocked(getOpeningLink).mockResolvedValue(link);
  await appInitialization({
    screenProps: { ...splash, setTrayVisable, endingDuration: 350 },
    hasUserLoggedInBefore,
  });
  // The initialization does not wait for the first screen or for the splash to go. Advancing 400
  // ms passes the 350 of endingDuration and lets the pending promises settle in between.
  await jest.advanceTimersByTimeAsync(400);
  return stack.at(-1);
}

beforeEach(() => {
  jest.useFakeTimers();
  // Clearing forgets the calls but keeps the implementations, so the return values that tests
  // change are set again below.
  jest.clearAllMocks();
  jest.mocked(isFeatureAllowed).mockReturnValue(true);
  jest.mocked(getBuildType).mockReturnValue(BuildTypes.PROD);
  configure({});
  // The first screen is shown only while the current route has this name.
  stack = [{ name: 'AppInitializerScreen' }];
  navigationAdapter.navigator = {
    getCurrentRoute: () => stack.at(-1),
    dispatch({ type, payload }: { type: string; payload: Route & { routes: Route[] } }) {
      // A reset replaces the whole history, while another action puts its route on top.
      stack = type === 'RESET' ? payload.routes : [...stack, payload];
    },
  } as never;
});

// Columns: the case, the options for the start, whether the newer layout is allowed, and the
// expected screen.
it.each([
  ['a newcomer', {}, true, 'QMA12PreLoginScreen'],
  ['a newcomer in the older layout', {}, false, 'IntroScreen'],
  ['whoever has been here before', { hasUserLoggedInBefore: true }, true, 'LoginByEmailScreen'],
  ['a link that means nothing', { link: 'tarvo://screen/Nowhere' }, true, 'QMA12PreLoginScreen'],
])('begins for %s', async (_, options, isQMA12, name) => {
  jest.mocked(isFeatureAllowed).mockReturnValue(isQMA12);
  expect((await start(options))?.name).toBe(name);
  // A length of one proves the reset: nobody can go back from here to the initializer.
  expect(stack).toHaveLength(1);
  expect(splash.startSplashEndingAnimation).toHaveBeenCalledTimes(1);
  expect(splash.dismissSplash).toHaveBeenCalledTimes(1);
});

it('goes where the link leads that opened the app, without asking for an update', async () => {
  // This version would bring up the upgrade screen if the configuration were loaded. A followed
  // link leaves the initializer route, so showFirstScreen, which asks for it, is not reached.
  configure({ minSupportedVersion: '99.0.0' });
  expect(await start({ link: 'tarvo://screen/AppSettings' })).toMatchObject({
    name: 'SettingsScreen',
  });
  // This link asks for a modal, which has to wait for the login: its name and parameters travel
  // along as route parameters, the amount still as text.
  expect(await start({ link: 'tarvo://open/top-up?amount=300' })).toMatchObject({
    name: 'LoginByEmailScreen',
    params: { signingSuccessfulModalName: 'TOP_UP', params: { link: { amount: '300' } } },
  });
  expect(fetchCMSConfig).not.toHaveBeenCalled();
});

it('says so when it fails', async () => {
  const error = jest.spyOn(LoggerManager, 'error').mockImplementation();
  // TrayConfig calls this setter first, and its rejection is awaited inside the try block, so the
  // error ends in the alert.
  setTrayVisable.mockImplementationOnce(() => {
    throw new Error('broken');
  });
  expect(await start()).toMatchObject({
    name: 'AlertScreen',
    params: { errorMessage: 'App Initialization Error' },
  });
  expect(splash.dismissSplash).toHaveBeenCalled();
  expect(error).toHaveBeenCalled();
});

it('says so too when it fails before the navigator is ready', async () => {
  jest.spyOn(LoggerManager, 'error').mockImplementation();
  // The store breaks before the first await of the initialization, so the error is caught while
  // the navigator is still null.
  jest.spyOn(store, 'getState').mockImplementationOnce(() => {
    throw new Error('broken');
  });
  const { navigator } = navigationAdapter;
  navigationAdapter.navigator = null;
  const started = start();
  // Put back in the same turn. The catch block waits one microtask before it navigates, and
  // without that wait the alert would find no navigator.
  navigationAdapter.navigator = navigator;
  expect(await started).toMatchObject({ name: 'AlertScreen' });
});

describe('the version', () => {
  // The parameters of the upgrade screen: whether the user may pass it by.
  const [stopped, asked] = [{ canSkip: false }, { canSkip: true }];

  // Undefined stands for no upgrade screen. Below the minimum version the user is stopped,
  // whatever the date says. Below the current version the user is only asked while the enforce
  // date lies ahead; a past, absent or unreadable date stops. Short versions count too: '1.3' and
  // '2' are above 1.2.3, '1' is not. On a stage build a number without dots is held against build
  // 40, so '40' passes and '100' stops.
  it.each<[BuildTypes, Record<string, string>, object | undefined]>([
    [BuildTypes.PROD, {}, undefined],
    [BuildTypes.PROD, { minSupportedVersion: '1.2.3', currentVersion: '1.2.3' }, undefined],
    [BuildTypes.PROD, { minSupportedVersion: '1.2.4' }, stopped],
    [
      BuildTypes.PROD,
      { minSupportedVersion: '1.2.4', currentVersionEnforceDate: '2030-01-01' },
      stopped,
    ],
    [BuildTypes.PROD, { currentVersion: '1.3.0' }, stopped],
    [
      BuildTypes.PROD,
      { currentVersion: '1.3.0', currentVersionEnforceDate: '2030-01-01T08:00:00Z' },
      asked,
    ],
    [
      BuildTypes.PROD,
      { currentVersion: '1.3.0', currentVersionEnforceDate: '2020-01-01' },
      stopped,
    ],
    [BuildTypes.PROD, { currentVersion: '1.3.0', currentVersionEnforceDate: 'soon' }, stopped],
    [BuildTypes.PROD, { minSupportedVersion: 'latest', currentVersion: '1.2' }, undefined],
    [BuildTypes.PROD, { minSupportedVersion: '1.3' }, stopped],
    [BuildTypes.PROD, { minSupportedVersion: '2' }, stopped],
    [BuildTypes.PROD, { minSupportedVersion: '1' }, undefined],
    [BuildTypes.STAGE, { minSupportedVersion: '2.0' }, stopped],
    [BuildTypes.STAGE, { minSupportedVersion: '40' }, undefined],
    [BuildTypes.STAGE, { minSupportedVersion: '100' }, stopped],
    [BuildTypes.DEVELOP, { minSupportedVersion: '1.2.4' }, stopped],
  ])('of a %s build against %p', async (buildType, settings, params) => {
    jest.mocked(getBuildType).mockReturnValue(buildType);
    // Fixes today between the enforce dates of 2020 and 2030 in the table.
    nowConfig.mockNow = dayjs('2025-06-01');
    configure(settings);
    expect(await start()).toMatchObject(
      params ? { name: 'ForcedUpgradeScreen', params } : { name: 'QMA12PreLoginScreen' },
    );
  });
});

it('takes over the limits that are numbers', async () => {
  configure({ minUsageLimits: ' 12 ', lowCreditLimits: '80' });
  await start();
  // Neither text is a limit, though Number('') would give 0. Both are warned about, and the 12 and
  // 80 of the first start stay.
  configure({ minUsageLimits: 'twelve', lowCreditLimits: '' });
  await start();
  const { minUsageLimits, lowCreditLimits } = store.getState().developerSettings;
  expect([minUsageLimits, lowCreditLimits]).toEqual([12, 80]);
  expect(warn).toHaveBeenCalledTimes(2);
});

it('leaves notifications off for a user of the older layout who wants none', async () => {
  // Stored as text and read back as JSON, so it becomes the boolean false; the bare text would
  // count as true.
  await keyValueStorage.setItem('isCheckedNotification', 'false');
  // The record is shared by the tests, and an earlier start in the older layout may have filled
  // it.
  pushRecord.areNotificationsEnabled = undefined;
  await start();
  // The newer layout is allowed here, so the stored choice is not applied.
  expect(pushRecord.areNotificationsEnabled).toBeUndefined();
  jest.mocked(isFeatureAllowed).mockReturnValue(false);
  await start();
  expect(pushRecord).toMatchObject({ areNotificationsEnabled: false, features: 'none' });
});

it('does not listen to the push service twice when it runs again after a crash', async () => {
  // Makes sure that the listeners are there even if this test runs alone; the spy then sees only
  // the second start.
  await start();
  const addListener = jest.spyOn(pushService, 'addListener');
  await start();
  expect(pushRecord.listeners.deepLinkReceived).toBeDefined();
  expect(addListener).not.toHaveBeenCalled();
});

it('takes a phone that gives no answer for one without an eSIM', async () => {
  await start();
  // Shows that the false below comes from the rejected answer and not from the initial state.
  expect(store.getState().tariffPurchase.iseSIMSupported).toBe(true);
  jest.spyOn(simManager, 'isEsimSupported').mockRejectedValueOnce(new Error('no answer'));
  await start();
  expect(store.getState().tariffPurchase.iseSIMSupported).toBe(false);
});
