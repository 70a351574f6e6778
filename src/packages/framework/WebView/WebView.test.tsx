/*
 * Drives the WebView through a mocked page: events are fired at that page by hand, and its mocked
 * goBack and reload show what the header and the back key ask of it. The back key is replaced too,
 * by a function that calls the listener registered last. Both are reset before each test.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useImperativeHandle, type Ref } from 'react';
import { BackHandler, View } from 'react-native';

import { AnalyticsManager } from '@/packages/foundation/analytics/analyticsManager';
import { testIds } from '../testIds';
import { WebView } from './WebView';

const mockPage = { goBack: jest.fn(), reload: jest.fn() };
function MockPage({ ref, ...props }: { ref?: Ref<unknown> }) {
  useImperativeHandle(ref, () => mockPage);
  return <View {...props} />;
}
// Jest hoists this call above the imports and lets the factory name outer variables only if they
// begin with mock, in any case. MockPage is a function declaration, so it exists that early;
// mockPage is read later, when a ref is attached.
jest.mock('react-native-webview', () => ({ WebView: MockPage }));

const url = 'https://korimo.cz';
const page = () => screen.getByTestId(testIds.WebViewOriginalWebView);
const shop = { url: `${url}/shop`, title: 'Shop', canGoBack: true };
const titles = () => screen.getByTestId(testIds.WebViewTitle).props.children;

let pressBack = () => false;
beforeEach(() => {
  jest.clearAllMocks();
  pressBack = () => false;
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, listener) => {
    pressBack = () => !!(listener as () => boolean)();
    // Removing the listener brings back the answer false, as if nobody handled the press.
    return { remove: () => (pressBack = () => false) };
  });
});

it('follows the page in its header', () => {
  const trackView = jest.spyOn(AnalyticsManager, 'trackView').mockImplementation();
  const onClose = jest.fn();
  render(<WebView url={url} navigation onClose={onClose} />);
  expect(trackView).toHaveBeenCalledTimes(1);
  expect(titles()).toBe(url);
  // Reload and close; the back button waits for a page that can go back.
  expect(screen.getAllByRole('button')).toHaveLength(2);

  fireEvent(page(), 'loadStart', { nativeEvent: { url } });
  expect(screen.getByTestId(testIds.WebViewProgressView)).toBeTruthy();
  fireEvent(page(), 'loadEnd');
  expect(screen.queryByTestId(testIds.WebViewProgressView)).toBeNull();

  fireEvent(page(), 'navigationStateChange', shop);
  expect(titles()).toBe('Shop');
  fireEvent.press(screen.getByTestId(testIds.WebViewBackBtn));
  expect(mockPage.goBack).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByTestId(testIds.WebViewReloadBtn));
  expect(mockPage.reload).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByTestId(testIds.WebViewTO));
  expect(onClose).toHaveBeenCalledTimes(1);

  // An empty title falls through to the address of the current page, not to the first url.
  fireEvent(page(), 'navigationStateChange', { ...shop, title: '', canGoBack: false });
  expect(titles()).toBe(shop.url);
  expect(screen.queryByTestId(testIds.WebViewBackBtn)).toBeNull();
});

it('goes back in the page by the back key, as far as the page can', () => {
  render(<WebView url={url} />);
  expect(screen.queryByRole('button')).toBeNull();
  expect(pressBack()).toBe(false);
  fireEvent(page(), 'navigationStateChange', shop);
  expect(pressBack()).toBe(true);
  expect(mockPage.goBack).toHaveBeenCalledTimes(1);
  fireEvent(page(), 'navigationStateChange', { ...shop, canGoBack: false });
  expect(pressBack()).toBe(false);
});
