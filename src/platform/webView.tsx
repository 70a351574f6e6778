import type { Ref } from 'react';
import type { ViewProps } from 'react-native';
import { WebView as Page } from 'react-native-webview';

export interface WebViewHandle {
  /** In the history of the page. */
  goBack: () => void;
  reload: () => void;
}

export interface PageState {
  url: string;
  title: string;
  canGoBack: boolean;
  /** How the user came to the page, where the platform tells. */
  navigationType?: string;
}

export interface WebViewProps extends Pick<ViewProps, 'style' | 'testID'> {
  ref?: Ref<WebViewHandle>;
  uri: string;
  /** Origins that may be shown, with "*" for any number of signs; any website by default. */
  originWhitelist?: string[];
  /** Asked before a page is shown; false keeps it away. */
  onShouldStartLoadWithRequest?: (request: { url: string }) => boolean;
  onLoadStart?: () => void;
  /** `progress` goes from 0 to 1. */
  onLoadProgress?: (event: { nativeEvent: { progress: number } }) => void;
  onLoadEnd?: () => void;
  /** The page could not be fetched. A browser tells that only of pages from the app's own site. */
  onError?: () => void;
  /** The page came with a status from 400 on; in a browser with the same limit. */
  onHttpError?: () => void;
  onNavigationStateChange?: (state: PageState) => void;
  /** A text that the page has sent to the app. */
  onMessage?: (event: { nativeEvent: { data: string; url: string } }) => void;
  sharedCookiesEnabled?: boolean;
  thirdPartyCookiesEnabled?: boolean;
}

/** Shows a web page inside the app. */
export const WebView = ({ ref, uri, ...rest }: WebViewProps) => (
  <Page {...rest} ref={ref as Ref<Page>} source={{ uri }} />
);
