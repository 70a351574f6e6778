import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import type { WebRoute } from '@/core/website/webRoutes';

/** The action that shows a page of the operator's website within the app. */
export const openWebPage =
  (route: WebRoute, showTrayOnClose = false) =>
  () =>
    navigationAdapter.navigate('WebViewScreen', { route, showTrayOnClose });
