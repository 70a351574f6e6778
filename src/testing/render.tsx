import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { render, renderHook } from '@testing-library/react-native';
import { useState, type ContextType, type PropsWithChildren, type ReactElement } from 'react';
import { SafeAreaProvider, type EdgeInsets } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { czPlurals } from '@/core/language/czPlurals';
import { LanguageEnum } from '@/core/language/languageEnum';
import { updateMomentByLocale } from '@/core/language/updateMomentByLocale';
import { ModalManagerProvider } from '@/core/modals/ModalManagerProvider';
import type { ModalRegister } from '@/core/modals/modalRegister';
import type { Destination } from '@/core/navigation/routeParams';
import { ScreenPropsContext, type ScreenProps } from '@/core/navigation/ScreenPropsContext';
import { store } from '@/core/store/store';
import { getThemeColors } from '@/core/theme';
import { queryClient } from '@/graphql/client/queryClient';
import { readyCatalogues } from '@/i18n/catalogues';
import { packageCatalogues } from '@/i18n/packagesOnly';
import { ContentManager } from '@/packages/foundation/services/contentManager';
import { messageCatalogue } from '@/packages/foundation/services/messageCatalogue';
import { ThemeProvider } from '@/packages/foundation/themes';

/** For tests of the layers below the one that owns the cache. */
export { queryClient };

export interface Surroundings {
  theme?: 'light' | 'dark';
  /** Without one, texts are shown as their keys. A language stays for the rest of the test file. */
  language?: `${LanguageEnum}`;
  /** The route that the component stands on. */
  route?: Destination;
  isFocused?: boolean;
  /** The modals that can be opened; they are drawn beside the component. */
  modals?: Partial<ModalRegister>;
  screenProps?: Partial<ScreenProps>;
  insets?: Partial<EdgeInsets>;
}

queryClient.setDefaultOptions({
  queries: { ...queryClient.getDefaultOptions().queries, retry: false },
  // A timer that would clear them away keeps a test from ending.
  mutations: { ...queryClient.getDefaultOptions().mutations, gcTime: Infinity },
});

function speak(language: `${LanguageEnum}`) {
  messageCatalogue.pluralization.register('cs', czPlurals);
  if (!(language in messageCatalogue.translations)) {
    ContentManager.configureI18nTranslations(readyCatalogues);
    ContentManager.configureI18nTranslations(packageCatalogues);
  }
  messageCatalogue.locale = language;
  updateMomentByLocale(LanguageEnum[language]);
}

/** All that the app puts around a screen, with the app's own store and query cache. */
export function createProviders({
  theme = 'light',
  language,
  route = { name: 'Dashboard' },
  isFocused = true,
  modals = {},
  screenProps = {},
  insets,
}: Surroundings = {}) {
  if (language) speak(language);
  const colors = getThemeColors(theme);
  const metrics = {
    frame: { x: 0, y: 0, width: 390, height: 844 },
    insets: { top: 0, right: 0, bottom: 0, left: 0, ...insets },
  };
  const around = { screenProps };

  return function Providers({ children }: PropsWithChildren) {
    const [currentRoute, setRoute] = useState({ key: route.name, ...route });
    // Screens move through the navigation adapter; of their own navigator they only ask this.
    const [navigation] = useState({
      isFocused: () => isFocused,
      canGoBack: () => true,
      addListener: () => () => undefined,
      setParams: (params: object) =>
        setRoute((one) => ({ ...one, params: { ...one.params, ...params } }) as typeof one),
    } as unknown as ContextType<typeof NavigationContext>);
    return (
      <Provider store={store}>
        <SafeAreaProvider initialMetrics={metrics}>
          <QueryClientProvider client={queryClient}>
            <ThemeProvider theme={colors}>
              <ModalManagerProvider register={modals}>
                <ScreenPropsContext.Provider value={around}>
                  <NavigationContext.Provider value={navigation}>
                    <NavigationRouteContext.Provider value={currentRoute}>
                      {children}
                    </NavigationRouteContext.Provider>
                  </NavigationContext.Provider>
                </ScreenPropsContext.Provider>
              </ModalManagerProvider>
            </ThemeProvider>
          </QueryClientProvider>
        </SafeAreaProvider>
      </Provider>
    );
  };
}

export const renderWithProviders = (element: ReactElement, surroundings?: Surroundings) =>
  render(element, { wrapper: createProviders(surroundings) });

export const renderHookWithProviders = <Result, Props>(
  useHook: (props: Props) => Result,
  { initialProps, ...surroundings }: Surroundings & { initialProps?: Props } = {},
) => renderHook(useHook, { initialProps, wrapper: createProviders(surroundings) });
