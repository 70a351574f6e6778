/*
 * Drives WebView through the library's real script by firing native events at the host element,
 * then checks what the owner is told and whether a load is let through. `open` renders the page
 * and returns the function that sends such events. Their order matters, because WebView remembers
 * the address last asked about and whether the first document has come.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';

import { WebView, type WebViewProps } from './webView';

// The library's own script runs; only its native view is missing.
const mockDecide = jest.fn();
// The wrapper looks up `mockDecide` only when called, since jest lifts this mock above the
// constant's declaration.
jest.mock('react-native-webview/lib/NativeRNCWebViewModule', () => ({
  __esModule: true,
  default: { shouldStartLoadWithLockIdentifier: (...answer: unknown[]) => mockDecide(...answer) },
}));
jest.mock('react-native-webview/lib/RNCWebViewNativeComponent', () => ({
  __esModule: true,
  default: 'NativePage',
  Commands: { stopLoading: jest.fn() },
}));

const home = 'https://odmeny.korimo.cz';

function open(props: Partial<WebViewProps>) {
  // Drops calls left by earlier rows but keeps the resolved value that a test has just given to
  // `openURL`.
  jest.clearAllMocks();
  render(<WebView uri={home} testID="page" {...props} />);
  return (name: string, nativeEvent: object) =>
    fireEvent(screen.getByTestId('page'), name, { nativeEvent });
}

// The owner's refusal comes first, so "tarvo:" is not even handed on. A foreign website is handed
// on from the main frame but dropped inside a page, while "about:" passes whatever the list says.
it.each([
  [`${home}/offers`, true, 'shown'],
  ['about:srcdoc', false, 'shown'],
  ['tel:800123456', true, 'handed on'],
  ['mailto:pece@korimo.cz', true, 'handed on'],
  [`${home}.example.com/`, true, 'handed on'],
  ['https://advert.example.com/', false, 'dropped'],
  ['file:///etc/hosts', true, 'dropped'],
  ['javascript:alert(1)', true, 'dropped'],
  ['tarvo://taken-by-the-owner', true, 'dropped'],
])('%s in the main frame (%s) is %s', (url, isTopFrame, outcome) => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const send = open({
    originWhitelist: [home],
    onShouldStartLoadWithRequest: (request) => !request.url.startsWith('tarvo:'),
  });
  send('shouldStartLoadWithRequest', { url, isTopFrame, lockIdentifier: 1 });
  expect(mockDecide.mock.calls).toEqual([[outcome === 'shown', 1]]);
  expect(openURL.mock.calls).toEqual(outcome === 'handed on' ? [[url]] : []);
});

it('asks its owner once about every page, also about one that began to load unasked', () => {
  const ask = jest.fn(() => true);
  const send = open({ onShouldStartLoadWithRequest: ask });
  // The page's own `uri` is not asked about. /card is asked about before it loads and remembered,
  // so its start asks nothing more; /result was never announced, so its start asks.
  send('loadingStart', { url: home });
  send('shouldStartLoadWithRequest', { url: `${home}/card` });
  send('loadingStart', { url: `${home}/card` });
  send('loadingStart', { url: `${home}/result` });
  expect(ask.mock.calls).toEqual([[{ url: `${home}/card` }], [{ url: `${home}/result` }]]);
});

it('tells of a touch, and of a page that leads on without one or fails to', () => {
  const onTouch = jest.fn();
  const send = open({ onTouch });
  send('loadingStart', { url: home });
  // Progress above 0.1 means the first document has come. From then on a start or a failure counts
  // as a touch too, which takes the count from 1 to 3 below.
  send('loadingProgress', { progress: 0.5 });
  expect(onTouch).not.toHaveBeenCalled();
  send('touchStart', {});
  expect(onTouch).toHaveBeenCalledTimes(1);
  send('loadingStart', { url: `${home}/sent` });
  expect(onTouch).toHaveBeenCalledTimes(2);
  send('httpError', { url: `${home}/sent`, statusCode: 503 });
  expect(onTouch).toHaveBeenCalledTimes(3);
});

it('tells of no touch where the first page has failed, whose load Android tells of only then', () => {
  const onTouch = jest.fn();
  const send = open({ onTouch });
  send('httpError', { url: home, statusCode: 503 });
  send('loadingStart', { url: home });
  // The failure has already settled this `uri`, so even full progress does not turn it into a page
  // that has come.
  send('loadingProgress', { progress: 1 });
  expect(onTouch).not.toHaveBeenCalled();
});

it('names no way by which a loaded page was reached', () => {
  const onNavigationStateChange = jest.fn();
  const send = open({ onNavigationStateChange });
  send('loadingStart', { url: home, navigationType: 'other' });
  send('loadingFinish', { url: home, navigationType: 'other' });
  expect(onNavigationStateChange.mock.calls).toEqual([
    [{ url: home, navigationType: 'other' }],
    [{ url: home }],
  ]);
});
