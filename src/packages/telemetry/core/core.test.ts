import { DeviceEventEmitter, Platform } from 'react-native';

import { telemetryAnalytics, telemetryCore } from '@/platform/telemetryCore';
import { telemetryRecord } from '@/platform/telemetryStandIn';
import { QuilixAnalytics, QuilixCore, QuilixCrashReporting } from '..';

// Jest hoists this above the imports, so the telemetry modules already load with the replacement.
jest.mock('@/platform/randomUuid', () => ({ randomUuid: () => crypto.randomUUID() }));

const packages = {
  analytics: QuilixAnalytics.createConfigObject({
    enabled: true,
    isNetworkTrackingOn: true,
    traceIdKey: 'js:www.korimo.example',
  }),
  crash_reporting: QuilixCrashReporting.createConfigObject({ enabled: true }),
};

let count = 0;

/** Each name can be set up once in a process. */
const newNames = () => {
  count += 1;
  return { instanceName: `instance ${count}`, packageName: `package ${count}` };
};

async function setUp() {
  const core = await QuilixCore.init({ ...newNames(), packages });
  if (!core) throw new Error('The telemetry is not set up.');
  return core;
}

beforeEach(() => {
  telemetryRecord.length = 0;
});

it('sets up the library and its packages once, as the app does', async () => {
  const options = { packages, packageName: '', environment: 'GCP_PROD', isVerbose: true } as const;
  const core = await QuilixCore.init(options);
  // The closing `null` is the native name: an instance called `default` on iOS is addressed
  // without a name.
  expect(telemetryRecord).toEqual([
    {
      call: 'setup',
      values: [
        {
          trace_source: '',
          verbose_logging: true,
          production_environment: true,
          analytics: { enabled: true },
          crash_reporting: { enabled: true },
        },
      ],
    },
    { call: 'configureNetworkMonitoring', values: [true, null] },
    { call: 'setTraceIdKey', values: ['js:www.korimo.example', null] },
  ]);
  expect(QuilixCore.getInstance()).toBe(core);
  expect(QuilixAnalytics.getInstance()).toBeDefined();
  expect(QuilixCrashReporting.getInstance()?.getOptions()).toEqual({ enabled: true });
  expect(core?.getConfig()).toMatchObject({
    isQuilixOn: true,
    instanceName: 'default',
    sessionId: await core?.getSessionId(),
  });

  // The instance name is checked before the package name. The same options therefore reject, while
  // a new instance name with the used package name resolves to nothing and leaves no instance
  // behind.
  await expect(QuilixCore.init(options)).rejects.toThrow('Instance default already exists');
  const again = { ...options, instanceName: 'again' };
  await expect(QuilixCore.init(again)).resolves.toBeUndefined();
  expect(QuilixCore.getInstance('again')).toBeNull();
  expect(QuilixCore.getInstance()).toBe(core);
});

// In the last row the package name falls back to `default`, which becomes `null` for the library.
it.each([
  ['ios', 'name 1', 'app 1', 'name 1'],
  ['android', 'name 2', 'app 2', 'app 2'],
  ['android', 'name 3', undefined, null],
] as const)('on %s tells the library of %s and %s as %s', async (os, name, app, nativeName) => {
  // The platform matters only while the core is created, since the native name is worked out once.
  // It can be restored before `setPageName` is called.
  const platform = jest.replaceProperty(Platform, 'OS', os);
  const core = await QuilixCore.init({ instanceName: name, packageName: app, packages });
  platform.restore();
  core?.setPageName('Dashboard');
  expect(telemetryRecord.at(-1)).toEqual({
    call: 'setPageName',
    values: ['Dashboard', nativeName],
  });
});

