/*
 * Checks what the page and component tracking sends to the library, with both the current and the
 * older navigation interface. Navigators and screens are small fakes, app state changes are
 * replayed by hand, and `seen` reads and empties the record after each step. One analytics
 * instance serves the whole file, so the last page carries over from test to test and their order
 * matters.
 */
import { act, render } from '@testing-library/react-native';
import type { Ref } from 'react';
import { AppState, Platform, Text, View } from 'react-native';

import { telemetryRecord } from '@/platform/telemetryStandIn';
import { QuilixAnalytics, QuilixCore } from '..';
import type { TrackedScreenProps } from './screenProps';

const { withPageTracker, withTracker } = QuilixAnalytics;
/**
 * Must be in place before the set-up, so that the listeners registered there are caught and
 * `changeAppState` can call them.
 */
const listen = jest.spyOn(AppState, 'addEventListener');
const changeAppState = (state: 'active' | 'background') =>
  listen.mock.calls.forEach(([, listener]) => listener(state));

async function setUp() {
  await QuilixCore.init({
    packages: { analytics: QuilixAnalytics.createConfigObject({ enabled: true }) },
  });
  const analytics = QuilixAnalytics.getInstance();
  if (!analytics) throw new Error('The telemetry is not set up.');
  return analytics;
}

let analytics: Awaited<ReturnType<typeof setUp>>;

// Once for the file, because the default names can't be set up a second time.
beforeAll(async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  analytics = await setUp();
});

/** What was recorded since the last look: the call, then what it says. */
const seen = () =>
  telemetryRecord.splice(0).map(({ call, values }) => {
    const [type, name, value, page, extra] = values;
    // Events keep their first five values. Other calls lose the last one, the native name, so
    // `setPageName` with `Login` and `null` reads as `['setPageName', 'Login']`.
    return call === 'logEvent' ? [type, name, value, page, extra] : [call, ...values.slice(0, -1)];
  });

// Throws away what the set-up or the test before left in the record.
beforeEach(seen);

const loaded = (page: string, extra: unknown = 'NA') => ['Page', 'NA', 'Loaded', page, extra];
const at = (name?: string) => ({ getCurrentRoute: () => (name ? { name } : undefined) });

it('reports each page that the navigator comes to', () => {
  // Neither a navigator without a route nor a missing one reports anything. The reference object
  // reports `Login`, and the same page from the navigator directly is then skipped as already
  // seen.
  analytics.handleOnNavigationReady(at());
  analytics.handleOnNavigationReady(null);
  analytics.handleOnNavigationReady({ current: at('Login') });
  analytics.handleNavigationStateChange(at('Login'));
  analytics.handleNavigationStateChange(at('Dashboard'));
  expect(seen()).toEqual([
    ['setPageName', 'Login'],
    loaded('Login'),
    ['setPageName', 'Dashboard'],
    loaded('Dashboard'),
  ]);

  changeAppState('background');
  changeAppState('active');
  // `Dashboard` was the last page seen, yet it is reported again because the app was in the
  // background in between.
  analytics.handleNavigationStateChange(at('Dashboard'));
  expect(seen()).toEqual([
    ['logForegroundEvent', 'Dashboard'],
    ['setPageName', 'Dashboard'],
    loaded('Dashboard'),
  ]);
});

// The rows build on each other. The first makes `Bills` the current page, so `BACK` to `Bills` in
// the last row reports nothing. The two rows with `Orders` are silent because of their action
// types, as that page is not the current one.
it.each([
  ['Navigation/NAVIGATE', 'Bills', ['Bills']],
  ['Navigation/COMPLETE_TRANSITION', 'Orders', []],
  ['Navigation/SET_PARAMS', 'Orders', []],
  ['Navigation/BACK', 'Bills', []],
])('of the older navigation reports %s to %s as %j', (type, routeName, pages) => {
  // The active route is nested: index 1 leads to the second route, and index 0 in there to the one
  // with the name.
  const state = { index: 1, routes: [{}, { index: 0, routes: [{ routeName }] }] };
  analytics.handleNavigationStateChange({}, state, { type });
  expect(seen()).toEqual(pages.flatMap((page) => [['setPageName', page], loaded(page)]));
});

