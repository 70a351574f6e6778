/*
 * Plays the events of a phone's native web view to the app's web screen and to its HTML messages,
 * and checks how the app answers. The native component is a bare element that `page` finds and
 * `send` fires events at, while the library's verdicts on addresses end up in `mockDecide`. A case
 * strings together one or more calls of `load`, and the shared table `webPages` says what must
 * come of it. The screen has to be opened before a case runs, because `send` needs a drawn page.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';

import { ShareCodeConsumer } from '@/api/identity/identityConfiguration';
import { KRIDWebviewRoutes } from '@/api/identity/selfCarePages';
import { REDIRECT_URL } from '@/features/web/getKRIDSelfcareUrl';
import WebViewScreen from '@/features/web/WebViewScreen/WebViewScreen';
import { openLinkingURL } from '@/platform/openLinkingURL';
import { HtmlView } from '@/platform/HtmlView';
import { renderWithProviders } from '@/testing/render';
import { webPages, type WebPageCase } from '../webPages';

jest.mock('@/api/identity/useShareCode', () => ({ fetchShareCode: async () => 'code' }));
jest.mock('@/core/navigation/useLoginGuard', () => ({ useLoginGuard: () => true }));
jest.mock('@/platform/openLinkingURL');

// The library's own script runs; only its native view is missing.
jest.unmock('react-native-webview');
/**
 * Jest lets a lifted factory use an outer variable only if its name starts with `mock`. The arrow
 * function below reads it at the time of the call, because the factory may run before this line
 * has.
 */
const mockDecide = jest.fn();
jest.mock('react-native-webview/lib/NativeRNCWebViewModule', () => ({
  __esModule: true,
  default: { shouldStartLoadWithLockIdentifier: (...answer: unknown[]) => mockDecide(...answer) },
}));
jest.mock('react-native-webview/lib/RNCWebViewNativeComponent', () => ({
  __esModule: true,
  default: 'NativePage',
  Commands: { stopLoading: jest.fn() },
}));

const isAndroid = Platform.OS === 'android';
/**
 * Throws unless exactly one such element is drawn, so merely calling it is already a check. The
 * cast is there because the query's type expects a component, not a string.
 */
const page = () => screen.UNSAFE_getByType('NativePage' as never);
const send = (name: string, nativeEvent: object) =>
  act(() => void fireEvent(page(), name, { nativeEvent, persist() {}, isDefaultPrevented() {} }));

const ask = (url: string, navigationType: string) =>
  send('shouldStartLoadWithRequest', {
    url,
    lockIdentifier: 1,
    ...(!isAndroid && { navigationType, isTopFrame: true }),
  });

interface Load {
  /** The addresses on the way, of which each leads to the next. */
  way: string[];
  /** What has led there from the page before, in the words of iOS; nothing if the app has. */
  by?: 'other' | 'formsubmit';
  status?: number;
  isOffline?: boolean;
  hangs?: boolean;
}

/** All that the phone's native view tells of a load, in its order. */
function load({ way, by, status = 200, isOffline, hangs }: Load) {
  // A load ends at the last address of its way, and the later events name only that one.
  const url = way.at(-1)!;
  const navigationType = by ?? 'other';
  // `first` has no `by`: Android asks nothing about it, while iOS asks and starts it as 'other'. A
  // way of two addresses with `by: 'other'` is asked about twice on both, and started twice on iOS
  // alone.
  way.forEach((address, place) => {
    // Android never asks about a form or what the app opens, only about where they forward.
    if (!isAndroid || place > 0 || by === 'other') ask(address, navigationType);
    if (!isAndroid) send('loadingStart', { url: address, navigationType });
  });
  send('loadingProgress', { progress: 0.1 });
  // Android reports an end even to a load that failed, and does so before the error; iOS reports
  // the error alone.
  if (isOffline) {
    if (isAndroid) send('loadingFinish', { url });
    send('loadingError', { url, description: 'offline' });
    return;
  }
  if (status >= 400) send('httpError', { url, statusCode: status });
  // The events so far may have made the app take the screen away. `page()` would then throw, and
  // there is no view left to tell the rest.
  if (!screen.queryByTestId('WebViewScreen')) return;
  if (isAndroid) send('loadingStart', { url });
  send('loadingProgress', { progress: 0.4 });
  if (!hangs) send('loadingFinish', { url, ...(!isAndroid && { navigationType: 'other' }) });
}

