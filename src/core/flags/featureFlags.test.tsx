/*
 * Exercises the whole flag decision, from the services down to what a screen shows. A mocked fetch
 * plays the flag service, fetchConfiguration or the query cache supplies the remote configuration,
 * and the store holds developer choices and the login. Rendering tests mount gates through start
 * and compare the visible texts from shown, where 'app' proves that the provider has let its
 * children through. Fake timers let the tests step through the polling.
 */
import { act, cleanup, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { now, toDateText } from '@/core/language/clock';
import { connectRemoteConfig } from '@/core/remoteConfig/cmsConfig';
import { changeData } from '@/core/store/slices/developerSettings';
import { removeUser, saveUser } from '@/core/store/slices/login';
import { store } from '@/core/store/store';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { passTime } from '@/testing/passTime';
import { queryClient, renderWithProviders } from '@/testing/render';
import { appVersionValidation } from './appVersionValidation';
import { FeatureFlagGate } from './FeatureFlagGate';
import { CMSConfig, CMSFlagEnum, UnleashFF, type FeatureFlag } from './featureFlags';
import { isFeatureAllowed } from './isFeatureAllowed';
import { UnleashProvider } from './UnleashProvider';
import { useUnleashFlag } from './useUnleashFlag';

// Rules with a minAppVersion are compared with this version: a minimum of 1.1.6 is met, one of
// 1.1.7 is not.
jest.mock('@/platform/appInfo', () => ({
  ...jest.requireActual('@/platform/appInfo'),
  appVersion: '1.1.6',
}));
jest.mock('@/platform/buildConfiguration', () => {
  // No unleashRefreshInterval is given, so the client polls at its fallback of 15 seconds, and the
  // tests pass time in steps of 15_000. The token list covers dev and sys2 only, which leaves
  // 'common' for other environments.
  const build: Record<string, string> = {
    bgwEnv: 'dev',
    unleashUrl: 'https://flags.example/proxy',
    unleashToken: 'common',
    unleashTokens: 'app:dev.one,app:sys2.two',
  };
  const getBuildValue = (key: string) => build[key];
  return { getBuildValue, getBuildUrl: getBuildValue };
});

/**
 * In the test column of FeatureMap, ON is true and OFF is false. FIXED is set to true by
 * getFixFeatureFlags, ahead of every other source.
 */
const {
  ZEPT_1600_PRIVACY_SETTINGS_2_0: ON,
  BPU_2905_ROAMING: OFF,
  BPU_230_QMA12: FIXED,
} = UnleashFF;

const service = jest.fn<Promise<Response>, [string, RequestInit]>();
/**
 * Makes a new Response for each call, because a body can be read only once and the client asks
 * repeatedly.
 */
const answer = (body: unknown, status = 200) =>
  service.mockImplementation(async () => new Response(JSON.stringify(body), { status }));
/**
 * Lists the flags that are on; the client takes a flag missing from toggles as off.
 */
const serve = (...names: string[]) =>
  answer({ toggles: names.map((name) => ({ name, enabled: true, variant: {} })) });

const fetchConfiguration = jest.fn();
connectRemoteConfig({ queryClient, fetchConfiguration });

/**
 * A string goes in unchanged, so that a test can supply a broken document such as '{'.
 */
const configuration = (featureFlags: unknown) => ({
  content: [
    {
      keyName: 'featureFlags',
      value: typeof featureFlags === 'string' ? featureFlags : JSON.stringify(featureFlags),
    },
  ],
});
const cache = (featureFlags: unknown) =>
  queryClient.setQueryData(['cmsConfig'], configuration(featureFlags));

const override = (key: FeatureFlag, flag: boolean, minutesAgo: number) =>
  store.dispatch(
    changeData({
      key,
      value: { flag, lastUpdateAt: toDateText(now().subtract(minutesAgo, 'minute')) },
    }),
  );

const warn = jest.spyOn(LoggerManager, 'warn').mockImplementation();

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'error').mockImplementation();
  global.fetch = service as unknown as typeof fetch;
  // Forgets recorded calls but keeps implementations, so a test that needs a certain answer from
  // the service sets it itself.
  jest.clearAllMocks();
  fetchConfiguration.mockResolvedValue({ data: configuration({}) });
});

