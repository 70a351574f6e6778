/*
 * Checks which addresses the hidden page of `PageProbe` may load, by calling the handler that its
 * web view was given.
 */
import { act, render, screen } from '@testing-library/react-native';
import { WebView } from 'react-native-webview';

import { openLinkingURL } from '@/platform/openLinkingURL';
import { askPage, PageProbe } from './PageProbe';

// The stub draws nothing, but its props can still be read from the tree.
jest.mock('react-native-webview', () => ({ WebView: () => null }));
jest.mock('@/platform/openLinkingURL');

test('the unseen page may lead on to a bank’s site, and never opens a bank’s app', () => {
  render(<PageProbe />);
  // The probe must be mounted first: without one `askPage` answers undefined at once and no web
  // view appears.
  act(() => void askPage('https://gateway.example.com/payment/1'));
  const mayLoad = (url: string) =>
    screen.UNSAFE_getByType(WebView).props.onShouldStartLoadWithRequest({ url });
  expect(['https://bank.example.com/check', 'bank://confirm/1'].map(mayLoad)).toEqual([
    true,
    false,
  ]);
  expect(openLinkingURL).not.toHaveBeenCalled();
});
