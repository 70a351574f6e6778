import { QueryClientProvider } from '@tanstack/react-query';
import { useEffect } from 'react';
import { useColorScheme } from 'react-native';
import { Provider } from 'react-redux';
import { PersistGate } from 'redux-persist/integration/react';

import { fetchCMSConfig } from '@/api/remoteConfig/fetchCMSConfig';
import { withDisplayOptions } from '@/core/displayOptions/withDisplayOptions';
import { UnleashProvider } from '@/core/flags/UnleashProvider';
import { initLoggerManager } from '@/core/logger/initLoggerManager';
import { ModalManagerProvider } from '@/core/modals/ModalManagerProvider';
import { connectRemoteConfig } from '@/core/remoteConfig/cmsConfig';
import { persistor, store } from '@/core/store/store';
import { getThemeColors } from '@/core/theme';
import { queryClient } from '@/graphql/client/queryClient';
import { AllowFontScalingContext, ThemeProvider } from '@/packages/foundation/themes';
import { modalsRegister } from '../modals/modalsRegister';
import { DeepLinkHandler, startAnalytics } from '../pending';
import { FlaggedMemoContainer } from '../pending/FlaggedMemoContainer';
import { ErrorBoundary } from './ErrorBoundary';

connectRemoteConfig({ queryClient, fetchConfiguration: fetchCMSConfig });

function Root({ displayOption }: { displayOption: 'auto' | 'light' | 'dark' }) {
  const systemScheme = useColorScheme() ?? 'light';
  const theme = getThemeColors(displayOption === 'auto' ? systemScheme : displayOption);

  useEffect(() => {
    initLoggerManager();
    startAnalytics();
  }, []);

  return (
    <Provider store={store}>
      <ErrorBoundary>
        <UnleashProvider>
          <QueryClientProvider client={queryClient}>
            <AllowFontScalingContext.Provider value={false}>
              <ThemeProvider theme={theme}>
                <ModalManagerProvider register={modalsRegister}>
                  <PersistGate persistor={persistor}>
                    <FlaggedMemoContainer />
                    <DeepLinkHandler />
                  </PersistGate>
                </ModalManagerProvider>
              </ThemeProvider>
            </AllowFontScalingContext.Provider>
          </QueryClientProvider>
        </UnleashProvider>
      </ErrorBoundary>
    </Provider>
  );
}

export default withDisplayOptions(Root);