describe('a failed set-up', () => {
  // The first case fails in `setup`, the second while the packages attach, because no
  // configuration is given for them. Both must end in the same state.
  it.each([
    ['the library refuses', { packages }],
    ['a package does not attach', {}],
  ])('leaves the app with telemetry that does nothing when %s', async (reason, options) => {
    const names = newNames();
    const setup = jest.spyOn(telemetryCore, 'setup');
    if (reason === 'the library refuses') setup.mockRejectedValueOnce(new Error('refused'));
    const onFail = jest.fn();
    // Callbacks can't be taken off again, so this one also hears of later failures. The check
    // below looks for a call with this case's own name.
    QuilixCore.onCoreFail(onFail);

    const pending = QuilixCore.init({ ...names, ...options });
    // `init` runs up to its first `await` before it returns, so both instances can be fetched
    // while the set-up is still pending. These are the references that must go dead afterwards.
    const core = QuilixCore.getInstance(names.instanceName);
    const analytics = QuilixAnalytics.getInstance(names.instanceName);
    await expect(pending).resolves.toBeNull();
    setup.mockRestore();

    expect(onFail).toHaveBeenCalledWith(names.instanceName, expect.any(Error), expect.anything());
    expect(QuilixCore.getInstance(names.instanceName)).toBeNull();
    expect(QuilixAnalytics.getInstance(names.instanceName)).toBeUndefined();
    telemetryRecord.length = 0;
    expect(core?.setPageName('Dashboard')).toBeUndefined();
    analytics?.logCustomEvent('press');
    expect(telemetryRecord).toEqual([]);
    // Giving up frees the instance name but keeps the package name, so another try neither throws
    // nor sets anything up.
    await expect(QuilixCore.init({ ...names, packages })).resolves.toBeUndefined();
  });
});

it('works without a session id', async () => {
  jest.spyOn(telemetryCore, 'getSessionId').mockRejectedValueOnce(new Error('none'));
  expect((await setUp()).getConfig().sessionId).toBeUndefined();
});

it('tells of each new session once', async () => {
  const core = await setUp();
  const listener = jest.fn();
  core.onSessionIdChanged(listener);
  // Only the first event counts: the second repeats the stored id, and the other two carry none.
  for (const sessionId of ['new', 'new', '', undefined]) {
    DeviceEventEmitter.emit('onSessionIdChanged', { sessionId });
  }
  expect(listener.mock.calls).toEqual([['new']]);
  expect(core.getConfig().sessionId).toBe('new');
});

it('records nothing while it is switched off', async () => {
  const core = await setUp();
  const firstSession = await core.getSessionId();
  // A string is ignored, not taken as truthy or converted, so the status stays on.
  core.turnQUILIXOnOff('false');
  expect(await core.getQUILIXStatus()).toBe(true);

  core.turnQUILIXOnOff(false);
  telemetryRecord.length = 0;
  core.setPageName('Dashboard');
  expect(telemetryRecord).toEqual([]);
  expect(core.getConfig().isQuilixOn).toBe(false);

  core.turnQUILIXOnOff(true);
  // Switching writes only `isQuilixOn` itself; the new id has to reach the configuration through
  // the session listener.
  expect(core.getConfig().sessionId).not.toBe(firstSession);
});

it('sets up from a document, and bears a bad one', async () => {
  const { instanceName, packageName } = newNames();
  const document = { instanceName, packageName, packages: { analytics: { trackUIHangs: true } } };
  QuilixCore.initWithJsonFile(document);
  // The instance is there at once, although `initWithJsonFile` returns no promise to wait for,
  // because the packages attach synchronously.
  await expect(QuilixAnalytics.getInstance(instanceName)?.getUIHangStatus()).resolves.toBe(true);

  // No document returns early, a repeated one meets an existing instance, and the last names the
  // default instance, which exists too. The test passes as long as none of them throws here.
  QuilixCore.initWithJsonFile();
  QuilixCore.initWithJsonFile(document);
  QuilixCore.initWithJsonFile(JSON.parse('{ "packages": { "analytics": null } }'));
});

it('does not disturb the app when the library fails', async () => {
  const core = await setUp();
  const analytics = QuilixAnalytics.getInstance(core.getInstanceName());
  // A synchronous throw, where the mock below rejects instead; both kinds of failure must stay
  // away from the caller.
  jest.spyOn(telemetryCore, 'setPageName').mockImplementationOnce(() => {
    throw new Error('gone');
  });
  jest.spyOn(telemetryAnalytics, 'appendSession').mockRejectedValueOnce(new Error('gone'));
  const onPage = jest.fn();
  core.onPageChanged(onPage);
  core.setPageName('Dashboard');
  expect(onPage).toHaveBeenCalledWith('Dashboard');
  await expect(analytics?.appendSession('https://korimo.example')).resolves.toBeUndefined();
});
