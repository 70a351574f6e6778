import { useImperativeHandle, useRef, type Ref } from 'react';
import { Platform, type ViewProps } from 'react-native';
import { WebView as Page } from 'react-native-webview';

import { getPageStart } from './webPageData';
import { admitPage } from './webPages';

export interface WebViewHandle {
  /** In the history of the page. */
  goBack: () => void;
  reload: () => void;
}

export interface PageState {
  url: string;
  title: string;
  canGoBack: boolean;
  /** How the user came to the page, where the platform tells: on iOS, as it begins to load. */
  navigationType?: string;
}

export interface WebViewProps extends Pick<ViewProps, 'style' | 'testID'> {
  ref?: Ref<WebViewHandle>;
  uri: string;
  /**
   * Origins that may be shown, with "*" for any number of signs; any website by default.
   * Every other address opens outside the app.
   */
  originWhitelist?: string[];
  /** Asked before a page is shown; false keeps it away. */
  onShouldStartLoadWithRequest?: (request: { url: string }) => boolean;
  /** The first document has come. All that happens from then on is the page's own affair. */
  onOpen?: () => void;
  /** In place of `onOpen`: there is no document, or it came with a status from 400 on. */
  onOpenFailure?: () => void;
  /** Somebody has used the page, or it has led on by itself: it may have sent something. */
  onTouch?: () => void;
  onLoadStart?: () => void;
  /** `progress` goes from 0 to 1. A browser tells none. */
  onLoadProgress?: (event: { nativeEvent: { progress: number } }) => void;
  onLoadEnd?: () => void;
  /** Any page could not be fetched. A browser tells that only of pages from the app's own site. */
  onError?: () => void;
  /** Any page came with a status from 400 on; in a browser with the same limit. */
  onHttpError?: (event: { nativeEvent: { statusCode: number } }) => void;
  /** Phones report an address as it is asked for and once it has loaded, a browser only then. */
  onNavigationStateChange?: (state: PageState) => void;
  /** A text that the page has sent to the app. */
  onMessage?: (event: { nativeEvent: { data: string; url: string } }) => void;
  /** A browser decides about cookies by itself. */
  sharedCookiesEnabled?: boolean;
  thirdPartyCookiesEnabled?: boolean;
}

/** Shows a web page inside the app. */
export function WebView({ ref, ...props }: WebViewProps) {
  const { uri, style, onOpen, onOpenFailure, onTouch, onNavigationStateChange, ...rest } = props;
  const page = useRef<Page>(null);
  const asked = useRef<string>(undefined);
  const loaded = useRef<PageState>(undefined);
  const opening = useRef<{ uri: string; hasCome: boolean }>(undefined);

  useImperativeHandle(ref, () => ({
    goBack: () => page.current?.goBack(),
    reload: () => page.current?.reload(),
  }));

  function admit(url: string, isMainFrame?: boolean) {
    if (isMainFrame !== false) asked.current = url;
    return admitPage(url, props, isMainFrame);
  }

  function settle(hasCome: boolean) {
    if (opening.current?.uri === uri) return;
    opening.current = { uri, hasCome };
    (hasCome ? onOpen : onOpenFailure)?.();
  }

  /**
   * A screen reader presses without a touch: the page then leads on, or fails to. Of a page that has
   * failed Android says only afterwards that it begins to load.
   */
  function noteStep() {
    if (opening.current?.uri === uri && opening.current.hasCome) onTouch?.();
  }

  return (
    <Page
      {...rest}
      ref={page}
      source={{ uri }}
      containerStyle={style}
      injectedJavaScriptBeforeContentLoaded={getPageStart()}
      injectedJavaScriptBeforeContentLoadedForMainFrameOnly={false}
      // The library would take "korimo.cz.example.com" for "korimo.cz".
      originWhitelist={EVERYTHING}
      // It would also cover a page that loads anew or leads nowhere, and whatever was typed there.
      renderLoading={renderNothing}
      renderError={renderNothing}
      onShouldStartLoadWithRequest={(request) => {
        const isAdmitted = admit(request.url, request.isTopFrame);
        // Where an address forwards, Android reports only the one at the end.
        if (isAdmitted && Platform.OS === 'android') onNavigationStateChange?.(request);
        return isAdmitted;
      }}
      onTouchStart={onTouch}
      onLoadStart={({ nativeEvent: { url } }) => {
        noteStep();
        // Android asks nothing about a page to which a form is sent.
        if (url === uri || url === asked.current || admit(url)) rest.onLoadStart?.();
        else page.current?.stopLoading();
      }}
      onLoadProgress={(event) => {
        // A failure is told before anything of its document has come.
        if (event.nativeEvent.progress > PROGRESS_OF_NOTHING) settle(true);
        rest.onLoadProgress?.(event);
      }}
      onError={() => {
        noteStep();
        settle(false);
        rest.onError?.();
      }}
      onHttpError={(event) => {
        noteStep();
        settle(false);
        rest.onHttpError?.(event);
      }}
      onLoad={({ nativeEvent }) => {
        loaded.current = nativeEvent;
      }}
      // Of every page that has loaded iOS says "other", for want of an empty value.
      onNavigationStateChange={(state) =>
        onNavigationStateChange?.(
          state === loaded.current ? { ...state, navigationType: undefined } : state,
        )
      }
    />
  );
}

const EVERYTHING = ['*'];
/** Both phones begin with a tenth, before any answer. */
const PROGRESS_OF_NOTHING = 0.1;
const renderNothing = () => <></>;
