/*
 * Stacks the developer sections in one scrolling screen and handles leaving it. The sections take
 * no props from here, so each can be moved or removed without touching the others. FullScreenOffer
 * stands outside the scroll view and does not scroll with them.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { useRouteParams } from '@/core/navigation/routeParams';
import { useScreenProps } from '@/core/navigation/ScreenPropsContext';
import { AppScreenContainer } from '@/core/ui/ScreenContainers/AppScreenContainer';
import { LoggerManager } from '@/packages/foundation/services/loggerManager';
import { ErrorsSection } from './ErrorsSection';
import { ESimSection } from './ESimSection';
import { FullScreenOffer, OffersSection } from './OffersSection';
import { LoginSection, OnboardingSection } from './sessionSections';
import {
  AppInfoSection,
  PreviewsSection,
  TealiumSection,
  VariousSection,
  WebSelfCareSection,
} from './toolSections';

/** The switches and tools of developers and testers. Its texts are English in every language. */
export default function DeveloperSettings() {
  // Both are set by whoever opens the screen: one tells the way back, the other whether the tray
  // is to be shown again.
  const { fromLogin, visibleTray } = useRouteParams('DeveloperSettingsScreen');
  const { setTrayVisable } = useScreenProps();

  useEffect(() => LoggerManager.log('Welcome in Developer Setting'), []);

  function close() {
    // Coming from the login, the navigation is reset instead of popped, so this screen does not
    // stay in the history behind the login.
    if (fromLogin) {
      navigationAdapter.navigateWithResetAction('LoginByEmailScreen');
    } else {
      // The tray gets the visibility the opener asked for before the screen goes; without that
      // parameter it is hidden.
      setTrayVisable?.(!!visibleTray);
      navigationAdapter.pop();
    }
  }

  return (
    <AppScreenContainer
      title="Developer Settings"
      onClose={close}
      closeButtonTestID="DScloseIcon"
      clearStatusBarEntries={false}
    >
      <FullScreenOffer />
      <ScrollView
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
        testID="developerSettingsScroll"
      >
        <AppInfoSection />
        <VariousSection />
        <OnboardingSection />
        <LoginSection />
        <ErrorsSection />
        <TealiumSection />
        <OffersSection />
        <WebSelfCareSection />
        <ESimSection />
        <PreviewsSection />
      </ScrollView>
    </AppScreenContainer>
  );
}

const styles = StyleSheet.create({ content: { paddingTop: 40, paddingBottom: 62 } });
