/*
 * Shows a web page and keeps a header, a loading bar, a cover and the back key in step with it.
 * The page reports through its events; each handler first stores what it needs in state and then
 * calls the caller's handler of the same name. Commands run the other way, through the `view` ref,
 * from the header's buttons, the back key and the caller's own ref. The loading bar is a child of
 * the header, so without `navigation` neither shows.
 */
import { useEffect, useImperativeHandle, useRef, useState, type Ref } from 'react';
import {
  BackHandler,
  ImageBackground,
  Platform,
  StatusBar,
  StyleSheet,
  View,
  type StatusBarStyle,
} from 'react-native';

import { Images } from '@/packages/foundation/images';
import { Colors } from '@/packages/foundation/themes';
import {
  WebView as Page,
  type PageState,
  type WebViewHandle,
  type WebViewProps as PageProps,
} from '@/platform/webView';
import { WebViewTrackingManager } from '../analytics/trackingManagers';
import { testIds } from '../testIds';
import { PageCover } from './PageCover';
import { ProgressBar } from './ProgressBar';
import { WebViewHeader, type WebViewHeaderOptions } from './WebViewHeader';

export interface WebViewProps extends WebViewHeaderOptions, Omit<PageProps, 'uri' | 'testID'> {
  ref?: Ref<WebViewHandle>;
  url: string;
  /** The header shows only with it. */
  navigation?: unknown;
  /** Draws the page below a transparent status bar with signs of that colour. */
  statusBarColor?: StatusBarStyle;
}

/** A web page inside the app, with a header that follows it. */
export function WebView({
  ref,
  url,
  navigation,
  statusBarColor,
  withBackIcon,
  withReload,
  renderReloadIcon,
  renderCloseIcon,
  renderHeaderTitle,
  onClose,
  headerStyle,
  style,
  onOpen,
  onLoadStart,
  onLoadProgress,
  onLoadEnd,
  onNavigationStateChange,
  ...rest
}: WebViewProps) {
  const view = useRef<WebViewHandle>(null);
  // Empty until the first navigation event, then replaced as a whole. The header's title takes the
  // page's title, its address and `url` in that order, skipping empty texts.
  const [page, setPage] = useState<Partial<PageState>>({});
  // Never set back to false, so the cover is gone for good after the first opening, while
  // `isLoading` follows each load.
  const [isOpen, setOpen] = useState(false);
  const [isLoading, setLoading] = useState(false);
  // A bar at 30% shows until the page first reports its own progress.
  const [progress, setProgress] = useState(0.3);
  const { canGoBack } = page;

  // Children's refs are set before this runs, so the caller gets the page's own handle and not
  // null.
  useImperativeHandle(ref, () => view.current!, []);

  // The empty list makes one mount count as one view, however many pages are visited in it.
  useEffect(() => WebViewTrackingManager.trackView(), []);

  // Listens only while the page can go back, so that otherwise the press is left to other
  // listeners or the system. Returning true stops it here. The cleanup removes the listener when
  // `canGoBack` changes or the view unmounts.
  useEffect(() => {
    if (!canGoBack || Platform.OS === 'web') return;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      view.current?.goBack();
      return true;
    });
    return () => subscription.remove();
  }, [canGoBack]);

  return (
    <ImageBackground
      source={Images.background_grey_bg_video}
      resizeMode="cover"
      style={styles.whole}
      imageStyle={styles.picture}
      testID={testIds.WebView}
    >
      {statusBarColor && (
        <StatusBar translucent backgroundColor={Colors.transparent} barStyle={statusBarColor} />
      )}
      {!!navigation && (
        <WebViewHeader
          withBackIcon={withBackIcon}
          withReload={withReload}
          renderReloadIcon={renderReloadIcon}
          renderCloseIcon={renderCloseIcon}
          renderHeaderTitle={renderHeaderTitle}
          onClose={onClose}
          headerStyle={headerStyle}
          page={page}
          title={page.title || page.url || url}
          onBack={() => view.current?.goBack()}
          onReload={() => view.current?.reload()}
        >
          {isLoading && <ProgressBar progress={progress} />}
        </WebViewHeader>
      )}
      <View style={styles.page}>
        <Page
          ref={view}
          uri={url}
          style={[styles.whole, style]}
          onOpen={() => {
            setOpen(true);
            onOpen?.();
          }}
          onLoadStart={() => {
            setLoading(true);
            onLoadStart?.();
          }}
          onLoadProgress={(event) => {
            setProgress(event.nativeEvent.progress);
            onLoadProgress?.(event);
          }}
          onLoadEnd={() => {
            setLoading(false);
            onLoadEnd?.();
          }}
          onNavigationStateChange={(state) => {
            setPage(state);
            onNavigationStateChange?.(state);
          }}
          {...rest}
          testID={testIds.WebViewOriginalWebView}
        />
        {!isOpen && <PageCover hasHeader={!!navigation} onClose={onClose} />}
      </View>
    </ImageBackground>
  );
}

const styles = StyleSheet.create({
  whole: { flex: 1, backgroundColor: Colors.white },
  page: { flex: 1 },
  // In a browser a picture otherwise keeps the size of its file.
  picture: { width: '100%', height: '100%' },
});
