/*
 * Sorts the first entry of the host's data into four card places and takes the second as the
 * discover section, then hands both to the dashboard with a loading state for each. A refresh
 * passes through here as well: the connected apps leave a callback in a ref, and it runs before
 * the host's own refresh.
 */
import { useRef } from 'react';

import type { ShimmerLoadingConfig } from '@/packages/foundation/components/Shimmer/loadingConfig';
import {
  dashboardLoadingConfig,
  lastUpdatedLoadingConfig,
} from '@/packages/framework/dashboardLoading/dashboardLoadingConfig';
import { Discover, type DiscoverSettings } from '../discover/Discover';
import { Dashboard, type DashboardProps } from './Dashboard';
import {
  dashboardPlaceholderData,
  findComponent,
  placeCards,
  type DashboardData,
  type MainCardRecord,
} from './dashboardData';
import { handleIsLoading, type DashboardLoading } from './loading';
import type { MainCard } from './MainCards';

export interface DashboardContainerProps
  extends Omit<DashboardProps, 'cardsLoading' | 'discover' | 'mainCards'>, DiscoverSettings {
  data?: DashboardData;
  isLoading?: DashboardLoading;
  dashboardLoadingConfig?: Partial<
    Record<keyof typeof dashboardLoadingConfig, ShimmerLoadingConfig>
  >;
}

/** The dashboard for a host's records and components. */
export function DashboardContainer({
  data = [],
  isLoading,
  onRefresh,
  ...props
}: DashboardContainerProps) {
  const { isLoadingDiscover, isLoadingDashboard } = handleIsLoading(isLoading);
  const refreshApps = useRef<() => void>(undefined);

  // Spreads the record last, so a field it carries replaces the default given here. Without a
  // record the item has no name, and a card without a name is not drawn.
  const getMainCardItem = (
    record: MainCardRecord | undefined,
    shapes: keyof typeof dashboardLoadingConfig,
  ): MainCard => ({
    component: findComponent(props.componentList, record?.name),
    extraInfo: {},
    loadingConfig: props.dashboardLoadingConfig?.[shapes] ?? dashboardLoadingConfig[shapes],
    onPressCard: props.onPressCard,
    ...record,
  });
  // A list that starts with the secondary card and then 'A' leaves Card1 without a name, fills
  // Card2 and puts 'A' in Card3.
  function getMainCards() {
    const [main, secondary, third, fourth] = placeCards(data[0]?.dashboardItems);
    return {
      Card1: getMainCardItem(main, 'mainCardsLoadingConfig'),
      Card2: getMainCardItem(secondary, 'secCardsLoadingConfig'),
      Card3: getMainCardItem(third, 'adCardsLoadingConfig'),
      Card4: getMainCardItem(fourth, 'adCardsLoadingConfig'),
    };
  }
  // While discover loads, the placeholder wins even over data that is already there.
  const section = isLoadingDiscover ? dashboardPlaceholderData.discovery : data[1];

  // Kept in a ref because storing the callback need not draw the dashboard again.
  function handleConnectedAppsRefresh(callback: () => void) {
    refreshApps.current = callback;
  }
  // Starts the check of the apps without waiting for it; the caller gets the host's result. It is
  // passed on only if the host gave onRefresh.
  async function handleRefreshDashboard() {
    refreshApps.current?.();
    return onRefresh?.();
  }

  return (
    <Dashboard
      lastUpdatedLoadingConfig={lastUpdatedLoadingConfig}
      {...props}
      mainCards={getMainCards()}
      cardsLoading={isLoadingDashboard}
      onRefresh={onRefresh && handleRefreshDashboard}
      discover={
        section?.componentName === 'DashboardDiscovery' && (
          <Discover
            {...props}
            section={section}
            isLoading={isLoadingDiscover}
            onRefreshConnectedApps={handleConnectedAppsRefresh}
          />
        )
      }
    />
  );
}
