/*
 * Builds the home screen shown before login. The outer component runs the hooks for agreements,
 * credentials and tray, and Content draws the sections, some of them behind feature flags. Content
 * is drawn in two passes: header, banners, tips and offers first, then shop, apps and help. The
 * shop's code is imported separately from the rest of the screen.
 */
import { memo, useDeferredValue } from 'react';
import { StyleSheet, View } from 'react-native';

import { envDevContent } from '@/core/config/buildType';
import { UnleashFF } from '@/core/flags/featureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { useLocale } from '@/core/language/useLocale';
import { directToLogin } from '@/core/navigation/directToLogin';
import { useShowTray } from '@/core/navigation/useShowTray';
import { Metrics, useTheme } from '@/core/theme';
import {
  CvmBannersSection,
  dashboardHomeStyles,
  NeedHelpSection,
  ScreenWrapper,
} from '@/features/dashboard';
import { DevSettingsButtons } from '@/features/developer';
import { Homepage } from '@/kestrel/libs/homepage/frame/Homepage';
import { loadLater } from '@/packages/foundation/services/loadLater';
import { Translator } from '@/packages/foundation/services/translator';
import { useAgreementModals } from '../agreements/useAgreementModals';
import { useCheckUserCredentials } from '../agreements/useCheckUserCredentials';
import { AppsSection } from './AppsSection';
import { DiscoveryOffersSection } from './DiscoveryOffersSection';
import { PreLoginHighlights } from './PreLoginHighlights';

/** The shop alone needs a login and the operator's data, so the rest does not wait for its code. */
const EshopSection = loadLater(() => import('./eshop/EshopSection'));

/**
 * Content takes no props, so memo keeps it from drawing again when the hooks of the outer
 * component cause a render. It must therefore subscribe by itself to whatever its output depends
 * on, such as flags, theme and language.
 */
const Content = memo(function Content() {
  const hasBanners = useFeatureFlag(UnleashFF.BPU_456_QMA12_CVM_BANNERS);
  const hasOffers = useFeatureFlag(UnleashFF.BPU_2175_JUBIL_PRELOGIN_BANNERS);
  const hasShop = useFeatureFlag(UnleashFF.BPU_456_QMA12_ANONYMOUS_ESHOP);
  const { container } = dashboardHomeStyles(useTheme());
  // The header title comes from Translator.translate, a plain call that cannot cause a render by
  // itself, so a change of language has to reach Content through this hook.
  useLocale();
  // What lies below the edge of a phone is drawn after what is seen.
  const isTopDrawn = useDeferredValue(true, false);

  return (
    <>
      <Homepage
        headerTitle={Translator.translate('QMA12_dashboard_header_title')}
        subHeaderTitle="QMA12_dashboard_sub_header_title"
        headerButtonAction={() => directToLogin()}
      />
      <View style={[container, styles.sections]} testID="QMA12PreLoginScreen">
        {hasBanners && <CvmBannersSection title="whats_banner_new_title" isLoggedIn={false} />}
        <PreLoginHighlights />
        {hasOffers && <DiscoveryOffersSection />}
        {isTopDrawn && (
          <>
            {hasShop && <EshopSection />}
            <AppsSection />
            <NeedHelpSection />
            {envDevContent(<DevSettingsButtons />, null)}
          </>
        )}
      </View>
    </>
  );
});

/** The home of a visitor: offers, tips, the shop and help, with the way to the login on top. */
export default function QMA12PreLoginScreen() {
  // These hooks stay outside Content so that their state changes do not redraw the sections.
  useAgreementModals();
  useCheckUserCredentials();
  useShowTray();

  return (
    <ScreenWrapper>
      <Content />
    </ScreenWrapper>
  );
}

const styles = StyleSheet.create({
  sections: { gap: Metrics.QMA12.sectionSeparator, paddingBottom: Metrics.QMA12.section },
});