it('reports a component with the next page, once', () => {
  const descriptor = { id: 'banner', kind: 'offer' };
  const Banner = withTracker(() => <Text>Offer</Text>, descriptor);
  render(<Banner />);
  // Rendering only queues the descriptor. It goes out after `Offers` with the whole descriptor
  // attached, and `Settings` comes without it because the queue has been emptied.
  expect(seen()).toEqual([]);
  analytics.handleNavigationStateChange(at('Offers'));
  analytics.handleNavigationStateChange(at('Settings'));
  expect(seen()).toEqual([
    ['setPageName', 'Offers'],
    loaded('Offers'),
    loaded('banner', descriptor),
    ['setPageName', 'Settings'],
    loaded('Settings'),
  ]);
});

describe('a tracked screen', () => {
  beforeEach(() => void jest.useFakeTimers());
  afterEach(() => void jest.useRealTimers());

  // The two interfaces differ in where the route name stands and in what `addListener` returns: an
  // object with `remove` in the older one, the removing function itself in the newer.
  function createScreen(isOlder = false) {
    const listeners = new Map<string, () => void>();
    const navigation: TrackedScreenProps['navigation'] = {
      isFocused: () => true,
      addListener(event: string, listener) {
        listeners.set(event, listener);
        const remove = () => void listeners.delete(event);
        return isOlder ? { remove } : remove;
      },
      ...(isOlder && { state: { routeName: 'Bills' } }),
    };
    const props = isOlder ? { navigation } : { navigation, route: { name: 'Bills' } };
    return { props, listeners, emit: (event: string) => act(() => listeners.get(event)?.()) };
  }

  /** Takes 350 ms to be drawn. */
  const Screen = ({ _trackerForwardedRef }: { _trackerForwardedRef?: Ref<View> }) => {
    // Moving the clock during rendering makes the time between start and mount exactly 350 ms,
    // reported as `0.35 sec`.
    jest.advanceTimersByTime(350);
    return <View ref={_trackerForwardedRef} />;
  };
  // A static property, to see that the wrapper carries it over.
  Screen.title = 'Bills';
  const Tracked = withPageTracker<TrackedScreenProps, View>(Screen);

  const loadTime = ['Page', 'Load Time', '0.35 sec', 'Bills', 'NA'];
  const unloaded = ['Page', 'NA', 'UnLoaded', 'Bills', 'NA'];

  it('reports how long it took to load and each stay', () => {
    const { props, listeners, emit } = createScreen();
    const ref = { current: null };
    const { unmount } = render(<Tracked {...props} ref={ref} />);
    expect(ref.current).not.toBeNull();
    expect(Tracked).toHaveProperty('title', 'Bills');
    jest.advanceTimersByTime(2600);
    emit('blur');
    // 2600 ms come out as 3 and the 1200 ms further down as 1: stays are rounded to whole seconds.
    expect(seen()).toEqual([loadTime, ['logStayTime', 'Bills', 3]]);

    // The minute out of focus must not count, so the stay that follows is 0. The monitor reset
    // belongs to the focus but is deferred until the timers run, and so is recorded after that
    // stay.
    jest.advanceTimersByTime(60000);
    emit('focus');
    emit('blur');
    jest.advanceTimersByTime(1000);
    expect(seen()).toEqual([['logStayTime', 'Bills', 0], ['resetUIHangMonitor']]);

    emit('focus');
    jest.advanceTimersByTime(1200);
    unmount();
    expect(seen()).toEqual([['resetUIHangMonitor'], ['logStayTime', 'Bills', 1], unloaded]);
    // Unmounting has to remove every listener it added to the navigation.
    expect(listeners.size).toBe(0);
  });

  it('of the older navigation reports its last stay again when it goes', () => {
    const { props, emit } = createScreen(true);
    const { unmount } = render(<Tracked {...props} />);
    jest.advanceTimersByTime(1000);
    emit('didBlur');
    unmount();
    const stay = ['logStayTime', 'Bills', 1];
    // No time passes between the blur and the unmount, so both reports give the same second.
    expect(seen()).toEqual([loadTime, stay, stay, unloaded]);
  });

  it('reports the return to the app when the screen before went meanwhile', () => {
    const { unmount } = render(<Tracked {...createScreen().props} />);
    changeAppState('background');
    unmount();
    // Drops what was recorded so far, so that the next check sees only the effect of the return.
    seen();
    changeAppState('active');
    // With no tracked screen mounted the return is held back, and the next one to mount reports
    // it, after naming its page and before its load time.
    expect(seen()).toEqual([]);
    render(<Tracked {...createScreen().props} />);
    expect(seen()).toEqual([['setPageName', 'Bills'], ['logForegroundEvent', 'Bills'], loadTime]);
  });
});
