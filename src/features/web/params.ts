import type { StatusBarStyle } from 'react-native';

import type { ShareCodeConsumer } from '@/api/identity/identityConfiguration';
import type { KRIDWebviewRoutes } from '@/api/identity/selfCarePages';
import type { WebRoute } from '@/core/website/webRoutes';
import type { UrlParams } from '@/core/website/website';
import type { WebViewHeaderOptions } from '@/packages/framework/WebView/WebViewHeader';
import type { PageState, WebViewProps } from '@/platform/webView';

export interface WebViewScreenParams extends WebViewHeaderOptions {
  /** Whose page it is; the operator's website by default. */
  consumer?: ShareCodeConsumer;
  route?: WebRoute | KRIDWebviewRoutes;
  /** A ready address, which is loaded as it stands. */
  url?: string;
  /** An entry without a value takes away a parameter that the screen would add. */
  urlParams?: UrlParams;
  /** False leaves out the header bar. */
  webviewNavigation?: boolean;
  statusBarColor?: StatusBarStyle;
  onNavigationStateChange?: (state: PageState) => void;
  /** For pages of the identity service: called at their end, in place of closing the screen. */
  onWebviewSuccess?: (state: PageState) => void;
  /** True by default. */
  showTrayOnClose?: boolean;
  /** Whom the rewards platform lets in. */
  serviceNumber?: string;
  onMessage?: WebViewProps['onMessage'];
  originWhitelist?: string[];
}

declare module '@/core/navigation/routeParams' {
  interface RouteParamList {
    WebViewScreen: WebViewScreenParams;
    /** Without a number it is about the line in front of the home. A link brings none. */
    JubilConsents: { serviceNumber?: string };
  }
}
