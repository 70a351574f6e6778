/*
 * Connects the services that the app needs before it draws, then wraps the app in its providers.
 * The connections run once, when this module is loaded; the logger and the analytics follow in an
 * effect after mounting. The order of the providers decides what each part can use: the store
 * surrounds the error boundary, while theme, queries and modals lie inside it and are lost to its
 * fallback. The navigation and the links wait inside the gate until the saved state has been
 * restored.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { useEffect } from 'react';
import { useColorScheme } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { PersistGate } from 'redux-persist/integration/react';

import { fetchCMSConfig } from '@/api/remoteConfig/fetchCMSConfig';
import { TealiumHelper } from '@/core/analytics/tealiumHelper';
import { withDisplayOptions } from '@/core/displayOptions/withDisplayOptions';
import { UnleashProvider } from '@/core/flags/UnleashProvider';
import { initLoggerManager } from '@/core/logger/initLoggerManager';
import { ModalManagerProvider } from '@/core/modals/ModalManagerProvider';
import { connectRemoteConfig } from '@/core/remoteConfig/cmsConfig';
import { loginHolder } from '@/core/session/loginEnd';
import { persistor, store } from '@/core/store/store';
import { getThemeColors } from '@/core/theme';
import { endLogin } from '@/features/login/endLogin';
import { renewToken } from '@/features/login/renewToken';
import { followPhone, queryClient } from '@/graphql/client/queryClient';
import { AnalyticsManager } from '@/packages/foundation/analytics/analyticsManager';
import { AllowFontScalingContext, ThemeProvider } from '@/packages/foundation/themes';
import { PageCover } from '@/packages/framework/WebView/PageCover';
import { LoginPageHost } from '@/platform/identity/LoginPageHost';
import { DeepLinkHandler } from '../links/DeepLinkHandler';
import { modalsRegister } from '../modals/modalsRegister';
import { FlaggedMemoContainer } from '../container/FlaggedMemoContainer';
import { ErrorBoundary } from './ErrorBoundary';

followPhone();
connectRemoteConfig({ queryClient, fetchConfiguration: fetchCMSConfig });
// Both functions are put in the holder before the first render, so a component that needs them
// finds them there. The reason 'lapse' is the one that the logout after a long absence gives too.
loginHolder.lapse = () => endLogin('lapse');
loginHolder.renewToken = renewToken;

function Root({ displayOption }: { displayOption: 'auto' | 'light' | 'dark' }) {
  const systemScheme = useColorScheme() ?? 'light';
  // The user's choice wins over the system: 'light' on a dark phone gives the light theme, and
  // only 'auto' follows the phone. A phone that names no scheme counts as light.
  const theme = getThemeColors(displayOption === 'auto' ? systemScheme : displayOption);

  // React runs the effects of children before those of their parent, so whatever is mounted in the
  // same commit has run its own effects before the logger is set up here.
  useEffect(() => {
    initLoggerManager();
    AnalyticsManager.addAnalyticsInstance(TealiumHelper);
  }, []);

  // Retrying in the error boundary mounts everything beneath it anew, but the store outside keeps
  // its state. An error thrown by this component itself, or by the two providers around the
  // boundary, isn't caught by that boundary. The gate has no loading view, so it draws nothing
  // until the state is restored.
  return (
    <Provider store={store}>
      <SafeAreaProvider>
        <ErrorBoundary>
          <UnleashProvider>
            <QueryClientProvider client={queryClient}>
              <AllowFontScalingContext.Provider value={false}>
                <ThemeProvider theme={theme}>
                  <ModalManagerProvider register={modalsRegister}>
                    <PersistGate persistor={persistor}>
                      <DeepLinkHandler>
                        <FlaggedMemoContainer />
                      </DeepLinkHandler>
                      {/* Like the page that it covers, it follows the system. */}
                      <ThemeProvider theme={getThemeColors(systemScheme)}>
                        <LoginPageHost Cover={PageCover} />
                      </ThemeProvider>
                    </PersistGate>
                  </ModalManagerProvider>
                </ThemeProvider>
              </AllowFontScalingContext.Provider>
            </QueryClientProvider>
          </UnleashProvider>
        </ErrorBoundary>
      </SafeAreaProvider>
    </Provider>
  );
}

/**
 * The root is registered without props, so the wrapper has to supply `displayOption`. It must stay
 * the default export, because on the phone it is loaded lazily, and `lazy` looks for exactly that.
 */
export default withDisplayOptions(Root);