afterEach(() => {
  // Unmounts before the real timers return, so that the client's polling is stopped with the same
  // fake timers that started it.
  cleanup();
  jest.useRealTimers();
  queryClient.clear();
});

async function start(...flags: FeatureFlag[]) {
  renderWithProviders(
    <UnleashProvider>
      <Text>app</Text>
      {flags.map((flag) => (
        <FeatureFlagGate key={flag} feature={flag}>
          <Text>{flag}</Text>
        </FeatureFlagGate>
      ))}
    </UnleashProvider>,
  );
  await passTime(0);
}

const shown = () => screen.getAllByText(/./).map(({ props }) => props.children);

it('starts with the defaults while the flag service does not answer', async () => {
  // This promise never settles, yet the app appears: the client becomes ready from its storage and
  // bootstrap, without the network.
  service.mockReturnValue(new Promise(() => {}));
  await start(ON, OFF);
  expect(shown()).toEqual(['app', ON]);
});

it('follows the flag service while the app runs, and keeps what it has without it', async () => {
  serve(OFF);
  await start(ON, OFF, FIXED);
  expect(shown()).toEqual(['app', OFF, FIXED]);

  serve(ON);
  await passTime(15_000);
  expect(shown()).toEqual(['app', ON, FIXED]);

  service.mockRejectedValue(new Error('unreachable'));
  await passTime(15_000);
  answer({}, 500);
  await passTime(15_000);
  // A 200 without a toggles array, as a network's login page may send. fetchReadable throws on it,
  // so the client keeps ON instead of taking over an answer without flags.
  answer({ message: 'Please log in to this network' });
  await passTime(15_000);
  expect(shown()).toEqual(['app', ON, FIXED]);
});

it('takes a request that it has given up for no failure, whatever a phone calls that', async () => {
  const error = jest.spyOn(console, 'error');
  serve(ON);
  await start(ON, OFF);
  // The poll at 15 seconds hangs until the one at 30 seconds aborts it. It then rejects with a
  // plain Error, which fetchFlags renames to AbortError, so the client reports nothing.
  service.mockImplementationOnce(
    (_, { signal }) =>
      new Promise((__, reject) =>
        signal?.addEventListener('abort', () => reject(new Error('fetch failed: Canceled'))),
      ),
  );
  serve(OFF);
  await passTime(30_000);
  expect(shown()).toEqual(['app', OFF]);
  expect(error).not.toHaveBeenCalled();
});

it('asks with the token of the chosen environment, and stops asking for the one before', async () => {
  const tokens = () => {
    // The client also posts usage metrics, so only GET requests count as asking for flags.
    const seen = service.mock.calls
      .filter(([, { method }]) => method === 'GET')
      .map(([, { headers }]) => new Headers(headers).get('authorization'));
    service.mockClear();
    return seen;
  };
  serve();
  await start();
  service.mockClear();
  await passTime(15_000);
  expect(tokens()).toEqual(['app:dev.one']);

  // 'sys' is looked up as 'sys2', while 'int' has no token in the list and falls back to the
  // common one. A single token in the set shows that the earlier client has stopped polling.
  for (const [value, token] of [
    ['sys', 'app:sys2.two'],
    ['int', 'common'],
  ] as const) {
    await act(async () => store.dispatch(changeData({ key: 'selectedBGWEnv', value })));
    expect(shown()).toEqual(['app']);
    await passTime(15_000);
    expect(new Set(tokens())).toEqual(new Set([token]));
  }
});

it('lets a developer decide for an hour, except where the build does', async () => {
  serve();
  await start(ON, FIXED);
  expect(shown()).toEqual(['app', FIXED]);
  // At 59 minutes the choice is younger than an hour and beats the service, which serves ON as
  // off. At 60 minutes it no longer counts. FIXED stays on because the build is asked first.
  act(() => {
    override(ON, true, 59);
    override(FIXED, false, 0);
  });
  expect(shown()).toEqual(['app', ON, FIXED]);
  act(() => void override(ON, true, 60));
  expect(shown()).toEqual(['app', FIXED]);
});

