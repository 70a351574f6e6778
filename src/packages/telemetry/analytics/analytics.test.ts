/*
 * Checks what the analytics instance passes to the telemetry library, whose calls end up in
 * `telemetryRecord` as a name and a list of values. One instance serves all the tests, so its
 * state carries over from one to the next: the launch, for example, can be reported only once in
 * the whole run. Before each test the page is set back to Dashboard and the record is emptied.
 */
import { AppState, Platform } from 'react-native';

import { telemetryAnalytics } from '@/platform/telemetryCore';
import { telemetryRecord } from '@/platform/telemetryStandIn';
import { QuilixAnalytics, QuilixCore } from '..';

// Jest lifts this call above the imports, so the factory can't rely on variables of this module;
// `crypto` is a global and is read only when an id is asked for.
jest.mock('@/platform/randomUuid', () => ({ randomUuid: () => crypto.randomUUID() }));

/**
 * Must spy before `setUp` runs, because the instance adds its listener while it is created. The
 * last tests fetch that listener from the recorded calls.
 */
const listen = jest.spyOn(AppState, 'addEventListener');

async function setUp() {
  const core = await QuilixCore.init({
    packages: { analytics: QuilixAnalytics.createConfigObject({ enabled: true }) },
  });
  const analytics = QuilixAnalytics.getInstance();
  if (!core || !analytics) throw new Error('The telemetry is not set up.');
  return { core, analytics };
}

let telemetry: Awaited<ReturnType<typeof setUp>>;

beforeAll(async () => {
  telemetry = await setUp();
});

// Setting the page is itself recorded, so the record is emptied after it and not before.
beforeEach(() => {
  telemetry.core.setPageName('Dashboard');
  telemetryRecord.length = 0;
});

// A handler that isn't listed for its element becomes a custom event. "constructor" is a name that
// plain objects inherit, and it must not be taken for a known element.
it.each([
  ['Button', 'onPress', 'pay', ['logEvent', 'UIControl', 'Button - pay', 'onPress']],
  ['Button', 'onLongPress', 'pay', ['logCustomEvent', 'Button - pay', 'onLongPress']],
  ['constructor', 'onPress', 'pay', ['logCustomEvent', 'constructor - pay', 'onPress']],
  ['TabView', 'onViewChange', 2, ['logEvent', 'UIChange', 'TabView', 'Selected Page 2']],
  [
    'RefreshControl',
    'onRefresh',
    'bills',
    ['logEvent', 'UISwipe', 'RefreshControl - bills', 'Swiped page for refresh'],
  ],
])('reports %s %s of %s as %j', (element, action, id, [call, ...values]) => {
  telemetry.analytics.trackEvent({ element, action, id });
  expect(telemetryRecord).toEqual([{ call, values: [...values, 'Dashboard', 'NA', {}, null] }]);
});

it('reports the launch once', () => {
  telemetry.analytics.appDidLaunch('Intro');
  // The second call stops at the launch flag, so it doesn't change the page either.
  telemetry.analytics.appDidLaunch('Dashboard');
  expect(telemetryRecord).toEqual([
    { call: 'setPageName', values: ['Intro', null] },
    { call: 'appDidLaunch', values: [expect.any(Number), null] },
  ]);
});

// 1.15 guards against cutting by arithmetic: 1.15 * 100 is 114.99999999999999, which would round
// down to 1.14.
it.each([
  [1.239, '1.23 secs'],
  [1.15, '1.15 secs'],
  [2, '2 secs'],
])('cuts a launch of %d seconds to %s', async (seconds, text) => {
  jest.spyOn(telemetryAnalytics, 'getAppLaunchTime').mockResolvedValueOnce(seconds);
  await expect(telemetry.analytics.getAppLaunchTime()).resolves.toBe(text);
});

it('watches the network only while it is switched on', () => {
  const { analytics, core } = telemetry;
  const configure = jest.spyOn(telemetryAnalytics, 'configureNetworkMonitoring');
  core.turnQUILIXOnOff(false);
  analytics.setNetworkMonitoring(true);
  expect(configure).not.toHaveBeenCalled();
  // Also leaves the telemetry on for the tests that follow, as the return to the app is reported
  // only then.
  core.turnQUILIXOnOff(true);
  analytics.setNetworkMonitoring(true);
  expect(configure).toHaveBeenCalledWith(true, null);
});

// Sends the same secret by each route: address, request and response headers, event value and
// payload. Harmless headers must still arrive, and the number 12 as text.
it('tells the library no secret', () => {
  const { analytics } = telemetry;
  const secret = 'c2VjcmV0LXZhbHVl';
  const headers = { Authorization: secret, KR_ext_bp_id: secret, Accept: 'text/html' };
  analytics
    .networkLogger(`https://korimo.example?token=${secret}`, 'GET', headers)
    .logResponse(200, { 'Set-Cookie': secret, 'Content-Length': 12 });
  analytics.logCustomEvent('login', `Bearer ${secret}`, undefined, { password: secret });
  analytics.logEvent('Network', 'login', 'failed', undefined, { access_token: secret });

  expect(JSON.stringify(telemetryRecord)).not.toContain(secret);
  const [start, end] = telemetryRecord;
  expect(start?.values[3]).toMatchObject({ Accept: 'text/html' });
  expect(end?.values).toEqual([
    start?.values[0],
    200,
    expect.objectContaining({ 'Content-Length': '12' }),
    undefined,
    null,
  ]);
});

// The session has to go between the query and the fragment, or it would become part of `#top`.
it('adds the session to an address and keeps the rest of it', async () => {
  const address = await telemetry.analytics.appendSession('https://korimo.example/a?ln=cs#top');
  const session = await telemetry.core.getSessionId();
  expect(address).toMatch(/^https:\/\/korimo\.example\/a\?ln=cs&.+#top$/);
  expect(address).toContain(session);
  expect(telemetryRecord).toEqual([]);
});

describe('when the user leaves the app and returns', () => {
  const change = (state: string) =>
    listen.mock.calls.forEach(([, listener]) => listener(state as 'active'));

  // "inactive" and "background" count as one state, and the second "active" changes nothing, so
  // four changes give one report. The handler reads `Platform.OS` at each change, which is why
  // replacing it this late works.
  it('reports the return on Android', () => {
    const platform = jest.replaceProperty(Platform, 'OS', 'android');
    ['inactive', 'background', 'active', 'active'].forEach(change);
    platform.restore();
    expect(telemetryRecord).toEqual([{ call: 'logForegroundEvent', values: ['Dashboard', null] }]);
  });

  it('leaves that to the library on iOS', () => {
    ['background', 'active'].forEach(change);
    expect(telemetryRecord).toEqual([]);
  });
});
