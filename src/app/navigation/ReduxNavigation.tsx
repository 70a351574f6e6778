import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native';
import { useCallback, useMemo } from 'react';

import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { ScreenPropsContext, type ScreenProps } from '@/core/navigation/ScreenPropsContext';
import { Metrics } from '@/core/theme';
import { navigationHandler } from '../pending';
import { withSplashScreen } from '../splash/withSplashScreen';
import { createAppNavigation } from './createAppNavigation';

const AppNavigation = createAppNavigation();

const storeNavigator = (navigator: NavigationContainerRef<ParamListBase> | null) => {
  navigationAdapter.navigator = navigator;
};

function ReduxNavigationContent(props: Partial<ScreenProps>) {
  const context = useMemo(() => ({ screenProps: props }), [props]);
  const { setTrayActiveItem } = props;
  const onStateChange = useCallback(
    (state: Parameters<typeof navigationHandler>[0]) => navigationHandler(state, setTrayActiveItem),
    [setTrayActiveItem],
  );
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

export const ReduxNavigationQMA12 = NavigationWithSplash;