it('polls for a flag where the whole app depends on it', async () => {
  const Polled = () => <Text>{String(useUnleashFlag(ON))}</Text>;
  serve();
  renderWithProviders(<Polled />);
  expect(shown()).toEqual(['true']);
  override(ON, false, 0);
  await passTime(2000);
  expect(shown()).toEqual(['false']);
});

const { DASHBOARD } = CMSConfig;
const { KBU_MARKETPLACE } = CMSFlagEnum;

it('loads the remote configuration with the first screen that asks for a flag', async () => {
  serve();
  // DASHBOARD is false here against a default of true, so its absence proves that the document was
  // read. KBU_MARKETPLACE is not in the document and shows by its default.
  fetchConfiguration.mockResolvedValue({ data: configuration({ [DASHBOARD]: false }) });
  await start(DASHBOARD, KBU_MARKETPLACE);
  await passTime(10);
  expect(shown()).toEqual(['app', KBU_MARKETPLACE]);
  expect(fetchConfiguration).toHaveBeenCalledTimes(1);
});

describe('a remote flag', () => {
  beforeEach(() => {
    store.dispatch(saveUser({ access_token: 'token', user_info: { sub: 'eva@korimo.example' } }));
  });
  afterEach(() => void store.dispatch(removeUser()));

  // Each minAppVersion must be met, but one matching userName is enough. An empty list sets no
  // condition and is on. The pattern '(' does not compile and matches nobody, though another
  // pattern beside it can still match.
  it.each([
    [true, true],
    [false, false],
    [[], true],
    [[{ minAppVersion: '1.1.6' }], true],
    [[{ minAppVersion: '1.1.7' }], false],
    [[{ userName: '^jan@' }, { userName: '@korimo\\.example$' }], true],
    [[{ userName: '^jan@' }], false],
    [[{ userName: '(' }], false],
    [[{ userName: '(' }, { userName: '^eva@' }], true],
  ])('with the value %j is on: %s', (value, isOn) => {
    cache({ [DASHBOARD]: value });
    expect(isFeatureAllowed(DASHBOARD)).toBe(isOn);
  });

  it.each([[{ [DASHBOARD]: 'no' }], [{ [DASHBOARD]: [null] }], ['{'], ['null']])(
    'takes its default and logs once where the document is %j',
    (document) => {
      cache(document);
      // The default of DASHBOARD in test is true. The second question finds the same text
      // remembered by readFlagDocument, so no second warning appears.
      expect([isFeatureAllowed(DASHBOARD), isFeatureAllowed(DASHBOARD)]).toEqual([true, true]);
      expect(warn).toHaveBeenCalledTimes(1);
    },
  );

  it('is not asked about where the flag service serves the flag', () => {
    cache({ [OFF]: true });
    expect(isFeatureAllowed(OFF)).toBe(false);
  });

  it('does not ask who the user is while nobody is logged in', () => {
    store.dispatch(removeUser());
    cache({ [DASHBOARD]: [{ userName: '^jan@' }] });
    expect(isFeatureAllowed(DASHBOARD)).toBe(true);
  });
});

// Parts compare as numbers, so 1.10.0 beats 1.9.9. A missing part is NaN, which fails every
// comparison: 1.2 does not reach 1.2.0, yet 1.3.0 passes 1.2 because the minor part has already
// decided.
it.each([
  ['1.10.0', '1.9.9', true],
  ['1.2.3', '1.2.3', true],
  ['1.2.2', '1.2.3', false],
  ['1.2', '1.2.0', false],
  ['1.2.5', '1.2', false],
  ['1.3.0', '1.2', true],
  [undefined, undefined, true],
])('compares version %s with at least %s: %s', (version, minimum, isEnough) => {
  expect(appVersionValidation(version, minimum)).toBe(isEnough);
});