const FORM = 'https://id.example.com/email';
const first = { way: [FORM] };
const wait = () => act(() => void jest.advanceTimersByTime(60_000));

/**
 * Typed by `WebPageCase`, so a case that is added to the shared table does not compile until it is
 * played here too.
 */
const cases: Record<WebPageCase, () => void> = {
  'comes late'() {
    wait();
    load(first);
  },
  'waits for a picture'() {
    load({ ...first, hangs: true });
    wait();
  },
  'refuses a form'() {
    // The form's page stays unfinished, then the same address answers a submitted form with 422,
    // and a second submission finds no network.
    load({ ...first, hangs: true });
    load({ ...first, by: 'formsubmit', status: 422 });
    load({ ...first, by: 'formsubmit', isOffline: true });
  },
  'is refused': () => load({ ...first, status: 403 }),
  'finds the service broken': () => load({ ...first, status: 503 }),
  'cannot be reached': () => load({ ...first, isOffline: true }),
  'ends on a website that leads on'() {
    load(first);
    load({ way: [REDIRECT_URL, 'https://home.example.com/'], by: 'other' });
  },
};

const onWebviewSuccess = jest.fn();

async function open() {
  // Immediates, ticks and microtasks stay real so that awaited promises settle, while timeouts
  // stand still until `wait` moves them on by a minute.
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick', 'queueMicrotask'] });
  const params = {
    consumer: ShareCodeConsumer.KRID_SELFCARE,
    route: KRIDWebviewRoutes.CHANGE_EMAIL,
    onWebviewSuccess,
  };
  renderWithProviders(<WebViewScreen />, { route: { name: 'WebViewScreen', params } });
  // Lets the promise of the mocked share code settle before a case sends its first event.
  await act(async () => {});
}

beforeEach(() => jest.clearAllMocks());

it.each(Object.entries(cases) as [WebPageCase, () => void][])(
  'a page of the web that %s',
  async (name, happen) => {
    await open();
    happen();
    const outcome = webPages[name];
    // Only the outcome 'closed' may report success, and just once; for the others a single call
    // fails the test.
    expect(onWebviewSuccess).toHaveBeenCalledTimes(outcome === 'closed' ? 1 : 0);
    if (outcome === 'opened again') fireEvent.press(screen.getByTestId('retryButton'));
    await act(async () => {});
    // Whatever the outcome, a page stands there at the end, after 'opened again' as the result of
    // the pressed retry button.
    expect(page()).toBeTruthy();
  },
);

it('a message opens what is pressed in it, and nothing by itself', () => {
  const html = '<a href="tel:800" target="_self">Call</a> <a href="#end">End</a>';
  renderWithProviders(<HtmlView label="News" html={html} />);
  // Of two targets the first one counts.
  expect(page().props.newSource.html.match(/<a target="\w+"/g)).toEqual([
    '<a target="_blank"',
    '<a target="_self"',
  ]);
  // Both loads start without a press, so each must be answered with `false` for the lock
  // identifier 1 that `ask` sends.
  ask('tel:900', 'other');
  ask('https://example.com/', 'other');
  expect(mockDecide.mock.calls).toEqual([
    [false, 1],
    [false, 1],
  ]);
  expect(openLinkingURL).not.toHaveBeenCalled();
  for (const targetUrl of ['tel:800', 'tarvo://screen/AppSettings', 'file:///etc/hosts'])
    send('openWindow', { targetUrl });
  // Three targets were sent and two come through, in their order: the `file:` address is dropped.
  expect(jest.mocked(openLinkingURL).mock.calls).toEqual([
    ['tel:800'],
    ['tarvo://screen/AppSettings'],
  ]);
});
