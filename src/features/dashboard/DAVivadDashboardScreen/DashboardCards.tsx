/*
 * Draws the two main cards of the dashboard from one subscription query and one SIM query. Both
 * cards share the loading state, the error and the retry, so they change together. The status of
 * the first SIM decides where a press on each card leads. Coming back to the screen refreshes both
 * sources.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';

import { navigationAdapter } from '@/core/navigation/navigationAdapter';
import { Metrics } from '@/core/theme';
import { useInvalidateSubscription } from '@/graphql/model/subscription/useInvalidateSubscription';
import { useSubscription } from '@/graphql/model/subscription/useSubscription';
import { useInvalidateSimCards } from '@/graphql/sim/useInvalidateSimCards';
import { useSimCard } from '@/graphql/sim/useSimCard';
import { COMPONENT_NAMES } from '@/packages/dashboard/cards/componentNames';
import { DashboardCard } from '@/packages/dashboard/cards/DashboardCard';
import { dashboardLoadingConfig } from '@/packages/framework/dashboardLoading/dashboardLoadingConfig';
import { NextPaymentCard } from '../primaryTiles/cards/NextPaymentCard';
import { SubscriptionMainCard } from '../primaryTiles/cards/SubscriptionMainCard';
import { mainCardRoute, secondaryCardRoute, sortSimCards } from './cardRules';

/**
 * The order here is the order on the screen, and each name also serves as the React key, so it has
 * to be unique.
 */
const cards = [
  { name: COMPONENT_NAMES.MAIN, Content: SubscriptionMainCard, routeFor: mainCardRoute },
  { name: COMPONENT_NAMES.SECONDARY, Content: NextPaymentCard, routeFor: secondaryCardRoute },
];

function useRefreshOnFocus() {
  const isFocused = useIsFocused();
  const invalidateSubscription = useInvalidateSubscription();
  const invalidateSimCards = useInvalidateSimCards();
  // Keeps the two functions out of the effect's dependencies. If they were listed and came anew
  // with each render, each render would start another refresh.
  const refreshStale = useEffectEvent(() => {
    void invalidateSubscription(true);
    void invalidateSimCards(true);
  });
  // Runs on the first mount too if the screen is in focus, and again at each return to it. Losing
  // focus does nothing.
  useEffect(() => {
    if (isFocused) refreshStale();
  }, [isFocused]);
}

/** The state of the subscription, and its next payment. */
export function DashboardCards() {
  const subscription = useSubscription();
  const sims = useSimCard({ sortSimCards });
  // A width of 390 gives 171.6, and from about 432 on the limit of 190 holds.
  const minHeight = Math.min(0.44 * useWindowDimensions().width, 190);
  useRefreshOnFocus();

  // `isFetching` counts for the subscription only, so a refetch of it puts both cards back into
  // loading, while one of the SIM cards does not by itself.
  const isLoading = subscription.isLoading || subscription.isFetching || sims.isLoading;
  const isError = subscription.isError || sims.isError;
  // The cards do not tell which query failed, so both are asked again.
  function retry() {
    void sims.refetch();
    void subscription.refetch();
  }

  return cards.map(({ name, Content, routeFor }) => {
    // Only the first SIM counts, which makes the order from `sortSimCards` matter. An empty list
    // gives an undefined status, which the route functions have to accept.
    const route = routeFor(sims.simCardData[0]?.status);
    // A card without a route gets no press handler, so `navigate` is never called without a
    // target.
    return (
      <DashboardCard
        key={name}
        type="main"
        componentName={name}
        style={[styles.card, { minHeight }]}
        cardAccessible={!isLoading && !isError}
        onPressCard={route && (() => navigationAdapter.navigate(route))}
        isLoading={isLoading}
        loadingConfig={dashboardLoadingConfig.mainCardsLoadingConfig}
        error={isError}
        errorCardProps={{
          errorText: 'error_general_message',
          errorHandler: retry,
          isHorizontalLayout: true,
          accessibilityID: 'tryAgain',
        }}
      >
        <Content subscriptionData={subscription.subscriptionData} simCardData={sims.simCardData} />
      </DashboardCard>
    );
  });
}

/**
 * The automatic height lets a card grow with its content beyond `minHeight`.
 */
const styles = StyleSheet.create({
  card: { height: 'auto', marginBottom: Metrics.mainContentPadding },
});
