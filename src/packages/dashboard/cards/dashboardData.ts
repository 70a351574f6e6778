import type { ComponentType } from 'react';

import type { DiscoverItem } from '../discover/discoverItem';
import { COMPONENT_NAMES } from './componentNames';
import type { DashboardCardProps } from './DashboardCard';

/** One of the four cards at the top; what it says of its frame wins over the dashboard's. */
export interface MainCardRecord extends Omit<DashboardCardProps, 'error' | 'children'> {
  /** The key of its component in the host's register. */
  name?: string;
  extraInfo?: object;
  error?: { errorText?: string; errorHandler?: () => void };
}

export interface DiscoverySection {
  componentName: string;
  /** A catalogue key. */
  title: string;
  discoveryItems?: DiscoverItem[];
}

export type DashboardData = [{ dashboardItems?: MainCardRecord[] }?, DiscoverySection?];

/** The host's components by name. Each knows what the records that name it hold. */
export type ComponentList = Record<string, ComponentType<never>>;

const Nothing = () => null;

export const findComponent = (list: ComponentList = {}, name = '') =>
  (Object.hasOwn(list, name) ? list[name] : Nothing) as ComponentType<object>;

/** The first two places are kept for the cards of their names; the other two take what follows. */
export function placeCards(items: MainCardRecord[] = []) {
  const rest = [...items];
  const take = (name: string) => (rest[0]?.name === name ? rest.shift() : undefined);
  return [take(COMPONENT_NAMES.MAIN), take(COMPONENT_NAMES.SECONDARY), rest[0], rest[1]] as const;
}

const loadingCard = (type: string, title: string) => ({
  type,
  name: 'LoadingComponent',
  componentId: 'LoadingComponent',
  extraInfo: { title },
});

/** Stands in for the data while it loads. */
export const dashboardPlaceholderData = {
  discovery: {
    title: 'dashboard_discovery_label',
    componentName: 'DashboardDiscovery',
    discoveryItems: [
      loadingCard('discover_fixed_component', 'dashboard_upgrade_component_title'),
      loadingCard('generic', 'dashboard_title'),
      loadingCard('generic', 'dashboard_title'),
    ],
  } satisfies DiscoverySection,
};
