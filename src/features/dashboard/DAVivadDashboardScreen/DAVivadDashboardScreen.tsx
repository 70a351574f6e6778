/*
 * Draws the home screen, with a spinner until the subscription is known and then a banner with the
 * cards over its lower edge. `useIsWaiting` decides between the two from the store, and the same
 * answer holds back the tray. `Waiting` watches the billing accounts meanwhile, and offers another
 * try when they fail.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { Image, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { useShowTray } from '@/core/navigation/useShowTray';
import { selectProductAssets } from '@/core/session/assetSelectors';
import { selectHasDigiSub } from '@/core/session/currentAccountSelectors';
import { selectIsOnboardingComplete } from '@/core/session/loginSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { Images, Metrics, useTheme } from '@/core/theme';
import { FailureView } from '@/core/ui/QueryView';
import { useContinueOnboarding } from '@/features/purchase';
import { useBillingAccounts } from '@/graphql/billing/billingAccounts';
import { LoadingSpinner } from '@/packages/foundation/components/LoadingSpinner/LoadingSpinner';
import { useTrayBarHeight } from '@/packages/tray/layout';
import { DashboardCards } from './DashboardCards';
import { useTrackDashboard } from './useTrackDashboard';

/** Whether it has yet to turn out that there is a digital subscription to show. */
function useIsWaiting() {
  const hasDigiSub = !!useAppSelector(selectHasDigiSub);
  const hasProducts = useAppSelector(selectProductAssets).length > 0;
  // Undefined means undecided; true and false both count as a decision.
  const isPurchaseDecided = useAppSelector(selectIsOnboardingComplete) !== undefined;
  // Remembers the last answer, because a wait that has begun ends under stricter terms than those
  // for not beginning one.
  const [wasWaiting, setWasWaiting] = useState(false);
  // Without a subscription the screen waits in any case. With a subscription and products but no
  // decision yet, a screen that was not waiting shows its cards at once, while one that was
  // already waiting goes on until the decision falls.
  const isWaiting = !hasDigiSub || (!isPurchaseDecided && (wasWaiting || !hasProducts));
  // Setting state while rendering makes React render again before it goes on to the children. The
  // comparison ends this after one extra pass, since the new value yields the same answer.
  if (isWaiting !== wasWaiting) setWasWaiting(isWaiting);
  return isWaiting;
}

/** The billing accounts say whether there is a subscription, so without them the wait has no end. */
function Waiting() {
  const accounts = useBillingAccounts();
  // During another try the old error may still be set, so `isFetching` brings back the spinner
  // instead of the failure.
  if (accounts.isError && !accounts.isFetching) {
    return <FailureView onRetry={() => void accounts.refetch()} />;
  }
  return (
    <View style={styles.waiting} testID="loadingContainer">
      <LoadingSpinner />
    </View>
  );
}

/** The home of the tray layout: one digital subscription. */
export default function DAVivadDashboardScreen() {
  const backgroundColor = useTheme().colors.screenBackgroundColor;
  const { height } = useWindowDimensions();
  // Lets the last card scroll clear of the tray bar.
  const paddingBottom = useTrayBarHeight() + Metrics.mediumMargin;
  const isFocused = useIsFocused();
  const isWaiting = useIsWaiting();
  useContinueOnboarding();
  useShowTray(!isWaiting);
  useTrackDashboard();

  // The spinner and its billing query exist only while the screen is in focus. Out of focus the
  // dashboard is drawn, even during a wait.
  return (
    <View style={[styles.screen, { backgroundColor }]}>
      {isWaiting && isFocused ? (
        <Waiting />
      ) : (
        <ScrollView showsVerticalScrollIndicator={false} testID="tarvoDashboard">
          <Image
            source={Images.dashboardBanner}
            style={[styles.banner, { height: 0.5 * height }]}
            testID="dashBoardBanner"
          />
          <View style={[styles.panel, { backgroundColor, paddingBottom }]}>
            <View style={styles.cards}>
              <DashboardCards />
            </View>
          </View>
        </ScrollView>
      )}
    </View>
  );
}

/**
 * The negative margins stack the parts: the panel rises one section over the banner, and the cards
 * start a double section above the panel's own edge.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  waiting: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  banner: { width: '100%' },
  panel: {
    marginTop: -Metrics.section,
    borderTopLeftRadius: Metrics.modalRadius,
    borderTopRightRadius: Metrics.modalRadius,
  },
  cards: { marginTop: -Metrics.doubleSection, alignItems: 'center' },
});
