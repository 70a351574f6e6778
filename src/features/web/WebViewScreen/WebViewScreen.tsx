/*
 * Shows one web page for the route's params. The login guard comes first, and while it refuses
 * nothing is drawn and no address is built. Then a Visit gets its address from useUrl and shows an
 * error, a loading screen or the page. A retry does not repair the old Visit: it raises a counter
 * in the key, so React mounts a new one with fresh state.
 */
import { useState } from 'react';

import { ShareCodeConsumer } from '@/api/identity/identityConfiguration';
import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { useRouteParams } from '@/core/navigation/routeParams';
import { useLoginGuard } from '@/core/navigation/useLoginGuard';
import { useShowTray } from '@/core/navigation/useShowTray';
import { ErrorScreen } from '@/core/ui/ErrorScreen/ErrorScreen';
import { LoadingScreen } from '@/core/ui/LoadingScreen/LoadingScreen';
import { KRWebRoutes } from '@/core/website/webRoutes';
import { consumers } from '../consumers';
import type { WebViewScreenParams } from '../params';
import { useCommonWebviewProps } from './useCommonWebviewProps';
import { useUrl } from './useUrl';
import { WebPage } from './WebPage';

/**
 * Judges by consumer and route alone, with the same defaults as the loading code, so a ready url
 * does not change the answer. A consumer without an entry counts as needing no login; building its
 * address then fails and ends in the error screen.
 */
const needsLogin = ({
  consumer = ShareCodeConsumer.WSC,
  route = KRWebRoutes.BLANK,
}: WebViewScreenParams) => Boolean(consumers[consumer]?.needsAuthorization(route));

/** One try to open a page. Once its first document is there, it is shown as it is. */
function Visit({ params, onRetry }: { params: WebViewScreenParams; onRetry: () => void }) {
  const { consumer = ShareCodeConsumer.WSC } = params;
  const { url, isError } = useUrl(consumer, params);
  const { handleClose, onNavigationStateChange, webViewRef } = useCommonWebviewProps(params);
  // Set by onOpenFailure and not reset here: only the new Visit that a retry mounts starts at
  // false again.
  const [isMissing, setIsMissing] = useState(false);

  // Must come before the test for a url, as a failed build has no url and would otherwise load for
  // ever.
  if (isError || isMissing) {
    const goBack = () => navigationAdapter.goBack();
    return <ErrorScreen onRetryPress={onRetry} onGoBackPress={goBack} onClose={goBack} />;
  }
  if (!url) return <LoadingScreen />;

  return (
    <WebPage
      key={url}
      ref={webViewRef}
      url={url}
      withHeader={params.webviewNavigation !== false}
      withReload={params.withReload}
      withBackIcon={params.withBackIcon}
      renderReloadIcon={params.renderReloadIcon}
      renderCloseIcon={params.renderCloseIcon}
      renderHeaderTitle={params.renderHeaderTitle}
      headerStyle={params.headerStyle}
      statusBarColor={params.statusBarColor}
      originWhitelist={params.originWhitelist ?? consumers[consumer]?.originWhitelist}
      onMessage={params.onMessage ?? consumers[consumer]?.onMessage}
      onNavigationStateChange={onNavigationStateChange}
      onClose={handleClose}
      onOpenFailure={() => setIsMissing(true)}
    />
  );
}

/** The app's one screen for pages of the web. */
export default function WebViewScreen() {
  const params = useRouteParams('WebViewScreen');
  const [tries, setTries] = useState(0);
  useShowTray(false);

  const { consumer, route, url, urlParams } = params;
  // Every hook stands above the early return, since React needs the same hooks in the same order
  // at each render.
  const mayShow = useLoginGuard('WebViewScreen', needsLogin(params));
  if (!mayShow) return null;

  // A change of consumer, route, url or urlParams also starts a new Visit. They are compared as
  // JSON text, so an equal object made anew keeps the page, and callbacks in the params play no
  // part.
  return (
    <Visit
      key={JSON.stringify([tries, consumer, route, url, urlParams])}
      params={params}
      onRetry={() => setTries(tries + 1)}
    />
  );
}
