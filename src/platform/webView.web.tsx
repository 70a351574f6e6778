/*
 * Shows a web page in an iframe and turns what followFrame reports about it into the callbacks of
 * the props. The effect events let one subscription, which lasts as long as `uri`, reach the
 * callbacks of the latest render. A new `uri` brings both a new iframe and a new subscription. If
 * the owner may refuse pages, the frame is hidden from each start until an admitted document or
 * its arrival is reported.
 */
import { useEffect, useEffectEvent, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';

import { addFrame } from './browserBack';
import { followFrame, foreignPagePermissions, isListed, readWindow } from './webFrame.web';
import { admitPage } from './webPages';
import type { PageState, WebViewProps } from './webView';

export type { PageState, WebViewHandle, WebViewProps } from './webView';

const isOwnPage = (url: string) => isListed(url, [window.location.origin]);

export function WebView({ ref, ...props }: WebViewProps) {
  const { uri, originWhitelist = ['*'], onShouldStartLoadWithRequest, style, testID } = props;
  const { onOpen, onOpenFailure, onTouch, onLoadStart, onLoadEnd, onError, onHttpError } = props;
  const { onNavigationStateChange, onMessage } = props;
  const frame = useRef<HTMLIFrameElement>(null);

  useImperativeHandle(ref, () => ({
    goBack: () => frame.current && readWindow(frame.current)?.navigation?.back(),
    reload() {
      // A page that the app cannot look into offers no `reload`, so setting `src` anew loads the
      // address the frame was given, not one the user has since reached.
      const page = frame.current && readWindow(frame.current);
      if (page) page.location.reload();
      else frame.current?.setAttribute('src', frame.current.src);
    },
  }));

  const mayShow = useEffectEvent((url: string) => admitPage(url, props));
  const show = useEffectEvent((isShown: boolean) => {
    // Where pages may be refused, none is seen before it is known which one came.
    if (onShouldStartLoadWithRequest && frame.current) {
      frame.current.style.visibility = isShown ? 'visible' : 'hidden';
    }
  });
  const open = useEffectEvent((hasFailed: boolean) => (hasFailed ? onOpenFailure : onOpen)?.());
  const touch = useEffectEvent(() => onTouch?.());
  const start = useEffectEvent(() => {
    show(false);
    onLoadStart?.();
  });
  const arrive = useEffectEvent((state: PageState) => {
    show(true);
    // The title of a page from another site cannot be read and arrives empty, so its address names
    // the frame.
    if (frame.current) frame.current.title = state.title || state.url;
    onLoadEnd?.();
    onNavigationStateChange?.(state);
  });
  const fail = useEffectEvent((statusCode?: number) =>
    statusCode ? onHttpError?.({ nativeEvent: { statusCode } }) : onError?.(),
  );
  // What arrives as `url` is only the sender's origin.
  const receive = useEffectEvent((data: string, url: string) =>
    onMessage?.({ nativeEvent: { data, url } }),
  );

  useEffect(addFrame, [uri]);

  // Depending on this flag instead of the callback keeps the timer running when a render brings a
  // new function.
  const isAskedForTouch = Boolean(onTouch);
  useEffect(() => {
    if (!isAskedForTouch) return;
    // No event tells that a mouse or the keyboard has gone into a frame, but the app loses the focus to
    // it, unless its window was in the background.
    const look = () => document.activeElement === frame.current && touch();
    // While the frame keeps the focus, `touch` is repeated four times a second, so `onTouch` must
    // bear being called often.
    const timer = setInterval(look, 250);
    window.addEventListener('blur', look);
    return () => {
      clearInterval(timer);
      window.removeEventListener('blur', look);
    };
  }, [isAskedForTouch]);

  // A layout effect attaches the listeners in the same commit that inserts the iframe, before its
  // page can report a load.
  useLayoutEffect(() => {
    if (!frame.current) return;
    // followFrame reports a start only when a page is left, so the first one is told here.
    start();
    return followFrame(frame.current, uri, {
      mayShow: (url) => mayShow(url),
      onOpen: (hasFailed) => open(hasFailed),
      onLeave: () => touch(),
      onDocument: () => show(true),
      onStart: () => start(),
      onArrival: (state) => arrive(state),
      onFailure: (statusCode) => fail(statusCode),
      onMessage: (data, url) => receive(data, url),
    });
  }, [uri]);

  // An address outside `originWhitelist` leaves the iframe without a source, on a blank page about
  // which followFrame reports nothing.
  return (
    <View style={[{ flex: 1 }, style]} testID={testID}>
      <iframe
        // A new address in the same frame would add to the history of the app's own page.
        key={uri}
        ref={frame}
        src={isListed(uri, originWhitelist) ? uri : undefined}
        sandbox={isOwnPage(uri) ? undefined : foreignPagePermissions}
        style={whole}
      />
    </View>
  );
}

const whole = { position: 'absolute', inset: 0, width: '100%', height: '100%', border: 0 } as const;
