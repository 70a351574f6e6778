import type {
  NavigationContainerRef,
  NavigationState,
  ParamListBase,
} from '@react-navigation/native';
import { memo, useCallback, useEffect, useMemo } from 'react';

import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { ScreenPropsContext, type ScreenProps } from '@/core/navigation/ScreenPropsContext';
import { Metrics } from '@/core/theme';
import { loadLater } from '@/packages/foundation/services/loadLater';
import { useCatalogueVersion } from '@/packages/foundation/services/useCatalogueVersion';
import { connectScreens, reportScreens } from '@/platform/browserBack';
import { withBottomBar } from '../bottomBar/withBottomBar';
import { ErrorBoundaryFallback } from '../root/ErrorBoundaryFallback';
import { withSplashScreen } from '../splash/withSplashScreen';
import { tellTelemetryOfNavigator } from '../telemetry/telemetry';
import { createAppNavigation } from './createAppNavigation';
import { navigationHandler } from './navigationHandler';

// The bar and the splash reach the screens through the context; the stack need not hear of them.
const AppNavigation = memo(createAppNavigation());

const storeNavigator = (navigator: NavigationContainerRef<ParamListBase> | null) => {
  navigationAdapter.navigator = navigator;
};

function ReduxNavigationContent(props: Partial<ScreenProps>) {
  const catalogue = useCatalogueVersion();
  // Screens that lie in the stack are drawn again when this changes, and so speak a new language.
  // eslint-disable-next-line react-hooks/exhaustive-deps
  const context = useMemo(() => ({ screenProps: props }), [props, catalogue]);
  const { setTrayActiveItem } = props;
  const onStateChange = useCallback(
    (state: NavigationState | undefined) => {
      reportScreens(state?.index ?? 0);
      navigationHandler(state, setTrayActiveItem);
      tellTelemetryOfNavigator(navigationAdapter.navigator);
    },
    [setTrayActiveItem],
  );
  useEffect(() => connectScreens((screens) => navigationAdapter.pop(screens)), []);
  return (
    <ScreenPropsContext.Provider value={context}>
      <AppNavigation ref={storeNavigator} onStateChange={onStateChange} />
    </ScreenPropsContext.Provider>
  );
}
ReduxNavigationContent.displayName = 'ReduxNavigation';

const NavigationWithSplash = withSplashScreen(ReduxNavigationContent, {
  logoSize: Metrics.icons.medium,
});

/** The shell under the older tray, which only that layout loads. */
export const ReduxNavigation = loadLater(
  async () => ({
    default: (await import('./withAppTray')).withAppTray(NavigationWithSplash),
  }),
  { failure: (retry) => <ErrorBoundaryFallback onRetry={retry} /> },
);

export const ReduxNavigationQMA12 = withBottomBar(NavigationWithSplash);
