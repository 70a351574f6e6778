/*
 * Shows the terms in QMA12_TERMS on a screen of their own, with links that open in the web view
 * screen. The route may bring its own onClose; without one, leave decides where the user goes.
 */
import { ScrollView, StyleSheet } from 'react-native';

import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { useRouteParams } from '@/core/navigation/routeParams';
import { selectIsLoggedIn } from '@/core/session/loginSelectors';
import { store } from '@/core/store/store';
import { Metrics } from '@/core/theme';
import { AppScreenContainer } from '@/core/ui/ScreenContainers/AppScreenContainer';
import type { WebRoute } from '@/core/website/webRoutes';
import { TermsText } from './TermsText';
import { QMA12_TERMS } from './termsTexts';

/**
 * Goes back where possible. With nothing beneath, or no navigator yet, it resets the navigation to
 * the dashboard or the pre-login screen. The login state is read from the store at the press, so
 * it is current even if it changed after the render.
 */
function leave() {
  if (navigationAdapter.navigator?.canGoBack()) return navigationAdapter.goBack();
  navigationAdapter.navigateWithResetAction(
    selectIsLoggedIn(store.getState()) ? 'Dashboard' : 'QMA12PreLoginScreen',
  );
}

const openPage = (route: WebRoute) =>
  navigationAdapter.navigate('WebViewScreen', { route, showTrayOnClose: false });

export default function QMA12TermsConditions() {
  const { onClose = leave } = useRouteParams('QMA12TermsConditions');
  return (
    <AppScreenContainer
      title="qma_terms_conditions_title"
      onClose={onClose}
      closeButtonTestID="qma_terms_and_conditions_close_button"
      clearStatusBarEntries={false}
      testID="QMA12TermsConditions"
    >
      <ScrollView contentContainerStyle={styles.page}>
        <TermsText terms={QMA12_TERMS} onOpenPage={openPage} />
      </ScrollView>
    </AppScreenContainer>
  );
}

const styles = StyleSheet.create({
  page: {
    paddingHorizontal: Metrics.QMA12.horizontalPadding,
    paddingBottom: Metrics.QMA12.section,
  },
});
