/*
 * Puts together the home of a logged-in user: the header, the banners if their flag is on, and one
 * body below them. useHomeContent picks that body from the session, the products and the open
 * orders: product sections, offers or a loading view. Header and banners stand outside this choice
 * and stay while the body changes.
 */
import { StyleSheet, View } from 'react-native';

import { UnleashFF } from '@/core/flags/featureFlags';
import { useFeatureFlag } from '@/core/flags/useFeatureFlag';
import { useShowTray } from '@/core/navigation/useShowTray';
import { selectCurrentAccountId } from '@/core/session/currentAccountSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { Metrics, useTheme } from '@/core/theme';
import { FailureView, LoadingView } from '@/core/ui/QueryView/stateViews';
import { loadLater } from '@/packages/foundation/services/loadLater';
import { useContinueOnboardingKRTV } from '../primaryTiles/useContinueOnboardingKRTV';
import { dashboardHomeStyles } from '../shell/dashboardHomeStyles';
import { ScreenWrapper } from '../shell/ScreenWrapper';
import { HomeBanners } from './HomeBanners';
import { HomeHeader } from './HomeHeader';
import { ProductSections } from './ProductSections';
import { useHomeContent } from './useHomeContent';

/**
 * The dynamic import keeps the code of the offers from being evaluated together with this module;
 * a failed import can be tried again from the failure view.
 */
const NoSubscriptionTabs = loadLater(() => import('../offers/NoSubscriptionTabs'), {
  waiting: <LoadingView />,
  failure: (retry) => <FailureView description="error_check_connection" onRetry={retry} />,
});

function Content() {
  // Used as the key of the product sections: on a change of account React mounts them anew, so the
  // card in front and the known tile height of the former account are dropped.
  const accountId = useAppSelector(selectCurrentAccountId);
  // The cases cover each value that useHomeContent returns; a new value there needs a case here,
  // or nothing is rendered.
  switch (useHomeContent()) {
    case 'products':
      return <ProductSections key={accountId} />;
    case 'offers':
      return <NoSubscriptionTabs />;
    case 'loading':
      return <LoadingView testID="krtv-loading" />;
  }
}

/** The home of a user who is logged in. */
export default function QMA12DashboardScreen() {
  useShowTray();
  useContinueOnboardingKRTV();
  const { container } = dashboardHomeStyles(useTheme());
  const hasBanners = useFeatureFlag(UnleashFF.BPU_456_QMA12_CVM_BANNERS);
  return (
    <ScreenWrapper>
      <HomeHeader />
      <View style={[container, styles.sections]} testID="home">
        {hasBanners && <HomeBanners />}
        <Content />
      </View>
    </ScreenWrapper>
  );
}

const styles = StyleSheet.create({
  sections: { gap: Metrics.QMA12.sectionSeparator, paddingBottom: Metrics.QMA12.section },
});
